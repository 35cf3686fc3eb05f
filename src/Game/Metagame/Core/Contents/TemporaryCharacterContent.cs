/*
 * Couples a hero id with a level for a temporary grant. Matching ignores the level and requires
 * the same class, so it never matches a CharacterContent, even for the same hero.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Grants a hero temporarily.</summary>
public sealed class TemporaryCharacterContent : IUniqueContent
{
    public TemporaryCharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }

    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is TemporaryCharacterContent same && same.CharacterId == CharacterId;

    public IContent Clone() => new TemporaryCharacterContent(CharacterId, Level);
}
