using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Combat.LongAttacks;

/// <summary>The hitbox of an object that attacks for a unit, such as a thrown shield.</summary>
public sealed class ObjectLongAttack : Component
{
    private float _maxTimeSinceLastHit = 1.2f;

    /// <summary>Raised with the victim of each hit.</summary>
    public event Action<IReadOnlyList<IUnit>>? DamageSending
    {
        add => Box.DamageSending += value;
        remove => Box.DamageSending -= value;
    }

    /// <summary>The attacker.</summary>
    public IUnit? Unit { get; private set; }

    /// <inheritdoc cref="BikeCollider.SparesBystanders"/>
    public bool SparesBystanders { get; set; }

    private LongAttackBox Box => field ??= new LongAttackBox(Object);

    public void InitUnit(IUnit unit) => Unit = unit;

    /// <summary>Units that took any hit within this many seconds are spared.</summary>
    public void SetMaxTimeSinceLastHit(float value) => _maxTimeSinceLastHit = value;

    /// <inheritdoc cref="AbstractLongAttack.StartCheckHit"/>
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

    /// <summary>Without its box it hits only through <see cref="Attack"/>.</summary>
    public void SetColliderBoxEnabled(bool isEnabled) => Box.Collider.IsEnabled = isEnabled;

    public void Attack(IUnit? unit)
    {
        if (Unit is not null && unit is { IsExist: true } && !(SparesBystanders && unit.Team == UnitType.Neutral) && !IsRecentlyHit(unit))
        {
            Box.Hit(Unit, unit);
        }
    }

    protected override void OnCreated() => Box.Stop();

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<CarController>() is { State.HasPursuedCar: false } car)
        {
            car.TakeShot();
        }
        else if (other.Object.Get<IUnit>() is { } unit && unit != Unit)
        {
            Attack(unit);
        }
    }

    private bool IsRecentlyHit(IUnit unit) =>
        unit.Stats.LastHit is { Damage: not null } last && Runtime.Clock.GameTime - last.Time <= _maxTimeSinceLastHit;
}
