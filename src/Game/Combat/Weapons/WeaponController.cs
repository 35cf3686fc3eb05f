using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon, in a hand or on the ground.</summary>
public abstract class WeaponController : Component
{
    private bool _isEquipped;

    /// <summary>Raised when the weapon's rigid body collides.</summary>
    public event Action<SceneObject>? CollisionInvoked;

    /// <summary>The laser sight, if it has one.</summary>
    public WeaponLaser? Laser { get; init; }

    /// <summary>Where flash and sound of a shot come from.</summary>
    public SceneObject? MuzzleFlash { get; init; }

    /// <summary>The preset it was equipped from.</summary>
    public WeaponPreset? Preset { get; private set; }

    public PhysicsBody RigidBody => field ??= Object.Require<PhysicsBody>();

    /// <summary>The solid box.</summary>
    public Collider BodyCollider => field ??= Object.Require<BoxCollider>();

    /// <summary>The trigger by which units detect a dropped weapon.</summary>
    public Collider DetectTrigger => field ??= Object.Require<SphereCollider>();

    /// <summary>Kinematic while equipped; otherwise a free rigid body that can be picked up.</summary>
    public bool IsEquipped
    {
        get => _isEquipped;
        set
        {
            if (!value)
            {
                Object.SetParent(null);
            }

            _isEquipped = value;
            RigidBody.IsKinematic = value;
            RigidBody.UsesGravity = BodyCollider.IsEnabled = DetectTrigger.IsEnabled = !value;
        }
    }

    public bool EnableLaser
    {
        get => Laser is { IsEnabled: true };
        set => Laser?.IsEnabled = value;
    }

    public abstract void Aim(Vector3 target);

    public abstract void StopAim();

    /// <summary>Fires from the muzzle with a random spread. Null if the weapon can't shoot or no pool has the projectile.</summary>
    public abstract Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance);

    /// <summary>Fires from a given position. Null if no pool has the projectile.</summary>
    public Projectile? Shoot(string type, DamageObject dmg, IProjectileMovement projectileMovement, Vector3 from, Quaternion rotate)
    {
        if (SpawnProjectile(type, dmg, projectileMovement) is not { } projectile)
        {
            DevLogs.LogError($"{Object.Name} can't shoot: there is no pool of projectiles '{type}'.");
            return null;
        }

        projectile.StartMovement(from, rotate, stopOnHit: true);
        ShootEffects();
        return projectile;
    }

    /// <summary>An armed projectile that has not been started; null if no pool has it.</summary>
    public static Projectile? SpawnProjectile(string type, DamageObject dmg, IProjectileMovement movementConfig) =>
        PoolsManager.Instance?.RetrieveElement<Projectile>(type)?.SetDamage(dmg).SetMovement(movementConfig);

    public void SetPreset(WeaponPreset preset)
    {
        Preset = preset;
        Laser?.SetMaxDistance(preset.LaserMaxDistance);
    }

    /// <summary>Plays the muzzle flash and the shot's sound.</summary>
    public void ShootEffects()
    {
        if (Preset is null || !MuzzleFlash.Exists())
        {
            return;
        }

        if (PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(Preset.MuzzleFlashName) is { } flash)
        {
            flash.Object.SetPositionAndRotation(MuzzleFlash.Position, MuzzleFlash.Rotation);
        }

        GlobalAudioPlayer.PlaySFXAtPosition(Preset.ShootSound, MuzzleFlash.Position);
    }

    protected override void OnContactBegan(Collider other) => CollisionInvoked?.Invoke(other.Object);
}
