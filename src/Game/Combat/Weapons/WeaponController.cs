using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon, in a hand or on the ground.</summary>
public abstract class WeaponController : Component
{
    /// <summary>What it was taken up as.</summary>
    public WeaponPreset? Preset { get; private set; }

    public bool IsEquipped { get; set; }

    public abstract void Aim(Vector3 target);

    public abstract void StopAim();

    /// <summary>Flash and sound of a shot.</summary>
    public abstract void ShootEffects();

    public virtual void SetPreset(WeaponPreset preset) => Preset = preset;
}
