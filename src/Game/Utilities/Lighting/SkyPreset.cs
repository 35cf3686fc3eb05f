using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>Sky colours, ground bounce light and fog density (0..1).</summary>
public readonly record struct SkyPreset(Color Zenith, Color Horizon, Color SunnyHorizon, Color GroundLight, float Haze)
{
    public static SkyPreset Lerp(in SkyPreset a, in SkyPreset b, float t) => new(
        Color.Lerp(a.Zenith, b.Zenith, t),
        Color.Lerp(a.Horizon, b.Horizon, t),
        Color.Lerp(a.SunnyHorizon, b.SunnyHorizon, t),
        Color.Lerp(a.GroundLight, b.GroundLight, t),
        Maths.Lerp(a.Haze, b.Haze, t));
}
