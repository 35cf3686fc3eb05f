using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Cameras;

/// <summary>Yaw and pitch of a camera in degrees.</summary>
public sealed class PointOfView
{
    public float Horizontal { get; set; }

    public float Vertical { get; set; }

    /// <summary>Degrees per 1/60 s; applies until it is changed.</summary>
    public float HorizontalInput { get; set; }

    /// <inheritdoc cref="HorizontalInput"/>
    public float VerticalInput { get; set; }

    internal void ApplyInput(float seconds)
    {
        Horizontal = Maths.DeltaAngle(0f, Horizontal + HorizontalInput * seconds * 60f);
        Vertical = Math.Clamp(Vertical + VerticalInput * seconds * 60f, -89f, 89f);
    }
}
