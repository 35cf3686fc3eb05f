using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>A point of the world at which a limb is held.</summary>
public sealed class IKPositionConstraint(Limb goal) : IKConstraint(goal)
{
    public Vector3 Position { get; private set; }

    public void SetPosition(Vector3 position)
    {
        Position = position;
        Tell();
    }
}
