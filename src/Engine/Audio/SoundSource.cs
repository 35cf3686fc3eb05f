using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Audio;

/// <summary>Plays one clip at a time at its object's position, in unscaled time, also while the game is paused.</summary>
public sealed class SoundSource : Component
{
    private float _time;
    private float _distance;

    public SoundClip? Clip { get; set; }

    public SoundGroup? Group { get; set; }

    /// <summary>3D settings; null for a 2D sound.</summary>
    public SpatialSettings? Spatial { get; set; }

    public float Volume { get; set; } = 1f;

    public float Pitch { get; set; } = 1f;

    public bool IsLooping { get; set; }

    /// <summary>Silent, but the clip runs on.</summary>
    public bool IsMuted { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Null during the start delay and while out of range.</summary>
    internal SoundVoice? Voice { get; private set; }

    /// <summary>The highest sample still to come, as effects fade towards their end; 0 for loops, which leave their room to effects.</summary>
    internal float Peak
    {
        get
        {
            if (Voice is null or { IsLooping: true })
            {
                return 0f;
            }

            var rest = MathF.Max(1f - _time / Voice.Clip.Length, 0f);
            return Voice.Peak * rest * rest;
        }
    }

    /// <summary>Plays from the start after a delay in unscaled seconds. Does nothing without a clip or while disabled.</summary>
    public void Play(float delay = 0f)
    {
        Stop();
        if (Clip is null || !IsRunning)
        {
            return;
        }

        IsPlaying = true;
        _time = -delay;
        Runtime.Audio.Add(this);
    }

    public void Stop()
    {
        IsPlaying = false;
        StopVoice(Runtime.Audio.Device);
    }

    /// <summary>Advances playback by one frame and updates the device's voice.</summary>
    internal void Advance(float seconds, Camera listener, ISoundDevice? device)
    {
        var isBeginning = _time <= 0f;
        _time += _time < 0f ? seconds : seconds * Pitch;
        if (_time < 0f)
        {
            return;
        }

        if (!IsLooping && !isBeginning && _time >= Clip!.Length)
        {
            Voice?.HasFinished = true;
            Stop();
            return;
        }

        var offset = Object.Position - listener.Position;
        var distance = offset.Length();
        var isHeard = Spatial is null || distance < Spatial.Far;
        if (Voice is null && isHeard && (isBeginning || IsLooping))
        {
            Voice = new SoundVoice(Clip!, IsLooping);
            _distance = distance;
            UpdateVoice(offset, distance, 0f, listener);
            Runtime.Audio.Start(Voice);
        }
        else if (Voice is not null && !isHeard && IsLooping)
        {
            StopVoice(device);
        }
        else if (Voice is not null)
        {
            UpdateVoice(offset, distance, seconds, listener);
            device?.Update(Voice);
        }
    }

    /// <summary>Changes to another device. Short sounds that have begun are missed: there, all would begin anew at once.</summary>
    internal void Continue(ISoundDevice? device)
    {
        if (Voice is { IsLooping: true })
        {
            device?.Start(Voice);
        }
        else
        {
            Voice = null;
        }
    }

    protected override void OnDisabled() => Stop();

    private void UpdateVoice(Vector3 offset, float distance, float seconds, Camera listener)
    {
        var departingSpeed = seconds > 0f ? (distance - _distance) / seconds : 0f;
        _distance = distance;
        Voice!.Volume = IsMuted ? 0f : Math.Clamp(Volume * (Group?.Factor ?? 1f) * (Spatial?.VolumeAt(distance) ?? 1f), 0f, 1f);
        Voice.Pitch = Pitch * (Spatial?.PitchAt(departingSpeed) ?? 1f);
        Voice.Pan = Spatial?.PanTo(offset.Normalized(), listener.Right) ?? 0f;
    }

    private void StopVoice(ISoundDevice? device)
    {
        if (Voice is not null)
        {
            device?.Stop(Voice);
            Voice = null;
        }
    }
}
