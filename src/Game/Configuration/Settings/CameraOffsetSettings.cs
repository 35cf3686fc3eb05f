/*
 * Holds the placement of a side-view camera as an immutable value and blends two such placements
 * into a new one, leaving both inputs unchanged.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Configuration.Settings;

/// <summary>Position of a side-view camera.</summary>
public sealed record CameraOffsetSettings
{
    public float Depth { get; init; } = 10f;

    public float HeightOffset { get; init; } = -2f;

    public float ViewAngle { get; init; } = -6f;

    public Vector2 VerticalBorders { get; init; }

    public CameraOffsetSettings Lerp(CameraOffsetSettings other, float share)
    {
        // Clamped once for all four blends, so a share of 1.5 counts as 1 and no value runs past
        // the other settings.
        var t = Math.Clamp(share, 0f, 1f);
        return new CameraOffsetSettings
        {
            Depth = Maths.Lerp(Depth, other.Depth, t),
            HeightOffset = Maths.Lerp(HeightOffset, other.HeightOffset, t),
            ViewAngle = Maths.Lerp(ViewAngle, other.ViewAngle, t),
            VerticalBorders = Vector2.Lerp(VerticalBorders, other.VerticalBorders, t),
        };
    }
}
