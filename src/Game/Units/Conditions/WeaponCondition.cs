using Skyline.Combat.Weapons;

namespace Skyline.Units.Conditions;

/// <summary>Requires a certain weapon in hand, or no weapon.</summary>
public sealed class WeaponCondition : IUnitCondition
{
    public bool IsEquipped { get; init; } = true;

    public WeaponPreset? WeaponPreset { get; init; }

    public bool IsPassed(IUnit unit) =>
        unit.Weapons.CurrentWeapon is { } weapon ? IsEquipped && weapon.Preset == WeaponPreset : !IsEquipped;
}
