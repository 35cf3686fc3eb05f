using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Combat.Weapons;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>One projectile of a shot.</summary>
public sealed class SingleWebShootData
{
    private const float WeaponAimDistance = 10f;

    /// <summary>The animation event that fires it.</summary>
    public string EventName { get; init; } = "";

    public UnitEffectSpawnAnchor SpawnAnchor { get; init; } = new();

    public SoundKey SpawnSound { get; init; } = new("");

    /// <summary>The key of its pool.</summary>
    public string ProjectileKey { get; init; } = "";

    /// <summary>Metres per second.</summary>
    public float ProjectileSpeed { get; init; }

    /// <summary>How fast it turns towards its target.</summary>
    public float ProjectileRotationSpeed { get; init; }

    public DamageObject Damage { get; init; } = new();

    /// <summary>Sends the projectile at a target's chest, or straight ahead; it passes others with an excluded attribute.</summary>
    public void Fire(IUnit unit, DamageObject damage, IUnit? target, List<UnitAttribute>? excludeAttributes = null)
    {
        var movement = new ForwardProjectileMovement(
            new ProjectileMovementConfig { Speed = ProjectileSpeed, TurnToTargetSpeed = ProjectileRotationSpeed },
            new TransformProjectileTarget(target is { IsExist: true } ? target.GetChest() : null));
        if (SpawnAnchor.UseWeapon && unit.Weapons.CurrentWeapon is { } weapon)
        {
            weapon.Shoot(ProjectileKey, damage, movement, spreadRadius: 0f, WeaponAimDistance);
        }
        else if (WeaponController.SpawnProjectile(ProjectileKey, damage, movement) is { } projectile)
        {
            projectile.SetExcludeAttributes(excludeAttributes, except: target)
                .SpareFriendsOf(unit)
                .StartMovement(unit.Animator.GetBone(SpawnAnchor.Bone)!.Position, unit.Body.Forward, stopOnHit: true);
        }
        else
        {
            DevLogs.LogError($"Projectile with key {ProjectileKey} not found!");
        }
    }
}
