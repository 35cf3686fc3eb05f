using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;

namespace Skyline.Tests.Missions.Phases;

public sealed class CompositePhaseTests : PhaseTest
{
    [Fact]
    public void A_sequence_plays_on_after_a_failure_and_weighs_its_childrens_progress()
    {
        var sequence = Build(new SequenceOfPhasesPhaseConfig(Instant("a"), new DelayPhaseConfig(0f), new Step("b"), new Step("c")))!;
        Play([sequence]);
        Frames(1);
        Lose("b");
        Assert.Equal(2f / 3f, sequence.Progress.Value);
        Win("c");
        Assert.Equal("+a -a +b -b +c -c end", Told());
    }

    [Fact]
    public void A_parallel_phase_waits_for_every_child_however_often_one_reports()
    {
        Play(new ParallelPhasesPhaseConfig(new Step("a"), new Step("b")));
        Win("a");
        Win("a");
        Assert.Equal("+a +b", Told());
        Win("b");
        Assert.Equal("-a -b metric end", Told());
    }

    [Fact]
    public void Composites_without_children_end_at_once()
    {
        Play(
            new SequenceOfPhasesPhaseConfig(), new ParallelPhasesPhaseConfig(), new NonLoosePhasesQueuePhaseConfig(),
            new CompleteTaskInTimePhaseConfig(5f));
        Assert.Equal("timer-on 0/0 timer-off metric end", Told());
        Play(new CompleteAnyPhaseConfig());
        Assert.Equal("end", Told());
    }

    [Fact]
    public void The_first_child_to_complete_stops_the_others_and_keeps_later_ones_from_starting()
    {
        Play(new CompleteAnyPhaseConfig(new Step("a"), Instant("b"), new Step("c")));
        Assert.Equal("+a +b -a -b metric end", Told());

        Play(new CompleteAnyPhaseConfig(new NonLoosePhasesQueuePhaseConfig(new Step("a"), new Step("b")), new Step("c")));
        Frames(3);
        Lose("c");
        Win("a");
        Assert.Equal("+a +c -a -c end", Told());
    }

    [Fact]
    public void A_queue_starts_over_after_a_failure()
    {
        Play(new NonLoosePhasesQueuePhaseConfig(Instant("a"), new Step("b"), Instant("c")));
        Lose("b");
        Assert.Equal("+a -a +b -b ~b ~a +a -a +b analytics-Start", Told());
        Win("b");
        Assert.Equal("-b +c -c metric end", Told());
    }

    [Fact]
    public void Tasks_done_in_time_are_counted_on_the_HUD()
    {
        Play(new CompleteTaskInTimePhaseConfig(1f, new Step("a"), new Step("b")));
        Win("a");
        Win("b");
        Frames(120);
        Assert.Equal("timer-on +a 0/2 -a +b 1/2 -b 2/2 timer-off metric end progress-off", Told());
    }

    [Fact]
    public void When_time_runs_out_the_remaining_tasks_are_skipped_and_the_phase_fails()
    {
        Play(new CompleteTaskInTimePhaseConfig(1f, new Step("a"), new Step("b"), new Step("c")) { DisableProgressView = true });
        Win("a");
        Frames(121);
        Assert.Equal("timer-on +a -a +b -b +c -c timer-off end progress-off", Told());
        Assert.Equal(MissionState.CompleteWithFail, Loop.State);
    }

    [Fact]
    public void Clearing_timed_tasks_removes_their_HUD_and_wins_nothing()
    {
        Play(new CompleteTaskInTimePhaseConfig(1f, new Step("a")), new Step("b"));
        Await(Loop.Clear());
        Frames(180);
        Assert.Equal("timer-on +a 0/1 -a timer-off progress-off ~a ~b", Told());
    }

    [Fact]
    public void A_composite_that_is_prepared_twice_clears_its_first_children()
    {
        Play(new SequenceOfPhasesPhaseConfig(new CompleteAnyPhaseConfig(new Step("a"))));
        Frames(2);
        Assert.Equal("~a +a", Told());
    }
}
