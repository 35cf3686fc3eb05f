using Skyline.Combat.Weapons;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a weapon's preset.</summary>
public sealed class WeaponPresetSharedVariable(WeaponPreset? value = null) : GenericSharedVariable<WeaponPreset?>(value)
{
    public static implicit operator WeaponPresetSharedVariable(WeaponPreset value) => new(value);
}
