using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Pools;
using Skyline.World.Cars;

namespace Skyline.Combat.Projectiles;

/// <summary>A pooled object that carries one attack to whatever it touches. Set its damage first, then the rest, then start it.</summary>
public sealed class Projectile : ProgressivePoolObject
{
    private const int MaxOverlaps = 64;

    private readonly List<IUnit> _hitUnits = [];
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private DamageObject? _damage;
    private string _hitEffect = SpawnerConstants.HitEffect;
    private IProjectileMovement? _projectileMovement;
    private bool _stopOnHit;
    private DamageObject? _splash;
    private float _splashRadius;
    private IReadOnlyList<UnitAttribute> _excludeAttributes = [];
    private IUnit? _notExcluded;
    private bool _sparesBystanders;

    /// <summary>The unit that the projectile is meant for. If it stops on a hit, it passes through everything else.</summary>
    public IUnit? UnitTarget { get; set; }

    /// <summary>Nothing reads it.</summary>
    public SceneObject? TransformTarget { get; set; }

    /// <summary>Whether it damages units at all.</summary>
    public bool MustHit { get; set; } = true;

    /// <summary>Whether it can hit units of the enemy team.</summary>
    public bool MustHitEnemy { get; set; } = true;

    public Collider Collider => field ??= Object.Require<Collider>();

    /// <summary>If set, contacts are ignored and the flight ends in an explosion.</summary>
    public bool HasAutoExplodeComponent => Object.Get<ExplodeNearTargetComponent>() is { IsEnabled: true };

    private Collider[] Overlaps => field ??= new Collider[MaxOverlaps];

    [Inject]
    public void Construct(EffectsPoolsManger effectsPoolsManger) => _effectsPoolsManger = effectsPoolsManger;

    /// <summary>Stores a copy of the damage, and clears the hit rules and the splash of the previous flight.</summary>
    public Projectile SetDamage(DamageObject damage)
    {
        _damage = new DamageObject(damage);
        _splash = null;
        _sparesBystanders = false;
        return SetExplosionEffect(_damage.Effects.Effect.Tag).SetHitConditions(mustHit: true, hitEnemy: true);
    }

    public Projectile SetHitConditions(bool mustHit, bool hitEnemy)
    {
        MustHit = mustHit;
        MustHitEnemy = hitEnemy;
        return this;
    }

    /// <summary>Lets the flight of a hero's projectile pass by whoever takes no side, such as somebody whom he guards.</summary>
    public Projectile SpareFriendsOf(IUnit shooter)
    {
        _sparesBystanders = UnitUtils.IsPlayer(shooter);
        return this;
    }

    /// <summary>Damage for those around <see cref="UnitTarget"/> when it is hit.</summary>
    public Projectile SetSplash(DamageObject? splash, float radius)
    {
        if (splash is not null)
        {
            _splash = splash;
            _splashRadius = radius;
        }

        return this;
    }

    public Projectile SetExplosionEffect(string? tag)
    {
        _hitEffect = string.IsNullOrEmpty(tag) ? _hitEffect : tag;
        return this;
    }

    /// <summary>Units with any of these are passed through, except for the one whom the projectile is aimed at.</summary>
    public Projectile SetExcludeAttributes(IReadOnlyList<UnitAttribute>? attributes, IUnit? except = null)
    {
        _excludeAttributes = attributes ?? [];
        _notExcluded = except;
        return this;
    }

    public Projectile SetMovement(IProjectileMovement? movement)
    {
        UnitTarget = null;
        _projectileMovement = movement;
        movement?.SetProjectile(this);
        return this;
    }

    public void StartMovement() => StartMovement(Object.Position, Object.Rotation, stopOnHit: true);

    public void StartMovement(Vector3 position, Vector3 direction, bool stopOnHit) =>
        StartMovement(position, Maths.LookRotation(direction), stopOnHit);

    public void StartMovement(Vector3 position, Quaternion rotation, bool stopOnHit)
    {
        Object.SetPositionAndRotation(position, rotation);
        _stopOnHit = stopOnHit;
        _hitUnits.Clear();
        Collider.IsTrigger = Collider.IsEnabled = true;
        _projectileMovement?.OnMoveStart();
    }

    public void StopMovement()
    {
        SetExcludeAttributes(null);
        _projectileMovement?.OnMoveStop();
    }

    /// <summary>Ends the flight and returns the projectile to its pool.</summary>
    public void ForceStopMovement()
    {
        StopMovement();
        ReturnElement();
    }

    /// <summary>Ends the flight unless the projectile pierces.</summary>
    public void TryStopMovement()
    {
        if (_stopOnHit)
        {
            ForceStopMovement();
        }
    }

    /// <summary>Deals the damage to everybody in the radius and ends the flight.</summary>
    public void Explode(float splashRadius)
    {
        foreach (var collider in Overlap(splashRadius, LayerMask.All))
        {
            if (GetHittableUnit(collider) is { } unit)
            {
                Hit(unit);
            }
            else
            {
                collider.Object.Get<CarController>()?.TakeShot();
            }
        }

        PlayHitEffect(Object.Position);
        ForceStopMovement();
    }

    public void PlayHitEffect(Collider collider) => PlayHitEffect(collider.ClosestPoint(Object.Position));

    public void PlayHitEffect(Vector3 position) =>
        _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(_hitEffect, effect => effect.Object.Position = position);

    /// <summary>Whether the collider belongs to a unit that a contact would hit.</summary>
    internal bool WouldHit(Collider collider) => GetHittableUnit(collider) is { } unit && !IsExcluded(unit);

    /// <summary>The collider's unit, if this flight may hit it.</summary>
    private IUnit? GetHittableUnit(Collider collider)
    {
        if (_damage is null || collider.Object.Get<IUnit>() is not { } unit)
        {
            return null;
        }

        var isHittable = UnitTarget is not null && _stopOnHit && !HasAutoExplodeComponent
            ? unit == UnitTarget
            : CanHit(unit, _damage) && !_hitUnits.Contains(unit);
        return isHittable ? unit : null;
    }

    protected override void OnFrame() => _projectileMovement?.Update();

    protected override void OnStep() => _projectileMovement?.FixedUpdate();

    protected override void OnTriggerEntered(Collider other)
    {
        if (IsIgnored(other))
        {
            return;
        }

        if (GetHittableUnit(other) is { } unit)
        {
            TouchUnit(unit, other);
        }
        else if (other.Object.Get<CarController>() is { } car)
        {
            PlayHitEffect(other);
            car.TakeShot();
            ForceStopMovement();
        }
        else if (_stopOnHit && UnitTarget is null)
        {
            PlayHitEffect(other);
            ForceStopMovement();
        }
    }

    protected override void Reset()
    {
        Collider.IsTrigger = Collider.IsEnabled = false;
        StopMovement();
    }

    private static void SendDamage(DamageObject damage, IUnit unit)
    {
        if (damage.TemporaryData.Inflictor is { } inflictor && inflictor != unit)
        {
            inflictor.CombatManager.SendDamage(damage, [unit]);
        }
    }

    /// <summary>Other triggers are invisible volumes, and a muzzle may lie inside its shooter's capsule.</summary>
    private bool IsIgnored(Collider other) =>
        _damage is null || other.IsTrigger || HasAutoExplodeComponent || other.Object.Get<WeaponController>() is not null
        || (other.Object.Get<IUnit>() is { } unit
            && (unit == _damage.TemporaryData.Inflictor || !IsOnHittableSide(unit)));

    private bool IsExcluded(IUnit unit) => unit != _notExcluded && unit.State.Attributes.HasAny(_excludeAttributes);

    private bool CanHit(IUnit unit, DamageObject damage) =>
        MustHit && unit != damage.TemporaryData.Inflictor && IsOnHittableSide(unit);

    private bool IsOnHittableSide(IUnit unit) => unit.Team switch
    {
        UnitType.Enemy => MustHitEnemy,
        UnitType.Neutral => !_sparesBystanders,
        _ => true,
    };

    private void TouchUnit(IUnit unit, Collider collider)
    {
        if (IsExcluded(unit))
        {
            return;
        }

        var isTarget = unit == UnitTarget;
        Hit(unit);
        if (isTarget && _splash is not null)
        {
            Splash(_splash, unit);
        }

        PlayHitEffect(collider);
        if (isTarget || _stopOnHit)
        {
            ForceStopMovement();
        }
    }

    private void Hit(IUnit unit)
    {
        _hitUnits.Add(unit);
        SendDamage(_damage!, unit);
    }

    private void Splash(DamageObject splash, IUnit directVictim)
    {
        foreach (var collider in Overlap(_splashRadius, Runtime.Physics.Layers.MaskOf(WorldLayers.Enemy, WorldLayers.Player)))
        {
            if (collider.Object.Get<IUnit>() is { } unit && unit != directVictim && CanHit(unit, splash))
            {
                SendDamage(splash, unit);
            }
        }
    }

    private Span<Collider> Overlap(float radius, LayerMask layers) =>
        Overlaps.AsSpan(0, Runtime.Physics.OverlapSphere(Object.Position, radius, layers, Overlaps, withTriggers: false));
}
