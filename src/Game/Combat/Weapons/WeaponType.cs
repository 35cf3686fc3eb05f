namespace Skyline.Combat.Weapons;

/// <summary>Melee or ranged.</summary>
public enum WeaponType
{
    Melee = 1,
    Range = 2,
}
