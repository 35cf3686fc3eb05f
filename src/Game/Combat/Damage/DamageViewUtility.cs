using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>Keeps a unit's last attack for a developer to look at.</summary>
public sealed class DamageViewUtility : UnitComponent
{
    public DamageObject? LastAttack { get; private set; }

    public void SetAttack(DamageObject lastAttack) => LastAttack = lastAttack;
}
