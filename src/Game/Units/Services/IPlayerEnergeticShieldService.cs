using Skyline.Combat.Damage;
using Skyline.Units.Presets;

namespace Skyline.Units.Services;

/// <summary>The player's gadget shield: absorbs a number of hits, then recharges.</summary>
public interface IPlayerEnergeticShieldService
{
    event Action<int>? OnAbsorbHitChanged;

    int AbsorbHits { get; }

    /// <summary>The hero that owns the gadget, or null.</summary>
    void SetPlayer(UnitPreset? skillOwnerPreset);

    void UpdateStats(float shieldCooldown, int shieldStrength, bool shouldBeReflected, int breakPriority, DamageObject reflectionDamage);

    /// <summary>True if the shield took the hit.</summary>
    bool TryAbsorbHits(IUnit unit, DamageObject receivedDamage);
}
