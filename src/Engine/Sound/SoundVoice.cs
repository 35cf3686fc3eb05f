namespace Skyline.Engine.Sound;

/// <summary>One sound as it is to be heard right now.</summary>
public sealed class SoundVoice(SoundClip clip, bool isLooping)
{
    public SoundClip Clip { get; } = clip;

    public bool IsLooping { get; } = isLooping;

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; internal set; }

    /// <summary>How fast it plays; 1 is as composed.</summary>
    public float Pitch { get; internal set; } = 1f;

    /// <summary>From -1, all left, to 1, all right.</summary>
    public float Pan { get; internal set; }

    /// <summary>It was not broken off but reached its end, which a device, always a little behind, has yet to play.</summary>
    public bool HasRunOut { get; internal set; }
}
