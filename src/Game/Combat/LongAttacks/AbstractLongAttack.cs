using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Combat.LongAttacks;

/// <summary>A hitbox that stays active for a while, moves with the unit and hits whoever enters it.</summary>
public abstract class AbstractLongAttack : UnitComponent
{
    /// <summary>Raised with the victim of each hit.</summary>
    public event Action<IReadOnlyList<IUnit>>? DamageSending
    {
        add => Box.DamageSending += value;
        remove => Box.DamageSending -= value;
    }

    private LongAttackBox Box => field ??= new LongAttackBox(Object);

    /// <summary>Turns the box on. The damage's forward offset runs along this object's x axis.</summary>
    public void StartCheckHit(DamageObject? damage)
    {
        if (damage is not null && IsAlive)
        {
            Box.Start(damage, Maths.Right);
        }
    }

    public void StopCheckHit()
    {
        if (IsAlive)
        {
            Box.Stop();
        }
    }

    public void Attack(IUnit unit)
    {
        if (unit.Team != UnitType.Neutral && !Box.HasJustHit(unit))
        {
            Box.Hit(Unit, unit);
        }
    }

    protected override void OnCreated() => Box.Stop();

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IUnit>() is { } unit && unit != Unit)
        {
            Attack(unit);
        }
    }
}
