using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Combat.LongAttacks;

/// <summary>The hitbox of a vehicle that a unit rides into its enemies.</summary>
public sealed class BikeCollider : Component
{
    /// <summary>Raised with the victim of each hit.</summary>
    public event Action<IReadOnlyList<IUnit>>? DamageSending
    {
        add => Box.DamageSending += value;
        remove => Box.DamageSending -= value;
    }

    /// <summary>The rider.</summary>
    public IUnit? Unit { get; private set; }

    /// <summary>Whether it passes by whoever takes no side.</summary>
    public bool SparesBystanders { get; set; }

    public BoxCollider BoxCol => Box.Collider;

    private LongAttackBox Box => field ??= new LongAttackBox(Object);

    /// <summary>Turns the box on, at the damage's size in the world whatever the vehicle's scale.</summary>
    public void StartCheckHit(IUnit unit, DamageObject? damage)
    {
        if (damage is not null && IsAlive)
        {
            Unit = unit;
            Box.Start(damage, Maths.Forward, Object.LocalScale.X);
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
        if (Unit is not null && !(SparesBystanders && unit.Team == UnitType.Neutral) && !Box.HasJustHit(unit))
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
