/*
 * Couples a hero id with a level, where matching looks at the id alone, so the same hero at levels
 * 1 and 5 matches.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Gives a hero at a level.</summary>
public sealed class CharacterContent : IUniqueContent
{
    public CharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }

    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is CharacterContent same && same.CharacterId == CharacterId;

    /// <summary>
    /// The copy can share the id object, whose wrapped value has no setter.
    /// </summary>
    public IContent Clone() => new CharacterContent(CharacterId, Level);
}
