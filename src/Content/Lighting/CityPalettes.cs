using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Lighting;

/// <summary>The moods that the city can have.</summary>
public sealed class CityPalettes
{
    /// <summary>A clear late morning: warm sun, blue shade, a pale horizon.</summary>
    public Palette Day { get; } = new("Day")
    {
        Time = TimeState.Day,
        Ambient = new Color(0.47f, 0.55f, 0.72f),
        Light = new DirectionLightPreset(new Vector3(46f, 52f, 0f), 1.02f, new Color(1f, 0.86f, 0.65f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x2F7FD0), Horizon: Color.Hex(0xB9DCF2), SunnyHorizon: Color.Hex(0xFFE3BC),
            GroundLight: new Color(0.36f, 0.33f, 0.36f), Haze: 0.75f),
    };

    /// <summary>The sun stands low between the houses: long shadows, orange fronts, violet streets.</summary>
    public Palette Evening { get; } = new("Evening")
    {
        Time = TimeState.Evening,
        Ambient = new Color(0.74f, 0.62f, 0.86f),
        Light = new DirectionLightPreset(new Vector3(14f, 62f, 0f), 1.05f, new Color(1f, 0.52f, 0.27f)),
        Skybox = new SkyPreset(
            Zenith: Color.Hex(0x3B3F86), Horizon: Color.Hex(0xC98AA0), SunnyHorizon: Color.Hex(0xFFB063),
            GroundLight: new Color(0.56f, 0.41f, 0.46f), Haze: 0.82f),
    };
}
