using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>Stores a unit's last attack for debugging.</summary>
public sealed class DamageViewUtility : UnitComponent
{
    public DamageObject? LastAttack { get; private set; }

    public void SetAttack(DamageObject lastAttack) => LastAttack = lastAttack;
}
