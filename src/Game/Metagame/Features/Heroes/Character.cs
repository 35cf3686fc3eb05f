/*
 * Wraps the saved state of one hero and joins it with the configuration, which supplies limits,
 * prices and stats. Changes go straight into State, so they last once the caller saves the game.
 * Skills are kept in two lists, one for good and one on loan, and AddSkill moves a skill from the
 * second to the first. IsOwned isn't part of the state: CharacterSet sets it after construction,
 * and it is false on a hero that comes directly from the factory.
 */
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero; at level 0 one that is yet to be obtained.</summary>
public sealed class Character : SkillOwner, IHasState<CharacterState>
{
    private readonly ISkillFactory _skillFactory;
    private readonly ICharacterSkinFactory _characterSkinFactory;
    private readonly ICharacterConfiguration _characterConfiguration;

    public Character(
        CharacterState state,
        IGadgetFactory gadgetFactory,
        ISkillFactory skillFactory,
        ICharacterSkinFactory characterSkinFactory,
        ICharacterConfiguration characterConfiguration)
        : base(state, skillFactory)
    {
        State = state;
        _skillFactory = skillFactory;
        _characterSkinFactory = characterSkinFactory;
        _characterConfiguration = AssertUtils.Required(characterConfiguration);
        GadgetSet = new GadgetSet(state.GadgetSet, gadgetFactory);
        SkinSet = new CharacterSkinSet(state.SkinSet, characterSkinFactory);
    }

    public CharacterState State { get; }

    public CharacterId Id => State.Id;

    public int Level => State.Level;

    /// <summary>Whether the player may play the hero now, be it only on loan.</summary>
    public bool IsObtained => Level > 0;

    /// <summary>Whether the player has the hero for good. Only such heroes are given, offered and sold anything.</summary>
    public bool IsOwned { get; internal set; }

    public int MaxLevel => _characterConfiguration.GetMaxLevel(Id);

    /// <summary>
    /// Greater than counts as well, so a saved level above the configured maximum is treated as the
    /// maximum.
    /// </summary>
    public bool HasMaxLevel => Level >= MaxLevel;

    public bool CanLevelUp => !HasMaxLevel;

    /// <summary>What the next level costs: of a hero at level 0, the hero itself.</summary>
    public IPrice LevelUpPrice => HasMaxLevel ? ResourcePrice.Zero : _characterConfiguration.GetLevelUpPrice(Id, Level);

    public float BaseDamage => _characterConfiguration.GetBaseDamage(Id);

    public IReadOnlyList<Stat> Stats => GetStats(Level);

    public IReadOnlyList<VideoClipAssetId> PreviewVideo => _characterConfiguration.GetPreviewVideos(Id);

    public GadgetSet GadgetSet { get; }

    public CharacterSkinSet SkinSet { get; }

    public CharacterSkin? CurrentSkin => SkinSet.SelectedSkin;

    /// <summary>
    /// Builds the list anew from the state on each read.
    /// </summary>
    public IReadOnlyList<Skill> TemporarySkills => [.. State.TemporarySkills.Select(_skillFactory.Create)];

    /// <summary>
    /// Joins both lists, so whatever reads this sees skills on loan beside the hero's own.
    /// </summary>
    protected override IEnumerable<SkillState> AllSkillStates => State.Skills.Concat(State.TemporarySkills);

    /// <summary>
    /// Levels above the maximum get the stats of the maximum, so a caller may ask for Level + 1
    /// without a check: with a maximum of 10, level 11 gives the stats of level 10.
    /// </summary>
    public IReadOnlyList<Stat> GetStats(int level) => _characterConfiguration.GetStats(Id, Math.Min(level, MaxLevel));

    /// <summary>
    /// Goes by the ids in the saved skin set, and creates skin objects for the others without
    /// adding them to it.
    /// </summary>
    public IReadOnlyList<CharacterSkin> GetNotObtainedSkins() =>
    [
        .. _characterConfiguration.GetAllSkins(Id)
            .Where(skinId => !State.SkinSet.Skins.Exists(skin => skin.Id == skinId))
            .Select(_characterSkinFactory.Create),
    ];

    /// <summary>
    /// Takes no payment and doesn't save; CharacterService.LevelUp does both around this call.
    /// </summary>
    public void LevelUp()
    {
        if (!CanLevelUp)
        {
            throw new InvalidOperationException("The character can't level up now");
        }

        State.Level++;
    }

    public override Skill AddSkill(SkillId skillId, int level)
    {
        // A skill on loan that is now given for good must not go when the loan ends.
        if (State.TemporarySkills.Find(skill => skill.Id == skillId) is { } lent)
        {
            // The same state object changes lists, so whatever the skill gained on loan is kept.
            // By the time the base method runs, the skill is among the hero's own.
            State.TemporarySkills.Remove(lent);
            State.Skills.Add(lent);
        }

        return base.AddSkill(skillId, level);
    }

    /// <summary>Lends the hero a skill that it doesn't have.</summary>
    public void AddTemporarySkill(SkillId skillId, int level)
    {
        if (!HasSkill(skillId))
        {
            State.TemporarySkills.Add(_skillFactory.Create(skillId, level).State);
        }
    }

    public void RemoveTemporarySkill(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        // Only the loans are searched, so a skill that the hero has for good stays in
        // State.Skills.
        State.TemporarySkills.RemoveAll(skill => skill.Id == skillId);
        _skillFactory.Remove(skillId);
    }

    internal override void ForgetSkills()
    {
        base.ForgetSkills();
        // Gadgets hold skills of their own, which the base call doesn't reach through this hero's
        // skill states. CharacterSet calls this method when the loan of a hero ends.
        foreach (var gadget in GadgetSet.Gadgets)
        {
            gadget.ForgetSkills();
        }
    }
}
