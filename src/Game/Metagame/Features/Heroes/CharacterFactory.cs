/*
 * Builds heroes either from a saved state or fresh from an id and a level. All paths end in the
 * overload that takes a state, which refuses ids that the configuration doesn't know. A fresh hero
 * isn't entered into the saved game: CharacterSet adds its state to the owned or the lent heroes.
 */
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterFactory"/>
public sealed class CharacterFactory(
    IGadgetFactory gadgetFactory,
    ISkillFactory skillFactory,
    ICharacterSkinFactory characterSkinFactory,
    ICharacterConfiguration characterConfiguration) : ICharacterFactory
{
    private readonly IGadgetFactory _gadgetFactory = AssertUtils.Required(gadgetFactory);
    private readonly ISkillFactory _skillFactory = AssertUtils.Required(skillFactory);
    private readonly ICharacterSkinFactory _characterSkinFactory = AssertUtils.Required(characterSkinFactory);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.Required(characterConfiguration);

    /// <summary>
    /// Gives a hero to look at, for instance to read its price. It has its default skills and skin
    /// even at level 0.
    /// </summary>
    public Character CreateNotObtained(CharacterId characterId) => Create(characterId, level: 0);

    public Character Create(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));

        // Comes first because it checks that the hero exists, before the configuration is asked
        // for its default skills and skin.
        var character = Create(new CharacterState { Id = characterId, Level = level });
        foreach (var skillId in _characterConfiguration.GetDefaultSkills(characterId))
        {
            character.AddSkill(skillId, level: 1);
        }

        character.SkinSet.AddSkin(_characterConfiguration.GetDefaultSkin(characterId));
        return character;
    }

    /// <summary>
    /// Adds no defaults, since a saved state already holds the hero's skills and skins.
    /// </summary>
    public Character Create(CharacterState characterState)
    {
        AssertUtils.NotNull(characterState, nameof(characterState));
        AssertUtils.NotEmpty(characterState.Id, nameof(characterState.Id));

        return _characterConfiguration.IsExists(characterState.Id)
            ? new Character(characterState, _gadgetFactory, _skillFactory, _characterSkinFactory, _characterConfiguration)
            : throw new InvalidOperationException($"The character with id {characterState.Id} does not exists in game");
    }
}
