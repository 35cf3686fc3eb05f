using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>A hitbox that stays active for a while, moves with the unit and hits whoever enters it.</summary>
public abstract class AbstractLongAttack : UnitComponent
{
    private const double RepeatTime = 0.3;

    private BoxCollider? _collider;
    private DamageObject? _lastDamage;

    /// <summary>Raised with the victims of each hit.</summary>
    public event Action<IReadOnlyList<IUnit>>? DamageSending;

    public void StartCheckHit(DamageObject? damage)
    {
        if (damage is null || !IsAlive)
        {
            return;
        }

        _lastDamage = damage;
        _collider!.Size = damage.Collider.GetSize(1f);
        _collider.Center = damage.Collider.GetPosition(Vector3.Zero, 1f, Maths.Right);
        _collider.IsEnabled = true;
    }

    public void StopCheckHit()
    {
        _lastDamage = null;
        if (IsAlive && _collider is not null)
        {
            _collider.IsEnabled = false;
        }
    }

    protected override void OnCreated()
    {
        _collider = Object.Get<BoxCollider>() ?? Object.Add<BoxCollider>();
        _collider.IsTrigger = true;
        _collider.IsEnabled = false;
    }

    protected override void OnTriggerEntered(Collider other) => TryAttack(other.Object);

    protected override void OnContactBegan(Collider other) => TryAttack(other.Object);

    private void TryAttack(SceneObject touched)
    {
        if (_lastDamage is { } damage
            && touched.Get<IUnit>() is { } unit
            && unit != Unit
            && unit.Team != UnitType.Neutral
            && !IsHitAlready(unit, damage))
        {
            IUnit[] units = [unit];
            Unit.CombatManager.SendDamage(new DamageObject(damage), units);
            DamageSending?.Invoke(units);
        }
    }

    /// <summary>The same attack may have just hit the unit through another collider.</summary>
    private bool IsHitAlready(IUnit unit, DamageObject damage) =>
        unit.Stats.LastHit is var last && last.Damage == damage && Runtime.Clock.GameTime - last.Time <= RepeatTime;
}
