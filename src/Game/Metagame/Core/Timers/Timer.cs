/*
 * Measures a period from a start time and a duration held in TimerState; all else is computed from
 * these two and the current UTC time. A default start time marks a timer that is not running.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Timers;

/// <summary>A timer that lives in the saved game; whoever changes it saves the game.</summary>
public sealed class Timer : ITimer
{
    private const string NegativeDuration = "The value can't be negative";

    private readonly TimerState _state;
    private readonly IDateTimeProvider _dateTimeProvider;

    public Timer(TimerState state, IDateTimeProvider dateTimeProvider)
    {
        AssertUtils.NotNull(state, nameof(state));
        AssertUtils.NotNull(dateTimeProvider, nameof(dateTimeProvider));
        AssertUtils.IsValidArg(state.Duration >= TimeSpan.Zero, nameof(Duration), NegativeDuration);

        _state = state;
        _dateTimeProvider = dateTimeProvider;

        // A clock that was set back must not lengthen the wait: the period starts anew.
        if (StartTime > dateTimeProvider.UtcNow)
        {
            Restart(Duration);
        }
    }

    public bool IsStarted => StartTime > default(DateTime);

    /// <summary>
    /// Without the IsStarted check a stopped timer, whose finish time lies far in the past, would
    /// count as expired.
    /// </summary>
    public bool IsExpired => IsStarted && RemainingTime <= TimeSpan.Zero;

    public DateTime StartTime => _state.StartTime;

    public TimeSpan Duration => _state.Duration;

    public DateTime FinishTime => StartTime + Duration;

    public TimeSpan RemainingTime => FinishTime - _dateTimeProvider.UtcNow;

    /// <summary>
    /// A 10 s timer with 4 s left gives 1 - 0.4 = 0.6. A zero duration gives 1 without dividing by
    /// zero.
    /// </summary>
    public float Progress => Duration > TimeSpan.Zero
        ? Math.Min(1f, (float)(1 - RemainingTime / Duration))
        : 1f;

    public void Start(TimeSpan duration) => Restart(duration);

    /// <summary>
    /// Also begins a running timer anew. A zero duration is allowed and expires at once.
    /// </summary>
    public void Restart(TimeSpan duration)
    {
        AssertUtils.IsValidArg(duration >= TimeSpan.Zero, nameof(duration), NegativeDuration);

        _state.StartTime = _dateTimeProvider.UtcNow;
        _state.Duration = duration;
    }

    public void Stop()
    {
        _state.StartTime = default;
        _state.Duration = TimeSpan.Zero;
    }

    /// <summary>Shortens the run, at most to nothing.</summary>
    public void ChangeDuration(TimeSpan value)
    {
        // The start time stays: taking 30 s from a 20 s run leaves a duration of zero, which
        // expires a started timer.
        var shortened = _state.Duration - value;
        _state.Duration = shortened > TimeSpan.Zero ? shortened : TimeSpan.Zero;
    }
}
