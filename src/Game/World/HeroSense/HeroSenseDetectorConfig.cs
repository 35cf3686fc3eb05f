using Skyline.Engine.Core.Numerics;
using Skyline.Services.Audio;

namespace Skyline.World.HeroSense;

/// <summary>The reach, timing and look of a scan.</summary>
public sealed record HeroSenseDetectorConfig
{
    private const float MinWaveWidth = 0.1f;
    private const float MaxOverlayAttenuation = 20f;
    private const float AttenuationScale = -0.6f;

    /// <summary>Metres within which things are sensed.</summary>
    public required float Radius { get; init; }

    /// <summary>Seconds from the button press to the highlighting.</summary>
    public required float Duration { get; init; }

    /// <summary>Metres that a ring is wide.</summary>
    public required float RingWidth { get; init; }

    /// <summary>Metres a second by which a ring grows.</summary>
    public required float WaveSpeed { get; init; }

    /// <summary>The radius at which a ring ends.</summary>
    public required float WaveRange { get; init; }

    public required Color WaveColor { get; init; }

    /// <summary>A ring's brightness.</summary>
    public required float OverlayEmission { get; init; }

    /// <summary>The last metres of a ring, over which it fades.</summary>
    public required float EmissionRange { get; init; }

    /// <summary>Rings per scan.</summary>
    public required int WaveNumber { get; init; }

    /// <summary>Seconds between the button's lighting up and its pulse.</summary>
    public required float LocatorDelay { get; init; }

    public required SoundKey ScanSound { get; init; }

    /// <summary>The ring's sharpness, as the shader takes it.</summary>
    public float WaveWidth =>
        MathF.Min(MathF.Log((RingWidth - MinWaveWidth) / (WaveRange - MinWaveWidth)) / AttenuationScale, MaxOverlayAttenuation);
}
