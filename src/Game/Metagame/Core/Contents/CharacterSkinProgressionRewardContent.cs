/*
 * Carries the id of the skin whose progression gave the reward, not the reward itself. It matches
 * only its own class, so a CharacterSkinContent with the same skin id is a different content.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Stands for a reward collected on the progression of a hero skin.</summary>
public sealed class CharacterSkinProgressionRewardContent : IUniqueContent
{
    public CharacterSkinProgressionRewardContent(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        CharacterSkinId = characterSkinId;
    }

    public CharacterSkinId CharacterSkinId { get; private set; }

    public bool IsMatch(IContent? other) => other is CharacterSkinProgressionRewardContent same && same.CharacterSkinId == CharacterSkinId;

    public IContent Clone() => new CharacterSkinProgressionRewardContent(CharacterSkinId);
}
