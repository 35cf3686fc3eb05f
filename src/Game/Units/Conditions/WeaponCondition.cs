using Skyline.Combat.Weapons;

namespace Skyline.Units.Conditions;

/// <summary>Asks for a certain weapon in hand, or for none at all.</summary>
public sealed class WeaponCondition : IUnitCondition
{
    public bool IsEquipped { get; init; } = true;

    public WeaponPreset? WeaponPreset { get; init; }

    public bool IsPassed(IUnit unit) =>
        unit.Weapons.CurrentWeapon is { } weapon ? IsEquipped && weapon.Preset == WeaponPreset : !IsEquipped;
}
