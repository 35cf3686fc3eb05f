using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Timer = Skyline.Metagame.Core.Timers.Timer;

namespace Skyline.Tests.Metagame.Core;

public class TimerTests
{
    private readonly ManualTimeSource _time = new();
    private readonly TimerState _state = new();
    private readonly Timer _timer;

    public TimerTests() => _timer = new Timer(_state, new SystemTimeProvider(new Clock(_time)));

    [Fact]
    public void A_timer_runs_from_its_start_to_its_end_and_stays_there()
    {
        _timer.Start(TimeSpan.FromHours(2));
        Assert.Equal((0f, false), (_timer.Progress, _timer.IsExpired));

        _time.Advance(TimeSpan.FromMinutes(30));
        Assert.Equal((0.25f, TimeSpan.FromMinutes(90)), (_timer.Progress, _timer.RemainingTime));

        _time.Advance(TimeSpan.FromHours(3));
        Assert.Equal((1f, true), (_timer.Progress, _timer.IsExpired));
        Assert.True(_timer.RemainingTime < TimeSpan.Zero);
    }

    [Fact]
    public void A_timer_that_was_never_started_or_was_stopped_has_not_expired()
    {
        _state.Duration = TimeSpan.FromSeconds(1);
        Assert.Equal((false, false), (_timer.IsStarted, _timer.IsExpired));

        _timer.Start(TimeSpan.Zero);
        Assert.True(_timer.IsExpired);

        _timer.Stop();
        Assert.Equal((false, false), (_timer.IsStarted, _timer.IsExpired));
    }

    [Fact]
    public void After_the_clock_was_set_back_the_period_starts_anew()
    {
        _timer.Start(TimeSpan.FromHours(2));
        _state.StartTime += TimeSpan.FromDays(3);

        var timer = new Timer(_state, new SystemTimeProvider(new Clock(_time)));

        Assert.Equal(TimeSpan.FromHours(2), timer.RemainingTime);
    }

    [Fact]
    public void Shortening_by_more_than_the_run_ends_it()
    {
        _timer.Start(TimeSpan.FromHours(1));

        _timer.ChangeDuration(TimeSpan.FromHours(2));

        Assert.Equal((TimeSpan.Zero, true), (_timer.Duration, _timer.IsExpired));
    }

    [Fact]
    public void A_negative_duration_changes_nothing()
    {
        _timer.Start(TimeSpan.FromHours(1));

        var error = Assert.ThrowsAny<ArgumentException>(() => _timer.Restart(TimeSpan.FromHours(-1)));

        Assert.Equal(("The value can't be negative", "duration"), (error.Message, error.ParamName));
        Assert.Equal(TimeSpan.FromHours(1), _timer.Duration);
    }
}
