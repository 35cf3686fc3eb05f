using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <summary>The base of all unlockers of skins.</summary>
public abstract class CharacterSkinUnlocker : ICharacterSkinUnlocker
{
    protected CharacterSkinUnlocker(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        CharacterSkinId = characterSkinId;
    }

    public CharacterSkinId CharacterSkinId { get; }

    public abstract bool CanUnlock { get; }
}
