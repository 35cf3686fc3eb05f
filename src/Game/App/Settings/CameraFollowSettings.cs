using Skyline.Engine.Numerics;

namespace Skyline.App.Settings;

/// <summary>Where in the picture a camera keeps what it follows, in shares of the screen.</summary>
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

    /// <summary>The settings at a share of 0..1 of the way to others.</summary>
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
