using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>A world-space IK rotation goal.</summary>
public sealed class IKRotationConstraint(Limb goal) : IKConstraint(goal)
{
    public Quaternion Rotation { get; private set; }

    public void SetRotation(Quaternion rotation)
    {
        Rotation = rotation;
        Tell();
    }
}
