using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>The city's lighting at a time of day: sun, sky and emissive materials.</summary>
public sealed class Palette(string name)
{
    public string Name { get; } = name;

    public TimeState Time { get; init; }

    /// <summary>Nothing reads it.</summary>
    public Weather Weather { get; init; }

    public required Color Ambient { get; init; }

    public required DirectionLightPreset Light { get; init; }

    public required SkyPreset Skybox { get; init; }

    /// <summary>Nothing reads it.</summary>
    public MaterialPreset RoadSteam { get; init; } = MaterialPreset.None;

    /// <summary>Nothing reads it.</summary>
    public MaterialPreset CarsFlashlights { get; init; } = MaterialPreset.None;

    /// <summary>Nothing reads it.</summary>
    public MaterialPreset LampFlashlight { get; init; } = MaterialPreset.None;

    public override string ToString() => Name;
}
