using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Tells whether the player may have a skin.</summary>
public interface ICharacterSkinUnlocker
{
    CharacterSkinId CharacterSkinId { get; }

    bool CanUnlock { get; }
}
