using System.Numerics;
using Skyline.Engine.Audio;
using Skyline.Localization;

namespace Skyline.Services.Audio;

/// <summary>A sound's clips and playback settings.</summary>
public sealed class SoundSettings
{
    public required string Key { get; init; }

    /// <summary>Drops a play request when all sources are busy instead of adding a source.</summary>
    public bool BlockDuplicates { get; init; }

    public float Volume { get; init; } = 1f;

    /// <summary>Each play picks a random pitch in this range.</summary>
    public Vector2 PitchRange { get; init; } = Vector2.One;

    public string OutputMixerGroup { get; init; } = SoundsManager.SoundsKey;

    /// <summary>Positional if true.</summary>
    public bool Is3D { get; init; }

    public float DopplerLevel { get; init; }

    public float Spread { get; init; }

    public float MinDistance { get; init; } = 1f;

    public float MaxDistance { get; init; } = 100f;

    /// <summary>Each play picks one at random.</summary>
    public IReadOnlyList<SoundClip> Clips { get; init; } = [];

    /// <summary>Localized speech; takes precedence over the clips.</summary>
    public LocalizedAudio? LocalizedClip { get; init; }
}
