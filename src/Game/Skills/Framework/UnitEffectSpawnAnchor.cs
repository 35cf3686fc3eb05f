using Skyline.Engine.Animation;

namespace Skyline.Skills.Framework;

/// <summary>Where an effect or a projectile starts.</summary>
public sealed class UnitEffectSpawnAnchor
{
    /// <summary>From the weapon in hand, where there is one.</summary>
    public bool UseWeapon { get; init; }

    public HumanBone Bone { get; init; }
}
