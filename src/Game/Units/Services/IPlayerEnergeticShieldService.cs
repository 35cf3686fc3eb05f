using Skyline.Combat.Damage;
using Skyline.Units.Presets;

namespace Skyline.Units.Services;

/// <summary>The shield that a gadget gives the player: it takes some hits, then has to recover.</summary>
public interface IPlayerEnergeticShieldService
{
    event Action<int>? OnAbsorbHitChanged;

    int AbsorbHits { get; }

    /// <summary>The hero whose gadget it is, or none.</summary>
    void SetPlayer(UnitPreset? skillOwnerPreset);

    void UpdateStats(float shieldCooldown, int shieldStrength, bool shouldBeReflected, int breakPriority, DamageObject reflectionDamage);

    /// <summary>True if the shield took the hit.</summary>
    bool TryAbsorbHits(IUnit unit, DamageObject receivedDamage);
}
