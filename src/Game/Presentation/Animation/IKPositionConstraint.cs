using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>A world-space IK position goal.</summary>
public sealed class IKPositionConstraint(Limb goal) : IKConstraint(goal)
{
    public Vector3 Position { get; private set; }

    public void SetPosition(Vector3 position)
    {
        Position = position;
        Tell();
    }
}
