using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Combat.Weapons;

/// <summary>A kind of weapon.</summary>
public sealed class WeaponPreset(string name)
{
    public string Id { get; } = name;

    public WeaponEquipType EquipType { get; init; } = WeaponEquipType.Right;

    /// <summary>The bone that holds it; none means the hand.</summary>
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

    /// <summary>Whether the weapon changes how its holder stands and what it can do.</summary>
    public bool UseWeaponSettings { get; init; }

    public WeaponUnitSettings SettingsForUnit { get; init; } = new();
}
