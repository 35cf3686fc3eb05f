using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>Looks at the hero from the side.</summary>
public sealed class Camera2D : AbscractVirtualCamera
{
    public float DurationToSwitchOn { get; init; } = 0.5f;

    /// <summary>Comes round to the side of what it follows.</summary>
    public void Rotate(Vector2 start)
    {
        EnabledInput = false;
        var heading = FollowedTraget is { } followed ? Maths.Heading(followed.Forward) : 0f;
        var vertical = AxisRotations.Y;
        RotateToAngle(DurationToSwitchOn, start with { Y = vertical }, new Vector2(heading - 90f, vertical));
    }
}
