using System.Numerics;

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
}
