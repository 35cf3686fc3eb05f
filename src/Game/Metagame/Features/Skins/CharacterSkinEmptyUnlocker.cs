using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>An unlocker without a condition.</summary>
public sealed class CharacterSkinEmptyUnlocker(CharacterSkinId characterSkinId) : CharacterSkinUnlocker(characterSkinId)
{
    public override bool CanUnlock => true;
}
