namespace Skyline.Combat.Weapons;

/// <summary>The hands that a weapon takes.</summary>
[Flags]
public enum WeaponEquipType
{
    Left = 1,
    Right = 2,
    TwoHanded = 4,
    Hands = 8,
}
