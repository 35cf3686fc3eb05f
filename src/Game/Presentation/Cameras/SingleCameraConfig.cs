using System.Numerics;
using Skyline.Engine.Cameras;

namespace Skyline.Presentation.Cameras;

/// <summary>The field of view and the orbits of one camera mode, at rest and at full speed.</summary>
public sealed class SingleCameraConfig
{
    /// <summary>At rest and at full speed.</summary>
    public Vector2 FOV { get; init; }

    public required IThirdPersonCameraConfig OrbitsConfigSlow { get; init; }

    public required IThirdPersonCameraConfig OrbitsConfigFast { get; init; }

    /// <summary>Look-ahead time in seconds.</summary>
    public float LookAhead { get; init; } = 0.2f;

    public WallClearance WallClearance { get; init; }

    /// <summary>Metres of ground before the hero that the picture shows besides; below 0 it shows more of what is beyond him.</summary>
    public float Foreground { get; init; }

    /// <summary>The part of its distance by which the camera looks over the hero when the player looks up as far as he can.</summary>
    public float Headroom { get; init; }

    public float GetFov(float normalizedSpeed) => FOV.X + (FOV.Y - FOV.X) * Math.Clamp(normalizedSpeed, 0f, 1f);
}
