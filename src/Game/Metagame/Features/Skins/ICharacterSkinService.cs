using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>What the player can do with skins.</summary>
public interface ICharacterSkinService
{
    bool CanSelectSkin(CharacterSkinId characterSkinId);

    void SelectSkin(CharacterSkinId characterSkinId);

    /// <summary>Whether the skin is unlocked and the player lacks it and can pay it.</summary>
    bool CanObtainSkin(CharacterSkinId characterSkinId);

    void ObtainSkin(CharacterSkinId characterSkinId);

    /// <summary>Adds unlockers for skins that are new in the configuration.</summary>
    void RefreshSkinUnlockers();
}
