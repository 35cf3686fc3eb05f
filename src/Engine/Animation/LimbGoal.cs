using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>Where a hand or a foot is to be in the world, and how much of the way it goes there from its animated place.</summary>
public sealed class LimbGoal
{
    public Vector3 Position { get; set; }

    /// <summary>0 leaves the limb where its clip has it, 1 puts it on the goal as far as it reaches.</summary>
    public float PositionWeight { get; set; }

    /// <summary>How the hand or foot is turned against its resting pose.</summary>
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    public float RotationWeight { get; set; }

    internal bool IsSet => PositionWeight > 0f || RotationWeight > 0f;
}
