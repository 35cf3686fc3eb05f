using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Sound;

/// <summary>Plays one clip at a time from where its object stands, in real time, also while the game stands still.</summary>
public sealed class SoundSource : Component
{
    private float _place;
    private float _distance;

    public SoundClip? Clip { get; set; }

    public SoundGroup? Group { get; set; }

    /// <summary>How it sounds from afar; none is heard the same everywhere.</summary>
    public SoundSpace? Space { get; set; }

    public float Volume { get; set; } = 1f;

    public float Pitch { get; set; } = 1f;

    public bool IsLooping { get; set; }

    /// <summary>Silent, but the clip runs on.</summary>
    public bool IsMuted { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>What is heard of it now; none before its delay is over or out of earshot.</summary>
    internal SoundVoice? Voice { get; private set; }

    /// <summary>Plays the clip from its start, after some real seconds. Without a clip, or switched off, it stays silent.</summary>
    public void Play(float delay = 0f)
    {
        Stop();
        if (Clip is null || !IsRunning)
        {
            return;
        }

        IsPlaying = true;
        _place = -delay;
        Runtime.Sound.Add(this);
    }

    public void Stop()
    {
        IsPlaying = false;
        Silence(Runtime.Sound.Device);
    }

    /// <summary>Runs the clip on by a frame and lets the device know what is heard of it.</summary>
    internal void Advance(float seconds, Camera listener, ISoundDevice? device)
    {
        var isBeginning = _place <= 0f;
        _place += _place < 0f ? seconds : seconds * Pitch;
        if (_place < 0f)
        {
            return;
        }

        if (!IsLooping && !isBeginning && _place >= Clip!.Length)
        {
            Voice?.HasRunOut = true;
            Stop();
            return;
        }

        var way = Object.Position - listener.Position;
        var distance = way.Length();
        var isHeard = Space is null || distance < Space.Far;
        if (Voice is null && isHeard && (isBeginning || IsLooping))
        {
            Voice = new SoundVoice(Clip!, IsLooping);
            _distance = distance;
            Tune(way, distance, 0f, listener);
            device?.Start(Voice);
        }
        else if (Voice is not null && !isHeard && IsLooping)
        {
            Silence(device);
        }
        else if (Voice is not null)
        {
            Tune(way, distance, seconds, listener);
            device?.Update(Voice);
        }
    }

    protected override void OnDisabled() => Stop();

    private void Tune(Vector3 way, float distance, float seconds, Camera listener)
    {
        var departingSpeed = seconds > 0f ? (distance - _distance) / seconds : 0f;
        _distance = distance;
        Voice!.Volume = IsMuted ? 0f : Math.Clamp(Volume * (Group?.Factor ?? 1f) * (Space?.VolumeAt(distance) ?? 1f), 0f, 1f);
        Voice.Pitch = Pitch * (Space?.PitchAt(departingSpeed) ?? 1f);
        Voice.Pan = Space?.PanTo(way.Normalized(), listener.Right) ?? 0f;
    }

    private void Silence(ISoundDevice? device)
    {
        if (Voice is not null)
        {
            device?.Stop(Voice);
            Voice = null;
        }
    }
}
