using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>World-space IK target of a hand or foot, with weights.</summary>
public sealed class IkGoal
{
    public Vector3 Position { get; set; }

    /// <summary>0 leaves the limb where its clip has it, 1 puts it on the goal as far as it reaches.</summary>
    public float PositionWeight { get; set; }

    /// <summary>Rotation relative to the rest pose.</summary>
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    public float RotationWeight { get; set; }

    internal bool IsSet => PositionWeight > 0f || RotationWeight > 0f;
}
