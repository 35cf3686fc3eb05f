using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon that fires projectiles from its barrel.</summary>
public sealed class GunWeapon : WeaponController
{
    /// <summary>Metres in front of a close target at which a shot begins.</summary>
    private const float PointBlank = 0.8f;

    /// <summary>The mouth of the barrel; projectiles leave along its forward direction.</summary>
    public required SceneObject ProjectilePosition { get; init; }

    /// <summary>Whether aiming rotates the gun towards the target.</summary>
    public bool EnableLookAt { get; init; } = true;

    public override void Aim(Vector3 target)
    {
        EnableLaser = true;
        if (EnableLookAt)
        {
            Object.LookAt(target);
        }
    }

    public override void StopAim() => EnableLaser = false;

    public override Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance)
    {
        var direction = GunUtility.GetSpread(ProjectilePosition.Forward, spreadRadius, distance);
        return Shoot(type, dmg, projectileMovement, FindStart(projectileMovement.Target, direction), Maths.LookRotation(direction));
    }

    /// <summary>Whoever presses the shooter may stand beside the barrel or behind its mouth, and a homing shot would circle him.</summary>
    private Vector3 FindStart(IProjectileTarget? target, Vector3 direction)
    {
        var muzzle = ProjectilePosition.Position;
        return target is { HasTarget: true } && Vector3.Dot(target.Position - muzzle, direction) < PointBlank
            ? target.Position - direction * PointBlank
            : muzzle;
    }
}
