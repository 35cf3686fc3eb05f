using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Lighting;

/// <summary>The moods that the city can have.</summary>
public sealed class CityPalettes
{
    /// <summary>A warm early afternoon. The sun stands neither along nor across the streets, so that each has a bright side.</summary>
    public Palette Day { get; } = new("Day")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.62f, 0.69f, 0.84f),
        Light = new DirectionLightPreset(new Vector3(50f, 39f, 0f), 0.7f, new Color(1f, 0.83f, 0.57f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x2E7CCB), Horizon: Color.Hex(0xB4D4E8), SunnyHorizon: Color.Hex(0xFBE3C0),
            GroundLight: new Color(0.56f, 0.53f, 0.56f), Haze: 0.6f),
    };

    /// <summary>The sun is going down: orange fronts, violet streets, lit windows, lamps and lanterns.</summary>
    public Palette Evening { get; } = new("Evening")
    {
        Time = TimeState.Evening,
        Ambient = new Color(0.34f, 0.32f, 0.5f),
        Light = new DirectionLightPreset(new Vector3(18f, 121f, 0f), 0.68f, new Color(1f, 0.5f, 0.27f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x2F3068), Horizon: Color.Hex(0x8E6A92), SunnyHorizon: Color.Hex(0xFFA765),
            GroundLight: new Color(0.32f, 0.25f, 0.34f), Haze: 0.42f),
    };
}
