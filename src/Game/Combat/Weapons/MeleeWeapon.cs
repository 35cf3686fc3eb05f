using System.Numerics;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon to strike with.</summary>
public sealed class MeleeWeapon : WeaponController
{
    public override void Aim(Vector3 target)
    {
    }

    public override void StopAim()
    {
    }
}
