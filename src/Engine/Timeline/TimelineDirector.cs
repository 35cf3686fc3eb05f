using Skyline.Engine.Core;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Timeline;

/// <summary>Plays a timeline once, in game time. It evaluates its tracks in order, before the animators advance.</summary>
public sealed class TimelineDirector : Component
{
    /// <summary>Raised both at the end and when it is stopped early.</summary>
    public event Action? Stopped;

    public List<Track> Tracks { get; init; } = [];

    /// <summary>Seconds on the timeline.</summary>
    public float Duration { get; set; }

    public float Speed { get; set; } = 1f;

    public float Time { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Starts from the beginning and applies the first frame at once.</summary>
    public void Play()
    {
        Time = 0f;
        IsPlaying = true;
        Tracks.ForEach(static track => track.Begin());
        Evaluate();
    }

    public void Stop()
    {
        if (IsPlaying)
        {
            IsPlaying = false;
            Tracks.ForEach(static track => track.End());
            Stopped?.Invoke();
        }
    }

    protected override void OnFrame()
    {
        if (!IsPlaying)
        {
            return;
        }

        Time = MathF.Min(Time + Runtime.Clock.FrameTime * Speed, Duration);
        try
        {
            Evaluate();
        }
        finally
        {
            // A failing track must not keep the timeline, and all that waits for it, from ending.
            if (Time >= Duration)
            {
                Stop();
            }
        }
    }

    private void Evaluate()
    {
        for (var i = 0; i < Tracks.Count && IsPlaying; i++)
        {
            Tracks[i].Evaluate(this);
        }
    }
}
