using Skyline.Engine.Core;

namespace Skyline.Engine.Audio;

/// <summary>Updates all playing sources, with the output camera as the listener.</summary>
public sealed class SoundSystem
{
    /// <summary>More instances of one clip only get louder, so the oldest is stopped.</summary>
    public const int MaxSourcesPerClip = 8;

    private readonly Dictionary<string, SoundGroup> _groups = [];
    private readonly List<SoundSource> _playing = [];
    private readonly Runtime _runtime;
    private ISoundDevice? _device;

    internal SoundSystem(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.AfterCameras, Advance);
    }

    /// <summary>The audio backend; when null, playback continues silently.</summary>
    public ISoundDevice? Device
    {
        get => _device;
        set
        {
            _device = value;
            foreach (var source in _playing)
            {
                if (source.Voice is { } voice)
                {
                    value?.Start(voice);
                }
            }
        }
    }

    /// <summary>Gets or creates a mixer group.</summary>
    public SoundGroup Group(string name)
    {
        if (!_groups.TryGetValue(name, out var group))
        {
            _groups[name] = group = new SoundGroup(name);
        }

        return group;
    }

    internal void Add(SoundSource source)
    {
        _playing.Remove(source);
        var equals = 0;
        SoundSource? oldest = null;
        foreach (var other in _playing)
        {
            if (other.IsPlaying && other.Clip == source.Clip)
            {
                oldest ??= other;
                equals++;
            }
        }

        if (equals >= MaxSourcesPerClip)
        {
            oldest!.Stop();
        }

        _playing.Add(source);
    }

    private void Advance()
    {
        var seconds = _runtime.Clock.UnscaledFrameTime;
        for (var i = 0; i < _playing.Count; i++)
        {
            if (_playing[i].IsPlaying)
            {
                _playing[i].Advance(seconds, _runtime.Cameras.Output, _device);
            }
        }

        _playing.RemoveAll(static source => !source.IsPlaying);
    }
}
