using Raylib_cs;
using Skyline.Engine.Audio;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Desktop.Audio;

/// <summary>Audio output through Raylib. The audio thread runs no managed code: a garbage collection would stop it.</summary>
internal sealed unsafe class SoundDevice : ISoundDevice, IDisposable
{
    // Large enough that a slow frame never underruns a loop.
    private const int StreamBufferSize = 65536;

    /// <summary>Leaves room for sounds whose crests meet by chance.</summary>
    private const float MasterVolume = 0.85f;

    /// <summary>In bits.</summary>
    private const int SampleSize = 16;

    /// <summary>Seconds after which a game without a device looks for one again.</summary>
    private const double SearchInterval = 5d;

    // The calls that open and close the device never return if the sound server has died or hangs.
    private static readonly TimeSpan LongestOpening = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan LongestClosing = TimeSpan.FromSeconds(1);

    private readonly Dictionary<SoundClip, Raylib_cs.Sound> _loaded = [];
    private readonly Dictionary<SoundVoice, Raylib_cs.Sound> _sounds = [];
    private readonly Dictionary<SoundVoice, Loop> _loops = [];
    private readonly List<Raylib_cs.Sound> _ringingOut = [];
    private readonly short[] _piece = new short[StreamBufferSize * 2];
    private readonly Clock _clock;
    private Task _opening;
    private double _nextSearch;

    private sealed record Loop(AudioStream Stream)
    {
        /// <summary>The sample that is read next.</summary>
        public int Position { get; set; }
    }

    public SoundDevice(Clock clock)
    {
        _clock = clock;
        AlsaErrorSilencer.Install();
        _opening = Task.Run(Open);
        if (!_opening.Wait(LongestOpening))
        {
            Log.Warning("The sound system doesn't answer, so the game is silent.");
        }

        _nextSearch = clock.SourceTime + SearchInterval;
    }

    /// <summary>True on a thread that looks for a device once more. What it misses has been logged the first time.</summary>
    [field: ThreadStatic]
    public static bool IsSearchingAgain { get; private set; }

    /// <summary>False while there is no audio device: the game then runs silently, and each few seconds this looks for one.</summary>
    public bool TryOpen()
    {
        if (!_opening.IsCompleted)
        {
            return false;
        }

        if (Raylib.IsAudioDeviceReady())
        {
            return true;
        }

        if (_clock.SourceTime >= _nextSearch)
        {
            _nextSearch = _clock.SourceTime + SearchInterval;
            _opening = Task.Run(OpenLate);
        }

        return false;
    }

    public void Start(SoundVoice voice)
    {
        if (voice.IsLooping)
        {
            StartLoop(voice);
        }
        else
        {
            var sound = _sounds[voice] = Raylib.LoadSoundAlias(Load(voice.Clip));
            Update(voice);
            Raylib.PlaySound(sound);
        }
    }

    public void Update(SoundVoice voice)
    {
        // Raylib pans from 1 (left) to 0 (right).
        var pan = 0.5f - voice.Pan / 2f;
        if (_loops.TryGetValue(voice, out var loop))
        {
            Raylib.SetAudioStreamVolume(loop.Stream, voice.Volume);
            Raylib.SetAudioStreamPitch(loop.Stream, voice.Pitch);
            Raylib.SetAudioStreamPan(loop.Stream, pan);
            Feed(loop, voice.Clip);
            return;
        }

        var sound = _sounds[voice];
        Raylib.SetSoundVolume(sound, voice.Volume);
        Raylib.SetSoundPitch(sound, voice.Pitch);
        Raylib.SetSoundPan(sound, pan);
    }

    public void Stop(SoundVoice voice)
    {
        if (_loops.Remove(voice, out var loop))
        {
            Raylib.UnloadAudioStream(loop.Stream);
        }
        else if (_sounds.Remove(voice, out var sound))
        {
            if (!voice.HasFinished)
            {
                Raylib.StopSound(sound);
            }

            _ringingOut.Add(sound);
            _ringingOut.RemoveAll(UnloadIfSilent);
        }
    }

    public void Dispose()
    {
        foreach (var voice in _sounds.Keys.Concat(_loops.Keys).ToArray())
        {
            Stop(voice);
        }

        _ringingOut.ForEach(Raylib.UnloadSoundAlias);
        foreach (var sound in _loaded.Values)
        {
            Raylib.UnloadSound(sound);
        }

        _opening.ContinueWith(static _ => Close(), TaskScheduler.Default).Wait(LongestClosing);
    }

    private static void Open()
    {
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady())
        {
            Raylib.SetAudioStreamBufferSizeDefault(StreamBufferSize);
            Raylib.SetMasterVolume(MasterVolume);
        }
    }

    private static void OpenLate()
    {
        if (OperatingSystem.IsLinux() && !LinuxAudio.IsThere())
        {
            return;
        }

        IsSearchingAgain = true;
        Open();
        IsSearchingAgain = false;
    }

    private static void Close()
    {
        if (Raylib.IsAudioDeviceReady())
        {
            Raylib.CloseAudioDevice();
        }
    }

    private static bool UnloadIfSilent(Raylib_cs.Sound sound)
    {
        if (Raylib.IsSoundPlaying(sound))
        {
            return false;
        }

        Raylib.UnloadSoundAlias(sound);
        return true;
    }

    private void StartLoop(SoundVoice voice)
    {
        var stream = Raylib.LoadAudioStream(SoundClip.SampleRate, SampleSize, (uint)voice.Clip.Channels);
        _loops[voice] = new Loop(stream);
        Update(voice);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Fills those of the stream's two buffers that were played.</summary>
    private void Feed(Loop loop, SoundClip clip)
    {
        while (Raylib.IsAudioStreamProcessed(loop.Stream))
        {
            loop.Position = clip.Read(loop.Position, _piece.AsSpan(0, StreamBufferSize * clip.Channels));
            fixed (short* data = _piece)
            {
                Raylib.UpdateAudioStream(loop.Stream, data, StreamBufferSize);
            }
        }
    }

    private Raylib_cs.Sound Load(SoundClip clip)
    {
        if (!_loaded.TryGetValue(clip, out var sound))
        {
            var samples = clip.ToArray();
            fixed (short* data = samples)
            {
                sound = _loaded[clip] = Raylib.LoadSoundFromWave(new Wave
                {
                    SampleCount = (uint)(samples.Length / clip.Channels),
                    SampleRate = SoundClip.SampleRate,
                    SampleSize = SampleSize,
                    Channels = (uint)clip.Channels,
                    Data = data,
                });
            }
        }

        return sound;
    }
}
