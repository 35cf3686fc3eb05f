using System.Numerics;
using Skyline.Engine.Sound;
using Skyline.Localization;

namespace Skyline.Services.Audio;

/// <summary>One sound of the game: its takes and how they are played.</summary>
public sealed class SoundSettings
{
    public required string Key { get; init; }

    /// <summary>While it sounds from every source it has, one more play is dropped instead of being added.</summary>
    public bool BlockDuplicates { get; init; }

    public float Volume { get; init; } = 1f;

    /// <summary>The lowest and the highest pitch; each play draws one between them.</summary>
    public Vector2 PitchRange { get; init; } = Vector2.One;

    /// <summary>The group of sources that it is made louder and softer with.</summary>
    public string OutputMixerGroup { get; init; } = SoundsManager.SoundsKey;

    /// <summary>Heard from where it is played; else the same everywhere.</summary>
    public bool Is3D { get; init; }

    public float DopplerLevel { get; init; }

    public float Spread { get; init; }

    public float MinDistance { get; init; } = 1f;

    public float MaxDistance { get; init; } = 100f;

    /// <summary>The takes that each play draws from.</summary>
    public IReadOnlyList<SoundClip> Clips { get; init; } = [];

    /// <summary>Spoken words, which go before the takes.</summary>
    public LocalizedAudio? LocalizedClip { get; init; }
}
