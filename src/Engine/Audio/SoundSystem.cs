using Skyline.Engine.Core;

namespace Skyline.Engine.Audio;

/// <summary>Updates all playing sources, with the output camera as the listener.</summary>
public sealed class SoundSystem
{
    /// <summary>More instances of one clip only get louder, so the oldest is stopped.</summary>
    public const int MaxSourcesPerClip = 8;

    /// <summary>The highest sum of peaks for sounds that don't loop. Above 1, as not all of their crests meet.</summary>
    private const float MaxPeaks = 1.25f;

    /// <summary>The least of it that is left to new sounds, so that an enemy's growl is heard among explosions.</summary>
    private const float MinRoom = 0.3f;

    private readonly Dictionary<string, SoundGroup> _groups = [];
    private readonly List<SoundSource> _playing = [];
    private readonly List<SoundVoice> _starting = [];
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
                source.Continue(value);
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

    /// <summary>A loop starts at once, other voices when it is known what starts with them.</summary>
    internal void Start(SoundVoice voice)
    {
        if (voice.IsLooping)
        {
            _device?.Start(voice);
        }
        else
        {
            _starting.Add(voice);
        }
    }

    private void Advance()
    {
        _starting.Clear();
        var seconds = _runtime.Clock.UnscaledFrameTime;
        var room = MaxPeaks;
        for (var i = 0; i < _playing.Count; i++)
        {
            if (_playing[i].IsPlaying)
            {
                room -= _playing[i].Peak;
                _playing[i].Advance(seconds, _runtime.Cameras.Output, _device);
            }
        }

        _playing.RemoveAll(static source => !source.IsPlaying);
        StartVoices(MathF.Max(room, MinRoom));
    }

    /// <summary>
    /// Turns down all but the loudest of the sounds that start together: the crests of equal sounds meet, and ten enemies hit at once would
    /// clip. An equal share for each would make ten hits quieter than one.
    /// </summary>
    private void StartVoices(float room)
    {
        if (_starting.Count == 0)
        {
            return;
        }

        var loudest = _starting[0];
        var peaks = 0f;
        foreach (var voice in _starting)
        {
            peaks += voice.Peak;
            loudest = voice.Peak > loudest.Peak ? voice : loudest;
        }

        var others = peaks - loudest.Peak;
        loudest.Share = Fit(loudest.Peak, room);
        var share = Fit(others, MathF.Max(room - loudest.Peak, MinRoom));
        foreach (var voice in _starting)
        {
            if (voice != loudest)
            {
                voice.Share = share;
            }

            _device?.Start(voice);
        }
    }

    /// <summary>The part of a peak that there is room for.</summary>
    private static float Fit(float peak, float room) => peak > 0f ? Math.Clamp(room / peak, 0f, 1f) : 1f;
}
