using System.Numerics;

namespace Skyline.Engine.Audio;

/// <summary>
/// 3D sound settings: full volume up to Near metres, silent from Far on. Doppler scales the pitch shift; Spread, in degrees, reduces the
/// panning.
/// </summary>
public sealed record SpatialSettings(float Near, float Far, float Doppler = 0f, float Spread = 0f)
{
    private const float SpeedOfSound = 343f;

    public float VolumeAt(float distance)
    {
        if (distance <= Near)
        {
            return 1f;
        }

        var fraction = (distance - Near) / Math.Max(Far - Near, 1e-3f);
        return fraction >= 1f ? 0f : Near / distance * (1f - fraction * fraction);
    }

    /// <summary>From -1 (left) to 1 (right).</summary>
    internal float PanTo(Vector3 direction, Vector3 right) =>
        Vector3.Dot(direction, right) * Math.Clamp(1f - Spread / 180f, -1f, 1f);

    /// <summary>Doppler pitch factor; the speed is positive when the source moves away.</summary>
    internal float PitchAt(float departingSpeed) =>
        SpeedOfSound / (SpeedOfSound + Math.Clamp(departingSpeed * Doppler, -SpeedOfSound / 2f, SpeedOfSound));
}
