using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>A scene's sun, ambient light, sky and haze.</summary>
public sealed class Daylight
{
    /// <summary>From the ground towards the sun.</summary>
    public Vector3 SunDirection { get; set; } = Vector3.Normalize(new Vector3(-0.55f, 0.72f, -0.42f));

    public Color SunColor { get; set; } = new(0.74f, 0.62f, 0.44f);

    /// <summary>Ambient light on surfaces that face up.</summary>
    public Color SkyLight { get; set; } = new(0.54f, 0.60f, 0.74f);

    /// <summary>Ambient light on surfaces that face down.</summary>
    public Color GroundLight { get; set; } = new(0.42f, 0.40f, 0.45f);

    /// <summary>The light on dust and smoke, from all sides: white by day.</summary>
    public Color AirLight => new(
        MathF.Min(SkyLight.R * 0.9f + SunColor.R * 0.8f, 1f),
        MathF.Min(SkyLight.G * 0.9f + SunColor.G * 0.8f, 1f),
        MathF.Min(SkyLight.B * 0.9f + SunColor.B * 0.8f, 1f));

    public Color Zenith { get; set; } = Color.Hex(0x2F7FD0);

    public Color Horizon { get; set; } = Color.Hex(0xB9DCF2);

    /// <summary>The horizon's colour on the sun's side.</summary>
    public Color SunnyHorizon { get; set; } = Color.Hex(0xFFE3BC);

    /// <summary>The emissive colour of lit windows; its alpha is the fraction of windows that are lit.</summary>
    public Color WindowLight { get; set; } = Color.Clear;

    /// <summary>Haze density as the fraction of an object's colour lost at 1,000 m, 0..1.</summary>
    public float Haze { get; set; } = 0.75f;

    /// <summary>The cloud panorama, transparent where the sky's colours should show; null for a clear sky.</summary>
    public Texture? Clouds { get; set; }
}
