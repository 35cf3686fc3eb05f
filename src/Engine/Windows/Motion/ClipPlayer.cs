using Skyline.Engine.Time;
using Skyline.Engine.Windows.Elements;

namespace Skyline.Engine.Windows.Motion;

/// <summary>Plays clips on an element, one at a time.</summary>
public sealed class ClipPlayer : ElementPart
{
    private readonly List<ElementClip> _clips = [];
    private ElementClip? _clip;

    /// <summary>Told when a clip that doesn't loop has reached its end.</summary>
    public event Action<ElementClip>? Completed;

    /// <summary>Told of each event of the clip that was passed.</summary>
    public event Action<string>? Raised;

    /// <summary>The first clip is the one that plays where none is named.</summary>
    public IReadOnlyList<ElementClip> Clips => _clips;

    /// <summary>Goes on while game time stands still.</summary>
    public bool IsUnscaled { get; set; } = true;

    public float Speed { get; set; } = 1f;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the clip's start.</summary>
    public float Time { get; set; }

    /// <summary>The place in the clip, 0..1.</summary>
    public float NormalizedTime
    {
        get => _clip is { Length: > 0f } clip ? Time / clip.Length : 0f;
        set => Time = value * (Current?.Length ?? 0f);
    }

    private ElementClip? Current => _clip ??= _clips.Count > 0 ? _clips[0] : null;

    public ClipPlayer With(params ReadOnlySpan<ElementClip> clips)
    {
        _clips.AddRange(clips);
        return this;
    }

    public ElementClip Find(string name) =>
        _clips.Find(c => c.Name == name) ?? throw new InvalidOperationException($"{this} has no clip '{name}'.");

    /// <summary>Starts a clip from its beginning and shows its first moment at once.</summary>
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
            Runtime.Windows.Clips.Add(this);
        }
    }

    /// <summary>Stops where it is.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Goes back to the clip's beginning; call <see cref="Sample"/> to show it.</summary>
    public void Rewind() => Time = 0f;

    /// <summary>Shows the clip's current moment at once.</summary>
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

    private void RaiseBetween(ElementClip clip, float from, float end, bool isOver)
    {
        foreach (var (time, name) in clip.Events)
        {
            // Where a loop begins anew, the events of its next round follow.
            if ((time >= from && time < end) || (isOver && time >= end) || (end > clip.Length && time < end - clip.Length))
            {
                Raised?.Invoke(name);
            }
        }
    }
}
