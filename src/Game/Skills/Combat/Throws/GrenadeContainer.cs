using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>A grenade: it damages the units around it, except its thrower and bystanders.</summary>
public sealed class GrenadeContainer : AbstractThrowableContainer
{
    private DamageObject _splashDamage = null!;
    private float _splashRadius;

    public void SetSplashDamage(DamageObject damage, float radius)
    {
        _splashDamage = damage;
        _splashRadius = radius;
    }

    protected override void BreakContainer(Vector3 position)
    {
        var victims = UnitUtils.GetTargetsInSphere(position, _splashRadius, [Receiver]);
        victims.RemoveAll(static unit => unit.Team == UnitType.Neutral);
        Receiver.CombatManager.SendDamage(_splashDamage, victims);
    }
}
