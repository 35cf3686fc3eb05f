using Skyline.Engine.Numerics;

namespace Skyline.Engine.Cameras;

/// <summary>Turns a camera by two angles, in degrees: to the side, and down.</summary>
public sealed class PointOfView
{
    public float Horizontal { get; set; }

    public float Vertical { get; set; }

    /// <summary>Degrees for 1/60 s; they go on until they are changed.</summary>
    public float HorizontalInput { get; set; }

    /// <inheritdoc cref="HorizontalInput"/>
    public float VerticalInput { get; set; }

    internal void Turn(float seconds)
    {
        Horizontal = Maths.DeltaAngle(0f, Horizontal + HorizontalInput * seconds * 60f);
        Vertical = Math.Clamp(Vertical + VerticalInput * seconds * 60f, -89f, 89f);
    }
}
