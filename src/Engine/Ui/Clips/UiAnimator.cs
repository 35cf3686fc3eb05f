using Skyline.Engine.Core.Time;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Clips;

/// <summary>Plays clips on an element, one at a time.</summary>
public sealed class UiAnimator : UiComponent
{
    private readonly List<UiClip> _clips = [];
    private UiClip? _clip;

    /// <summary>Raised when a non-looping clip ends.</summary>
    public event Action<UiClip>? Completed;

    /// <summary>Raised for each clip event passed.</summary>
    public event Action<string>? EventRaised;

    /// <summary>The first clip is the default.</summary>
    public IReadOnlyList<UiClip> Clips => _clips;

    /// <summary>Keeps playing while game time is paused.</summary>
    public bool IsUnscaled { get; set; } = true;

    public float Speed { get; set; } = 1f;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the clip's start.</summary>
    public float Time { get; set; }

    private UiClip? Current => _clip ??= _clips.Count > 0 ? _clips[0] : null;

    public UiAnimator With(params ReadOnlySpan<UiClip> clips)
    {
        _clips.AddRange(clips);
        return this;
    }

    public UiClip Find(string name) =>
        _clips.Find(c => c.Name == name) ?? throw new InvalidOperationException($"{this} has no clip '{name}'.");

    /// <summary>Starts a clip and applies its first frame immediately.</summary>
    public void Play(string? name = null)
    {
        _clip = name is null ? Current : Find(name);
        if (_clip is null)
        {
            throw new InvalidOperationException($"{this} has no clips.");
        }

        Time = 0f;
        Sample();
        if (!IsPlaying)
        {
            IsPlaying = true;
            Runtime.Ui.Clips.Add(this);
        }
    }

    /// <summary>Stops where it is.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Stops, and shows the first frame.</summary>
    public void StopAtStart()
    {
        Stop();
        Rewind();
        Sample();
    }

    /// <summary>Goes back to the clip's beginning; call <see cref="Sample"/> to show it.</summary>
    public void Rewind() => Time = 0f;

    /// <summary>Applies the current frame immediately.</summary>
    public void Sample() => Current?.Sample(Element, Time);

    internal void Advance(Clock clock)
    {
        if (!IsRunning)
        {
            return;
        }

        var clip = _clip!;
        var from = Time;
        Time += (IsUnscaled ? clock.UnscaledFrameTime : clock.FrameTime) * Speed;
        var isOver = !clip.Loops && Time + Clock.Tolerance >= clip.Length;
        if (isOver)
        {
            Time = clip.Length;
            IsPlaying = false;
        }

        var end = Time;
        if (clip.Loops && clip.Length > 0f)
        {
            Time %= clip.Length;
        }

        Sample();
        RaiseBetween(clip, from, end, isOver);
        if (isOver)
        {
            Completed?.Invoke(clip);
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
    }

    private void RaiseBetween(UiClip clip, float from, float end, bool isOver)
    {
        foreach (var (time, name) in clip.Events)
        {
            // When a loop wraps, the next iteration's events fire too.
            if ((time >= from && time < end) || (isOver && time >= end) || (end > clip.Length && time < end - clip.Length))
            {
                EventRaised?.Invoke(name);
            }
        }
    }
}
