namespace Skyline.Combat.Weapons;

/// <summary>Whether a weapon strikes or shoots.</summary>
public enum WeaponType
{
    Melee = 1,
    Range = 2,
}
