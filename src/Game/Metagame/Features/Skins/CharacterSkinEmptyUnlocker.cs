using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Leaves a skin to whoever can pay it.</summary>
public sealed class CharacterSkinEmptyUnlocker(CharacterSkinId characterSkinId) : CharacterSkinUnlocker(characterSkinId)
{
    public override bool CanUnlock => true;
}
