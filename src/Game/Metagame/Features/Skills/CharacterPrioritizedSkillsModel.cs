using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Storage;
using Skyline.Utilities;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="ICharacterPrioritizedSkillsModel"/>
public sealed class CharacterPrioritizedSkillsModel(
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    ICharacterSkillTreeModel characterSkillTreeModel,
    ICharacterProvider characterProvider,
    IDeviceIdProvider deviceIdProvider) : ICharacterPrioritizedSkillsModel
{
    private static readonly IComparer<IPrice?> ByPrice = PriceComparerFactory.Create(SortOrder.Ascending);
    private static readonly IComparer<IPrice?> AtRandom = PriceComparerFactory.Create(SortOrder.Random);

    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration = AssertUtils.Required(gameFeaturesConfiguration);
    private readonly ICharacterSkillTreeModel _characterSkillTreeModel = AssertUtils.Required(characterSkillTreeModel);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly IDeviceIdProvider _deviceIdProvider = AssertUtils.Required(deviceIdProvider);

    public IReadOnlyList<Skill> GetAvailablePrioritizedSkills(
        CharacterSet characterSet, SkillPriorityOrder skillPriorityOrder, int skillCount)
    {
        AssertUtils.NotNull(characterSet, nameof(characterSet));

        return skillPriorityOrder switch
        {
            SkillPriorityOrder.SelectedHeroCheap => [.. Sort(AvailableOfSelected(characterSet), ByPrice).Take(skillCount)],
            SkillPriorityOrder.AllHeroesCheap => [.. AllByPrice().Take(skillCount)],
            SkillPriorityOrder.AllHeroesRandomWithCap => [.. RandomOfAll().Take(skillCount)],
            SkillPriorityOrder.AllHeroesMixed => Mixed(characterSet),
            SkillPriorityOrder.AllHeroesRandomWithPrice => [.. ShuffledInPriceRange().Take(skillCount)],
            _ => [],
        };
    }

    /// <summary>A stable sort that terminates even with an inconsistent comparer.</summary>
    private static List<Skill> Sort(IEnumerable<Skill> skills, IComparer<IPrice?> comparer)
    {
        var sorted = new List<Skill>();
        foreach (var skill in skills)
        {
            var index = sorted.Count;
            while (index > 0 && comparer.Compare(sorted[index - 1].LevelUpPrice, skill.LevelUpPrice) > 0)
            {
                index--;
            }

            sorted.Insert(index, skill);
        }

        return sorted;
    }

    private static int CashOf(Skill skill) => PriceComparerFactory.CashOf(skill.LevelUpPrice);

    private IEnumerable<Skill> AvailableOf(Character character) =>
        _characterSkillTreeModel.GetAllSkills(character).Where(skill => _characterSkillTreeModel.CanObtainSkill(character, skill.Id));

    private IEnumerable<Skill> AvailableOfSelected(CharacterSet characterSet) => AvailableOf(characterSet.SelectedOwnCharacter);

    private List<Skill> AllByPrice() => Sort(_characterProvider.GetOwned().SelectMany(AvailableOf), ByPrice);

    private List<Skill> RandomOfAll()
    {
        var all = AllByPrice();
        return all.Count == 0 ? all : RandomWithCap(all, cheapest: all[0]);
    }

    private List<Skill> RandomWithCap(IEnumerable<Skill> skills, Skill cheapest)
    {
        var cap = (long)CashOf(cheapest) * _gameFeaturesConfiguration.CheapSkillPriceMultiplier;
        return Sort(skills.Where(skill => CashOf(skill) <= cap), AtRandom);
    }

    /// <summary>The cheapest skill of all heroes, and one of the selected hero that doesn't cost much more.</summary>
    private List<Skill> Mixed(CharacterSet characterSet)
    {
        if (AllByPrice() is not [var cheapest, ..])
        {
            return [];
        }

        var second = RandomWithCap(AvailableOfSelected(characterSet), cheapest).Find(skill => skill.Id != cheapest.Id);
        return second is null ? [cheapest] : [cheapest, second];
    }

    /// <summary>Seeded per device, so that the player sees the same proposals again.</summary>
    private IReadOnlyList<Skill> ShuffledInPriceRange()
    {
        var range = _gameFeaturesConfiguration.RewardSkillsPriceRange;
        var candidates = AllByPrice().FindAll(skill => CashOf(skill) >= range.X && CashOf(skill) <= range.Y);
        return candidates.Count == 0
            ? candidates
            : candidates.Shuffle(RandomServiceProvider.Create(Guid.Parse(_deviceIdProvider.Get()).GetHashCode()));
    }
}
