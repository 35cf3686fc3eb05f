using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Coroutines;

/// <summary>
/// What a coroutine yields to suspend itself. Yielding null waits for the next frame; yielding a routine, a started <see cref="Coroutine"/>
/// or a task waits for it to finish.
/// </summary>
public sealed class Wait
{
    /// <summary>Waits are immutable, so caching them keeps loops from allocating.</summary>
    private static readonly Wait?[] Cache = new Wait?[251];

    private readonly FramePhase _phase;
    private readonly double _seconds;
    private readonly Timer _timer;

    private Wait(FramePhase moment, double seconds = 0, Timer timer = Timer.Game, Func<bool>? condition = null)
    {
        _phase = moment;
        _seconds = seconds;
        _timer = timer;
        Condition = condition;
    }

    private enum Timer
    {
        Game,
        Unslowed,
        Real,
    }

    public static Wait NextFrame { get; } = new(FramePhase.FrameWaits);

    /// <summary>Until the next physics step.</summary>
    public static Wait Step { get; } = new(FramePhase.StepWaits);

    /// <summary>Until the frame has been rendered.</summary>
    public static Wait EndOfFrame { get; } = new(FramePhase.EndOfFrame);

    /// <summary>An extra condition; it may throw, and the caller must handle that.</summary>
    internal Func<bool>? Condition { get; }

    /// <summary>Game seconds; 0 still waits for the next frame. The same wait can be yielded again and again.</summary>
    public static Wait Seconds(double seconds) => Timed(seconds, Timer.Game);

    /// <summary>Seconds that slow motion doesn't stretch, and that don't pass while the game is paused.</summary>
    public static Wait UnslowedSeconds(double seconds) => Timed(seconds, Timer.Unslowed);

    /// <summary>Unscaled seconds, which pass while the game is paused.</summary>
    public static Wait RealSeconds(double seconds) => Timed(seconds, Timer.Real);

    /// <summary>Until a condition holds, asked once a frame from the next frame on.</summary>
    public static Wait Until(Func<bool> condition) => new(FramePhase.FrameWaits, condition: condition);

    internal PendingWait Begin(Clock clock, FramePhase now)
    {
        // The end of the current frame is still ahead during its earlier phases.
        var isToday = _phase == FramePhase.EndOfFrame && now < FramePhase.EndOfFrame;
        return new PendingWait(this, Count(clock) - (isToday ? 1 : 0), _seconds > 0 ? Time(clock) + _seconds : 0);
    }

    internal bool IsDue(in PendingWait pending, Clock clock, FramePhase moment) =>
        moment == _phase && Count(clock) > pending.Since && (pending.Due == 0 || Time(clock) + Clock.Tolerance >= pending.Due);

    private static Wait Timed(double seconds, Timer timer)
    {
        ref var known = ref Cache[(uint)(seconds.GetHashCode() + (int)timer) % Cache.Length];
        return known is { } wait && wait._seconds == seconds && wait._timer == timer
            ? wait
            : known = new Wait(FramePhase.FrameWaits, seconds, timer);
    }

    private long Count(Clock clock) => _phase == FramePhase.StepWaits ? clock.Step : clock.Frame;

    private double Time(Clock clock) => _timer switch
    {
        Timer.Unslowed => clock.UnslowedTime,
        Timer.Real => clock.RealTime,
        _ => clock.GameTime,
    };
}

/// <summary>A wait that has begun: the frame or step it began in, and the time at which it ends.</summary>
internal readonly record struct PendingWait(Wait Wait, long Since, double Due)
{
    /// <summary>Due at the next opportunity.</summary>
    public static PendingWait Elapsed { get; } = new(Wait.NextFrame, -1, 0);

    /// <summary>Never due; resumed explicitly.</summary>
    public static PendingWait Never { get; } = new(Wait.NextFrame, long.MaxValue, 0);

    public bool IsDue(Clock clock, FramePhase moment) => Wait.IsDue(in this, clock, moment);
}
