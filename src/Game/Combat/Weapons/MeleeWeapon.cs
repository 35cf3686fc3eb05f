using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;

namespace Skyline.Combat.Weapons;

/// <summary>A melee weapon.</summary>
public sealed class MeleeWeapon : WeaponController
{
    public override void Aim(Vector3 target)
    {
    }

    public override void StopAim()
    {
    }

    public override Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance) => null;
}
