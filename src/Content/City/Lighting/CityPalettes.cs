using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Lighting;

/// <summary>The city's lighting presets.</summary>
public sealed class CityPalettes
{
    /// <summary>
    /// A bright late morning. The sun looks almost along the avenues, so that it reaches their ground between the towers; the shade
    /// is blue from the sky above and warm from the pavement below.
    /// </summary>
    public Palette Day { get; } = new("Day")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.7f, 0.77f, 1f),
        Light = new DirectionLightPreset(new Vector3(55f, -19f, 0f), 0.58f, new Color(1f, 0.78f, 0.3f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x2A7FD6), Horizon: Color.Hex(0xB4DCF2), SunnyHorizon: Color.Hex(0xFDEBCB),
            GroundLight: new Color(0.8f, 0.71f, 0.74f), Haze: 0.27f),
    };

    /// <summary>The sun is going down: orange fronts, violet streets, lit windows, lamps and lanterns.</summary>
    public Palette Evening { get; } = new("Evening")
    {
        Time = TimeState.Evening,
        Ambient = new Color(0.42f, 0.39f, 0.64f),
        Light = new DirectionLightPreset(new Vector3(17f, 121f, 0f), 0.72f, new Color(1f, 0.5f, 0.16f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x34377E), Horizon: Color.Hex(0xB2749E), SunnyHorizon: Color.Hex(0xFFA65C),
            GroundLight: new Color(0.52f, 0.34f, 0.38f), Haze: 0.3f),
    };

    /// <summary>A clear night: the moon outlines whoever is about, and the windows and lanterns do the rest.</summary>
    public Palette Night { get; } = new("Night")
    {
        Time = TimeState.Night,
        Ambient = new Color(0.3f, 0.36f, 0.66f),
        Light = new DirectionLightPreset(new Vector3(42f, 75f, 0f), 0.42f, new Color(0.56f, 0.72f, 1f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x0F1740), Horizon: Color.Hex(0x33497E), SunnyHorizon: Color.Hex(0x5E7BB4),
            GroundLight: new Color(0.3f, 0.28f, 0.42f), Haze: 0.3f),
    };

    /// <summary>The sun comes up over the old quarter, and the lamps still burn.</summary>
    public Palette Dawn { get; } = new("Dawn")
    {
        Time = TimeState.Dawning,
        Ambient = new Color(0.56f, 0.56f, 0.8f),
        Light = new DirectionLightPreset(new Vector3(16f, -62f, 0f), 0.66f, new Color(1f, 0.66f, 0.42f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x5C7FC6), Horizon: Color.Hex(0xEDB4B4), SunnyHorizon: Color.Hex(0xFFDDA0),
            GroundLight: new Color(0.62f, 0.5f, 0.54f), Haze: 0.34f),
    };

    /// <summary>An hour after <see cref="Dawn"/>: all fronts are golden, and the streets with them.</summary>
    public Palette Sunrise { get; } = new("Sunrise")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.98f, 0.82f, 0.76f),
        Light = new DirectionLightPreset(new Vector3(56f, -40f, 0f), 0.7f, new Color(1f, 0.74f, 0.3f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x5FA4E0), Horizon: Color.Hex(0xFFD9A0), SunnyHorizon: Color.Hex(0xFFE9B0),
            GroundLight: new Color(1f, 0.8f, 0.62f), Haze: 0.3f),
    };

    /// <summary>A thunderstorm that doesn't break: slate above, a yellow strip below.</summary>
    public Palette Storm { get; } = new("Storm")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.5f, 0.55f, 0.74f),
        Light = new DirectionLightPreset(new Vector3(38f, -19f, 0f), 0.42f, new Color(1f, 0.82f, 0.46f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x2E3850), Horizon: Color.Hex(0x77809A), SunnyHorizon: Color.Hex(0xE9CE86),
            GroundLight: new Color(0.52f, 0.5f, 0.54f), Haze: 0.42f),
    };

    /// <summary>Morgen's fog: towers fade a street away, while whoever is near stays plain to see.</summary>
    public Palette Fog { get; } = new("Fog")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.74f, 0.82f, 0.84f),
        Light = new DirectionLightPreset(new Vector3(55f, -19f, 0f), 0.3f, new Color(1f, 0.86f, 0.56f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x9DB8B4), Horizon: Color.Hex(0xCBDCC4), SunnyHorizon: Color.Hex(0xE6E8C8),
            GroundLight: new Color(0.72f, 0.74f, 0.7f), Haze: 0.9999998f),
    };

    /// <summary>Between fog and day, once this share of the fog, 0 to 1, has lifted.</summary>
    public Palette FogWithout(float share)
    {
        // Scaled by equal factors, which look like equal steps.
        var density = Density(Fog) * MathF.Pow(Density(Day) / Density(Fog), share);
        return new Palette($"Fog without {share:P0}")
        {
            Time = Fog.Time,
            Ambient = Color.Lerp(Fog.Ambient, Day.Ambient, share),
            Light = DirectionLightPreset.Lerp(Fog.Light, Day.Light, share),
            Skybox = SkyPreset.Lerp(Fog.Skybox, Day.Skybox, share) with { Haze = MathF.Pow(1f - MathF.Exp(-density), 2f) },
        };

        static float Density(Palette palette) => -MathF.Log(1f - MathF.Sqrt(palette.Skybox.Haze));
    }
}
