using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Skills.Combat.Summons;

/// <summary>A shot of a turret or a drone.</summary>
public sealed class StunTurretShotData
{
    public SoundKey SpawnSound { get; init; } = new("");

    /// <summary>The key of the projectile's pool.</summary>
    public string ProjectileKey { get; init; } = "";

    /// <summary>Metres per second.</summary>
    public float ProjectileSpeed { get; init; }

    /// <summary>How fast the projectile turns towards its target.</summary>
    public float ProjectileRotationSpeed { get; init; }

    public DamageObject Damage { get; init; } = new();

    /// <summary>Fires a projectile from a muzzle at the middle of a unit.</summary>
    internal Projectile Fire(SceneObject muzzle, IUnit target, IUnit inflictor, int priority, float extraDamage = 0f)
    {
        var damage = Damage.SentBy(inflictor, priority);
        damage.Data.Damage += extraDamage;
        var movement = new ForwardProjectileMovement(
            new ProjectileMovementConfig { Speed = ProjectileSpeed, TurnToTargetSpeed = ProjectileRotationSpeed },
            new TransformProjectileTarget(target.Body.Transform, Maths.Up * (target.Body.Height * 0.5f)));
        var projectile = WeaponController.SpawnProjectile(ProjectileKey, damage, movement)
            ?? throw new KeyNotFoundException($"Projectile with key {ProjectileKey} not found!");
        projectile.SpareFriendsOf(inflictor).StartMovement(muzzle.Position, muzzle.Forward, stopOnHit: true);
        GlobalAudioPlayer.PlaySFX(SpawnSound);
        return projectile;
    }
}
