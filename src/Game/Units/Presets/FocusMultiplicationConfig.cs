using Skyline.Combat.Damage;
using Skyline.Utilities.Geometry;

namespace Skyline.Units.Presets;

/// <summary>More damage for more attack power, band by band.</summary>
public sealed class FocusMultiplicationConfig
{
    public FocusMultiplication[] FocusMultiplications { get; init; } = [];

    public FocusMultiplication? GetMultiplication(float focus) =>
        Array.Find(FocusMultiplications, band => focus > band.FocusBordes.Min() && focus <= band.FocusBordes.Max());

    public float GetOutputDamage(DamageObject dmg, IUnit unit) =>
        dmg.Data.Damage * (GetMultiplication(unit.State.AttackPower.Value / 100f)?.Multiplication ?? 1f);
}
