/*
 * Finds heroes in the current saved game by their own id or by that of a skill, gadget or skin.
 * Each Find asks the matching configuration which hero the id belongs to, then looks for that hero
 * among the owned and lent ones, and returns null if the player has neither. Get instead falls
 * back to an unowned hero at level 0.
 */
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterProvider"/>
public sealed class CharacterProvider(
    IGameStateStorage gameStateStorage,
    ICharacterSetFactory characterSetFactory,
    ICharacterConfiguration characterConfiguration,
    IGadgetConfiguration gadgetConfiguration,
    ICharacterSkillConfiguration characterSkillConfiguration,
    ICharacterSkinConfiguration characterSkinConfiguration) : ICharacterProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterSetFactory _characterSetFactory = AssertUtils.Required(characterSetFactory);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.Required(characterConfiguration);
    private readonly IGadgetConfiguration _gadgetConfiguration = AssertUtils.Required(gadgetConfiguration);
    private readonly ICharacterSkillConfiguration _characterSkillConfiguration = AssertUtils.Required(characterSkillConfiguration);
    private readonly ICharacterSkinConfiguration _characterSkinConfiguration = AssertUtils.Required(characterSkinConfiguration);

    /// <summary>
    /// Read from the storage on each use, so no lookup works on a state remembered from earlier.
    /// </summary>
    private CharacterSet CharacterSet => _characterSetFactory.Create(_gameStateStorage.Get().CharacterSet);

    public Character Get(CharacterId characterId) => CharacterSet.FindOrCreateNotObtainedCharacter(characterId);

    public Character? Find(GadgetId gadgetId) => CharacterSet.FindCharacter(_gadgetConfiguration.GetCharacter(gadgetId));

    /// <summary>
    /// Gadgets have skills too, so an id that isn't a hero's skill gives null here, and
    /// ContentModel then turns to the gadgets.
    /// </summary>
    public Character? Find(SkillId skillId) => _characterSkillConfiguration.IsExists(skillId)
        ? CharacterSet.FindCharacter(_characterSkillConfiguration.GetCharacter(skillId))
        : null;

    public Character? Find(CharacterSkinId characterSkinId) =>
        CharacterSet.FindCharacter(_characterSkinConfiguration.GetCharacter(characterSkinId));

    public IReadOnlyList<Character> GetObtained()
    {
        var heroes = _gameStateStorage.Get().CharacterSet;
        // A save may hold heroes that the configuration doesn't know. They are dropped here
        // because the factory throws for them, and one would fail the whole list.
        var known = heroes.Characters.Concat(heroes.TemporaryCharacters).Select(hero => hero.Id).Where(_characterConfiguration.IsExists);
        return [.. known.Select(Get)];
    }

    /// <summary>
    /// GetObtained includes heroes on loan; this leaves them out.
    /// </summary>
    public IReadOnlyList<Character> GetOwned() => [.. GetObtained().Where(static hero => hero.IsOwned)];

    /// <summary>
    /// Covers the configured heroes, with those the player lacks at level 0.
    /// </summary>
    public IReadOnlyList<Character> GetAll() => [.. _characterConfiguration.GetAllCharacters().Select(Get)];
}
