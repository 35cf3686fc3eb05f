/*
 * Wraps a skin id that is checked on construction; only another CharacterSkinContent with an equal
 * id matches, not a reward of the skin's progression.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Gives a hero skin.</summary>
public sealed class CharacterSkinContent : IUniqueContent
{
    public CharacterSkinContent(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        CharacterSkinId = characterSkinId;
    }

    public CharacterSkinId CharacterSkinId { get; private set; }

    public bool IsMatch(IContent? other) => other is CharacterSkinContent same && same.CharacterSkinId == CharacterSkinId;

    public IContent Clone() => new CharacterSkinContent(CharacterSkinId);
}
