using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="ICharacterSkillService"/>
public sealed class CharacterSkillService(
    IGameStateStorage gameStateStorage,
    ICharacterProvider characterProvider,
    ICharacterSkillTreeModel characterSkillTreeModel,
    ICharacterPrioritizedSkillsModel characterPrioritizedSkillsModel,
    IPriceModel priceModel,
    IContentModel contentModel,
    ICharacterSetFactory characterSetFactory,
    ISignalObserver signalObserver) : ICharacterSkillService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly ICharacterSkillTreeModel _characterSkillTreeModel = AssertUtils.Required(characterSkillTreeModel);
    private readonly ICharacterPrioritizedSkillsModel _prioritizedSkillsModel = AssertUtils.Required(characterPrioritizedSkillsModel);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly ICharacterSetFactory _characterSetFactory = AssertUtils.Required(characterSetFactory);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);

    public bool IsObtained(SkillId skillId) => _characterProvider.Find(skillId)?.HasSkill(skillId) ?? false;

    public bool CanObtain(SkillId skillId) => HasObtainedParentSkills(skillId)
        && _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), PriceOf(skillId));

    public bool HasObtainedParentSkills(SkillId skillId) =>
        _characterProvider.Find(skillId) is { } hero && _characterSkillTreeModel.CanObtainSkill(hero, skillId);

    public void Obtain(SkillId skillId)
    {
        var hero = OwnerOf(skillId);
        Check(CanObtain(skillId), skillId, hero);

        var game = new Game(_gameStateStorage.Get());
        _priceModel.PayPrice(game.Inventory, PriceOf(skillId));
        Grant(game, new SkillContent(skillId, level: 1));
    }

    public void ObtainForFree(SkillId skillId)
    {
        Check(HasObtainedParentSkills(skillId), skillId, OwnerOf(skillId));
        Grant(new Game(_gameStateStorage.Get()), new SkillContent(skillId, level: 1));
    }

    public void ObtainTemporary(SkillId skillId) =>
        Grant(new Game(_gameStateStorage.Get()), new TemporarySkillContent(skillId, level: 1));

    public void RemoveAllTemporary()
    {
        foreach (var hero in _characterProvider.GetObtained())
        {
            foreach (var skill in hero.TemporarySkills)
            {
                var level = skill.Level.Value;
                hero.RemoveTemporarySkill(skill.Id);
                _signalObserver.Fire(new CharacterSkillReturnedSignal(skill.Id, level));
            }
        }

        _gameStateStorage.Save(_gameStateStorage.Get());
    }

    public IReadOnlyList<SkillSlot> GetChildSkills(SkillId skillId) =>
        _characterSkillTreeModel.GetChildSkills(OwnerOf(skillId), skillId);

    public IReadOnlyList<Skill> GetUnlockedSkills(CharacterId characterId) =>
        _characterSkillTreeModel.GetUnlockedSkills(_characterProvider.Get(characterId));

    public IReadOnlyList<SkillSlot> GetRootSkills(CharacterId characterId) =>
        _characterSkillTreeModel.GetRootSkills(_characterProvider.Get(characterId));

    public IReadOnlyList<Skill> GetAvailablePrioritizedSkills(SkillPriorityOrder skillPriorityOrder, int skillCount)
    {
        var heroes = _characterSetFactory.Create(_gameStateStorage.Get().CharacterSet);
        return _prioritizedSkillsModel.GetAvailablePrioritizedSkills(heroes, skillPriorityOrder, skillCount);
    }

    private static void Check(bool canObtain, SkillId skillId, Character hero)
    {
        if (!canObtain)
        {
            throw new InvalidOperationException($"Can't obtain skill {skillId} for character {hero.Id}");
        }
    }

    private IPrice PriceOf(SkillId skillId) => OwnerOf(skillId).FindOrCreateNotObtainedSkill(skillId).LevelUpPrice;

    private Character OwnerOf(SkillId skillId) => _characterProvider.Find(skillId)
        ?? throw new InvalidOperationException($"Can't get character for skill {skillId}");

    private void Grant(Game game, IContent content)
    {
        _contentModel.ApplyContent(game, content);
        _gameStateStorage.Save(game.State);
    }
}
