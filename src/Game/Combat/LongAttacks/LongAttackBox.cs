using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Combat.LongAttacks;

/// <summary>The trigger box of a long attack, and the damage that it deals while it is on.</summary>
internal sealed class LongAttackBox
{
    private const double RepeatTime = 0.3;

    /// <summary>A hit can change its victim's layer, which counts as entering the box anew in the next physics step.</summary>
    private readonly Dictionary<IUnit, double> _hitTimes = [];

    public LongAttackBox(SceneObject owner)
    {
        Collider = owner.Get<BoxCollider>() ?? owner.Add<BoxCollider>();
        Collider.IsTrigger = true;
        Collider.IsEnabled = false;
    }

    /// <summary>Raised with the victim of each hit.</summary>
    public event Action<IReadOnlyList<IUnit>>? DamageSending;

    public BoxCollider Collider { get; }

    /// <summary>Null while the box is off.</summary>
    public DamageObject? Damage { get; private set; }

    /// <summary>Turns the box on. The damage's forward offset runs along the given local axis.</summary>
    public void Start(DamageObject damage, Vector3 axis, float scale = 1f)
    {
        Damage = damage;
        Collider.Size = damage.Collider.GetSize(1f) / scale;
        Collider.Center = damage.Collider.GetPosition(Vector3.Zero, 1f, axis) / scale;
        Collider.IsEnabled = true;
    }

    public void Stop()
    {
        Damage = null;
        _hitTimes.Clear();
        Collider.IsEnabled = false;
    }

    public bool HasJustHit(IUnit unit) =>
        _hitTimes.TryGetValue(unit, out var time) && Runtime.Current.Clock.GameTime - time <= RepeatTime;

    public void Hit(IUnit attacker, IUnit victim)
    {
        if (Damage is not null)
        {
            _hitTimes[victim] = Runtime.Current.Clock.GameTime;
            IUnit[] victims = [victim];
            attacker.CombatManager.SendDamage(Damage, victims);
            DamageSending?.Invoke(victims);
        }
    }
}
