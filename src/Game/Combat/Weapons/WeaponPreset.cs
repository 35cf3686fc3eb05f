using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Combat.Weapons;

/// <summary>A kind of weapon.</summary>
public sealed class WeaponPreset(string name)
{
    public string Id { get; } = name;

    public WeaponEquipType EquipType { get; init; } = WeaponEquipType.Right;

    /// <summary>The bone to attach to; empty means the hand.</summary>
    public string LeftHandBone { get; init; } = "";

    /// <inheritdoc cref="LeftHandBone"/>
    public string RightHandBone { get; init; } = "";

    public WeaponType WeaponType { get; init; } = WeaponType.Melee;

    public ITemplate<WeaponController>? WeaponLeftHand { get; init; }

    public ITemplate<WeaponController>? WeaponRightHand { get; init; }

    public ITemplate<WeaponController>? WeaponTwoHanded { get; init; }

    public float LaserMaxDistance { get; init; } = 10f;

    public string MuzzleFlashName { get; init; } = "";

    public SoundKey ShootSound { get; init; } = new("");

    /// <summary>Whether the weapon overrides its holder's stance and skills.</summary>
    public bool UseWeaponSettings { get; init; }

    public WeaponUnitSettings SettingsForUnit { get; init; } = new();
}
