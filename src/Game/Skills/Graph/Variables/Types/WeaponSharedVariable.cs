using Skyline.Combat.Weapons;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a weapon.</summary>
public sealed class WeaponSharedVariable(WeaponController? value = null) : GenericSharedVariable<WeaponController?>(value)
{
    public static implicit operator WeaponSharedVariable(WeaponController value) => new(value);
}
