using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Sound;

/// <summary>
/// How a sound that stands in the world is heard: in full up to Near metres, not at all from Far on. Doppler scales how much speed
/// bends its pitch; Spread, in degrees, widens it until it is no longer heard from one side.
/// </summary>
public sealed record SoundSpace(float Near, float Far, float Doppler = 0f, float Spread = 0f)
{
    private const float SpeedOfSound = 343f;

    public float VolumeAt(float distance)
    {
        if (distance <= Near)
        {
            return 1f;
        }

        var way = (distance - Near) / Math.Max(Far - Near, 1e-3f);
        return way >= 1f ? 0f : Near / distance * (1f - way * way);
    }

    /// <summary>From -1, all left, to 1, all right.</summary>
    internal float PanTo(Vector3 direction, Vector3 right) =>
        Vector3.Dot(direction, right) * Math.Clamp(1f - Spread / 180f, -1f, 1f);

    /// <summary>What the speed between listener and source, positive while it grows, does to the pitch.</summary>
    internal float PitchAt(float departingSpeed) =>
        SpeedOfSound / (SpeedOfSound + Math.Clamp(departingSpeed * Doppler, -SpeedOfSound / 2f, SpeedOfSound));
}
