using Skyline.Engine.Physics;

namespace Skyline.Units.Detection;

/// <summary>Raycast settings for wall and edge detection.</summary>
public sealed class ObstaclesDetectorSettings
{
    public LayerMask WallsLayer { get; init; }

    /// <summary>How high above the feet walls are looked for.</summary>
    public float WallMinimalHeight { get; init; }

    /// <summary>In radii of the body.</summary>
    public float WallRayLength { get; init; }

    public float HandsOnWallAttachOffset { get; init; }

    public float FootsOnWallAttachOffset { get; init; }

    public float DetectEgdeDistance { get; init; }
}
