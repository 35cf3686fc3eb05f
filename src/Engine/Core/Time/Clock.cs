namespace Skyline.Engine.Core.Time;

/// <summary>All clocks of the running game: scaled, unscaled and real time, the physics step, and the calendar.</summary>
public sealed class Clock(ITimeSource source)
{
    /// <summary>Frame time is clamped to this, so that a hitch never jumps the game far ahead.</summary>
    public const float MaxFrameTime = 0.1f;

    /// <summary>Times are sums of frames: what is due within this many seconds counts as due.</summary>
    public const double Tolerance = 1e-5;

    private readonly TimeSpan _started = source.Elapsed;
    private float _timeScale = 1f;
    private float _stepTime = 1f / 60f;
    private double _stepAccumulator;
    private double? _lockstepRealTime;
    private double _realTimeOffset;

    /// <summary>Speed of game time; 0 pauses it while frames continue.</summary>
    public float TimeScale
    {
        get => _timeScale;
        set => _timeScale = float.IsFinite(value) && value > 0f ? value : 0f;
    }

    /// <summary>Scaled seconds of the current frame.</summary>
    public float FrameTime { get; private set; }

    /// <summary>Seconds of the current frame, whatever the time scale.</summary>
    public float UnscaledFrameTime { get; private set; }

    /// <summary>Seconds of the current frame as they would be without slow motion; 0 while the game is paused.</summary>
    public float UnslowedFrameTime { get; private set; }

    /// <summary>Seconds of game time in one physics step.</summary>
    public float StepTime
    {
        get => _stepTime;
        set => _stepTime = value > 0f ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "A physics step takes time.");
    }

    /// <summary>Scaled seconds since the game started.</summary>
    public double GameTime { get; private set; }

    /// <summary>The sum of all <see cref="UnslowedFrameTime"/>: what slow motion must not stretch, and a pause must stop.</summary>
    public double UnslowedTime { get; private set; }

    /// <summary>Unscaled seconds since the game started, summed from frames.</summary>
    public double UnscaledTime { get; private set; }

    /// <summary>Real seconds since the game started, read from the source at this very moment; in lockstep, summed from frames.</summary>
    public double RealTime => _lockstepRealTime ?? SourceTime + _realTimeOffset;

    /// <summary>Seconds since the game started by the source alone, for measuring frames.</summary>
    public double SourceTime => (source.Elapsed - _started).TotalSeconds;

    /// <summary>Replaces the measured duration of the next frame.</summary>
    public float? NextFrameTime { get; set; }

    /// <summary>The number of the current frame, from 1.</summary>
    public long Frame { get; private set; }

    /// <summary>The number of the current or last physics step, from 1.</summary>
    public long Step { get; private set; }

    public DateTime UtcNow => source.UtcNow;

    public DateTime LocalNow => source.LocalNow;

    /// <summary>Frame time in units of 1/60 s; multiply per-frame rates by this.</summary>
    public float FrameUnits => FrameTime * 60f;

    /// <summary>From here on, all that is timed depends on the frames' durations alone, so that they can be replayed.</summary>
    public void BeginLockstep()
    {
        // On a binary fraction the sums of frames are exact, whenever they begin.
        _lockstepRealTime = Math.Ceiling(RealTime * 1024d) / 1024d;
        _stepAccumulator = 0d;
    }

    public void EndLockstep()
    {
        _realTimeOffset = RealTime - SourceTime;
        _lockstepRealTime = null;
        NextFrameTime = null;
    }

    internal void BeginFrame(float seconds)
    {
        UnscaledFrameTime = Math.Clamp(NextFrameTime ?? seconds, 0f, MaxFrameTime);
        NextFrameTime = null;
        FrameTime = UnscaledFrameTime * _timeScale;
        UnslowedFrameTime = _timeScale > 0f ? UnscaledFrameTime : 0f;
        UnslowedTime += UnslowedFrameTime;
        UnscaledTime += UnscaledFrameTime;
        _lockstepRealTime += UnscaledFrameTime;
        GameTime += FrameTime;
        _stepAccumulator += FrameTime;
        Frame++;
    }

    internal bool TryBeginStep()
    {
        if (_stepAccumulator + Tolerance < StepTime || TimeScale == 0f)
        {
            return false;
        }

        _stepAccumulator -= StepTime;
        Step++;
        return true;
    }
}
