using Skyline.Engine.Running;
using Skyline.Engine.Time;

namespace Skyline.Engine.Sequences;

/// <summary>
/// What a sequence yields to pause itself. Yielding null waits for the next frame; yielding another routine,
/// a started <see cref="Sequence"/> or a task waits for its end.
/// </summary>
public sealed class Wait
{
    private readonly double _seconds;
    private readonly bool _isReal;
    private readonly Func<bool>? _condition;

    private Wait(FramePhase moment, double seconds = 0, bool isReal = false, Func<bool>? condition = null)
    {
        Moment = moment;
        _seconds = seconds;
        _isReal = isReal;
        _condition = condition;
    }

    public static Wait NextFrame { get; } = new(FramePhase.FrameWaits);

    /// <summary>Until the next physics step.</summary>
    public static Wait Step { get; } = new(FramePhase.StepWaits);

    /// <summary>Until the frame was drawn.</summary>
    public static Wait EndOfFrame { get; } = new(FramePhase.EndOfFrame);

    /// <summary>The moment of a frame at which the wait can end.</summary>
    internal FramePhase Moment { get; }

    /// <summary>Game seconds; 0 still waits for the next frame. The same wait can be yielded again and again.</summary>
    public static Wait Seconds(double seconds) => new(FramePhase.FrameWaits, seconds);

    /// <summary>Seconds that go on while game time stands still.</summary>
    public static Wait RealSeconds(double seconds) => new(FramePhase.FrameWaits, seconds, isReal: true);

    /// <summary>Until a condition holds, asked once a frame from the next frame on.</summary>
    public static Wait Until(Func<bool> condition) => new(FramePhase.FrameWaits, condition: condition);

    internal PendingWait Begin(Clock clock, FramePhase now) =>
        new(this, Count(clock) - (now < Moment && Moment == FramePhase.EndOfFrame ? 1 : 0), Time(clock) + _seconds);

    internal bool IsOver(in PendingWait pending, Clock clock) =>
        Count(clock) > pending.Since && Time(clock) + Clock.Tolerance >= pending.Due && (_condition is null || _condition());

    private long Count(Clock clock) => Moment == FramePhase.StepWaits ? clock.Step : clock.Frame;

    private double Time(Clock clock) => _isReal ? clock.UnscaledTime : clock.GameTime;
}

/// <summary>A wait that has begun: the frame or step it began in, and the time at which it ends.</summary>
internal readonly record struct PendingWait(Wait Wait, long Since, double Due)
{
    public bool IsOver(Clock clock, FramePhase moment) => Wait.Moment == moment && Wait.IsOver(in this, clock);
}
