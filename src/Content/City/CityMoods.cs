using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City;

/// <summary>The city's light at different hours.</summary>
public static class CityMoods
{
    /// <summary>A warm afternoon with a clear sky.</summary>
    public static Daylight Day() => new()
    {
        // Neither along nor across the streets, so that every one of them has a bright side.
        SunDirection = Vector3.Normalize(new Vector3(-0.5f, 0.95f, -0.62f)),
        SunColor = new Color(0.7f, 0.58f, 0.4f),
        SkyLight = new Color(0.66f, 0.69f, 0.77f),
        GroundLight = new Color(0.58f, 0.53f, 0.5f),
        Zenith = Color.Hex(0x2E7CCB),
        Horizon = Color.Hex(0xB4D4E8),
        SunnyHorizon = Color.Hex(0xFBE3C0),
        Haze = 0.6f,
        // Shops and halls are lit by day too.
        WindowLight = new Color(0.42f, 0.36f, 0.26f, 0f),
    };

    /// <summary>The sun is going down, windows and lanterns are lit.</summary>
    public static Daylight Evening() => new()
    {
        SunDirection = Vector3.Normalize(new Vector3(-0.82f, 0.3f, 0.5f)),
        SunColor = new Color(0.62f, 0.3f, 0.16f),
        SkyLight = new Color(0.27f, 0.25f, 0.42f),
        GroundLight = new Color(0.24f, 0.19f, 0.28f),
        Zenith = Color.Hex(0x2B2A5C),
        Horizon = Color.Hex(0x9C6F8C),
        SunnyHorizon = Color.Hex(0xFFA765),
        Haze = 0.6f,
        WindowLight = new Color(1f, 0.74f, 0.38f, 0.42f),
    };
}
