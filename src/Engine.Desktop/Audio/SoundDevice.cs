using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Skyline.Engine.Audio;

namespace Skyline.Engine.Desktop.Audio;

/// <summary>Audio output through Raylib.</summary>
internal sealed unsafe class SoundDevice : ISoundDevice, IDisposable
{
    // Large enough that a slow frame never underruns a loop.
    private const int StreamBufferSize = 16384;

    // Static, because Raylib's mix callback takes no user data.
    private static readonly Limiter Limiter = new();

    private readonly Dictionary<SoundClip, Raylib_cs.Sound> _loaded = [];
    private readonly Dictionary<SoundVoice, Raylib_cs.Sound> _sounds = [];
    private readonly Dictionary<SoundVoice, (Music Music, byte[] Data)> _loops = [];
    private readonly List<Raylib_cs.Sound> _ringingOut = [];

    public SoundDevice()
    {
        AlsaErrorSilencer.Install();
        Raylib.InitAudioDevice();
        Raylib.SetAudioStreamBufferSizeDefault(StreamBufferSize);
        if (IsReady)
        {
            Raylib.AttachAudioMixedProcessor(&Limit);
        }
    }

    /// <summary>False without an audio device; the game then runs silently.</summary>
    public static bool IsReady => Raylib.IsAudioDeviceReady();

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
            Raylib.SetMusicVolume(loop.Music, voice.Volume);
            Raylib.SetMusicPitch(loop.Music, voice.Pitch);
            Raylib.SetMusicPan(loop.Music, pan);
            Raylib.UpdateMusicStream(loop.Music);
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
            Raylib.UnloadMusicStream(loop.Music);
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

        if (IsReady)
        {
            Raylib.DetachAudioMixedProcessor(&Limit);
            Raylib.CloseAudioDevice();
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Limit(void* samples, uint pairs) => Limiter.Apply(new Span<float>(samples, (int)pairs * 2));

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
        // Pinned, because the stream reads these bytes while it plays.
        var wave = voice.Clip.ToWav();
        var data = GC.AllocateUninitializedArray<byte>(wave.Length, pinned: true);
        wave.CopyTo(data, 0);
        fixed (byte* start = data)
        fixed (byte* type = ".wav\0"u8)
        {
            var music = Raylib.LoadMusicStreamFromMemory((sbyte*)type, start, data.Length);
            music.Looping = true;
            _loops[voice] = (music, data);
            Raylib.PlayMusicStream(music);
        }

        Update(voice);
    }

    private Raylib_cs.Sound Load(SoundClip clip)
    {
        if (!_loaded.TryGetValue(clip, out var sound))
        {
            var wave = Raylib.LoadWaveFromMemory(".wav", clip.ToWav());
            sound = _loaded[clip] = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
        }

        return sound;
    }
}
