using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon that fires projectiles from its barrel.</summary>
public sealed class GunWeapon : WeaponController
{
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
        return Shoot(type, dmg, projectileMovement, ProjectilePosition.Position, Maths.LookRotation(direction));
    }
}
