using Skyline.Engine.Core.Numerics;

namespace Skyline.Configuration.Settings;

/// <summary>Where on screen the camera frames its target, in normalized screen coordinates.</summary>
public sealed record CameraFollowSettings
{
    public float ScreenX { get; init; }

    public float ScreenY { get; init; }

    /// <summary>Within the dead zone the camera stands still.</summary>
    public float DeadZoneWidth { get; init; }

    public float DeadZoneHeight { get; init; }

    /// <summary>Within the soft zone it follows gently; this zone always holds the dead one.</summary>
    public float SoftZoneWidth { get => Math.Max(field, DeadZoneWidth); init; }

    public float SoftZoneHeight { get => Math.Max(field, DeadZoneHeight); init; }

    public CameraFollowSettings Lerp(CameraFollowSettings other, float share)
    {
        var t = Math.Clamp(share, 0f, 1f);
        return new CameraFollowSettings
        {
            ScreenX = Maths.Lerp(ScreenX, other.ScreenX, t),
            ScreenY = Maths.Lerp(ScreenY, other.ScreenY, t),
            DeadZoneWidth = Maths.Lerp(DeadZoneWidth, other.DeadZoneWidth, t),
            DeadZoneHeight = Maths.Lerp(DeadZoneHeight, other.DeadZoneHeight, t),
            SoftZoneWidth = Maths.Lerp(SoftZoneWidth, other.SoftZoneWidth, t),
            SoftZoneHeight = Maths.Lerp(SoftZoneHeight, other.SoftZoneHeight, t),
        };
    }
}
