/*
 * Checks countdown timers that report the seconds left and then their moment. A manager is created
 * for each test and drives the timers, which are never handed a reference to it. The moment
 * belongs to the timer's name, so a later timer of the same name picks it up. Tell records both
 * events in the story, and frames move the time on.
 */
using Skyline.TestSupport;
using Skyline.Utilities.Timers;
using Timer = Skyline.Utilities.Timers.Timer;

namespace Skyline.Tests.Utilities.Timers;

public sealed class TimerTests : GameTest
{
    private readonly TimerManager _manager;

    public TimerTests() => _manager = new TimerManager();

    public override void Dispose()
    {
        // Goes before the base class, while the game the manager was made in is still there.
        _manager.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_timer_tells_the_seconds_left_and_then_its_moment_while_the_game_stands_still()
    {
        Game.Clock.TimeScale = 0f;
        var timer = Tell(new Timer("Offer"));
        timer.Start(TimeSpan.FromSeconds(3));
        Assert.True(timer.IsStarted);
        // Six seconds are twice the delay, so a timer that triggered again would show up in the
        // story.
        Frames(60, 0.1f);

        Assert.Equal("3 2 1 now", Told());
        Assert.False(timer.IsStarted);
    }

    [Fact]
    public void The_moment_outlives_the_timer_and_is_set_anew_by_its_delay()
    {
        Assert.Equal(10, new Timer("Shop", 10, autoRegisterNextTrigger: true).Seconds);
        Frames(40, 0.1f);
        var timer = Tell(new Timer("Shop", 10, autoRegisterNextTrigger: true, autoStartTimer: true));
        // The first Shop timer set a moment ten seconds ahead; four seconds later a new timer of
        // that name finds six left.
        Assert.Equal(6, timer.Seconds);
        Frames(60, 0.1f);
        Assert.Equal("5 4 3 2 1 now", Told());
        // Triggering has registered the next moment by the delay of 10, so the timer would go on
        // until it is stopped.
        Assert.Equal(10, timer.Seconds);
        timer.Stop();
        Frames(20, 0.1f);
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_listener_can_start_the_timer_again_and_a_broken_one_stops_no_other()
    {
        var (again, broken) = (new Timer("Again"), new Timer("Broken"));
        again.TimerTriggerAction += () =>
        {
            Story.Add("now");
            // Starting from within the trigger must not be undone when the trigger returns. The
            // moments fall at 1, 3 and 5 s, three within the 5.5 s run.
            again.Start(TimeSpan.FromSeconds(2));
        };
        broken.TimerTriggerAction += static () => throw new InvalidOperationException();
        broken.Start(TimeSpan.FromSeconds(1));
        again.Start(TimeSpan.FromSeconds(1));
        Frames(55, 0.1f);

        Assert.Equal("now now now", Told());
        // The exception is logged once with the timer's name, and the timer started after the
        // broken one still triggers.
        Assert.Contains("The timer Broken", Assert.Single(Logged));
    }

    [Fact]
    public void A_timer_that_another_has_just_stopped_tells_nothing_more()
    {
        var (first, second) = (new Timer("First"), Tell(new Timer("Second")));
        // Both timers are due after one second, and first is started first, so its listener stops
        // second before that one has told anything.
        first.TimerTriggerAction += second.Stop;
        first.Start(TimeSpan.FromSeconds(1));
        second.Start(TimeSpan.FromSeconds(1));
        Frames(30, 0.1f);

        Assert.Equal("", Told());
    }

    [Fact]
    public void The_time_left_is_shown_without_days()
    {
        var timer = new Timer("Offer");
        timer.SetNextTriggerTime(Game.Clock.UtcNow + new TimeSpan(1, 1, 2, 3));

        // The whole day is dropped and not added to the hours, which would have given 25.
        Assert.Equal("01:02:03", timer.GetFormatedTime("{0:D2}:{1:D2}:{2:D2}"));
    }

    /// <summary>
    /// Returns the same timer, so it can wrap a constructor call.
    /// </summary>
    private Timer Tell(Timer timer)
    {
        timer.TimerUpdateAction += seconds => Story.Add($"{seconds}");
        timer.TimerTriggerAction += () => Story.Add("now");
        return timer;
    }
}
