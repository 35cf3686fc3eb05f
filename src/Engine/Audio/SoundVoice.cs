namespace Skyline.Engine.Audio;

/// <summary>The current playback parameters of one audible sound.</summary>
public sealed class SoundVoice(SoundClip clip, bool isLooping)
{
    public SoundClip Clip { get; } = clip;

    public bool IsLooping { get; } = isLooping;

    /// <summary>From 0 to 1.</summary>
    public float Volume { get => field * Share; internal set; }

    /// <summary>The part of its volume that other sounds leave to it.</summary>
    internal float Share { get; set; } = 1f;

    internal float Peak => Volume * Clip.Peak;

    /// <summary>Playback speed; 1 is normal.</summary>
    public float Pitch { get; internal set; } = 1f;

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; internal set; }

    /// <summary>True if the clip reached its end rather than being stopped; the device lags behind and should let it ring out.</summary>
    public bool HasFinished { get; internal set; }
}
