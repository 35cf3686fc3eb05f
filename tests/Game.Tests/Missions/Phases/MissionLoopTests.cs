using Skyline.Engine.Core.Injection;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Creation;
using Skyline.Missions.Phases.Steps;
using Skyline.TestSupport;

namespace Skyline.Tests.Missions.Phases;

public sealed class MissionLoopTests : PhaseTest
{
    [Fact]
    public void Phases_play_in_order_and_only_a_won_mission_is_counted()
    {
        Play(Instant("a"), new Step("b"), new EmptyPhaseConfig());
        Assert.Equal(MissionState.InProgress, Loop.State);
        Win("b");
        Assert.Equal("+a -a +b -b metric end", Told());

        Play(new Step("a"), Instant("b"));
        Lose("a");
        Assert.Equal("+a -a +b -b end", Told());
        Assert.Equal(MissionState.CompleteWithFail, Loop.State);
    }

    [Fact]
    public void A_forced_win_is_reported_once_even_if_the_running_phase_ends_later()
    {
        Play(new Step("a"), new Step("b"));
        Frames(30);
        Loop.Complete();
        Assert.Equal([500L, 0L], Loop.StagesInfo.Select(static stage => (long)Math.Round((long)stage.Arguments["Duration"]! / 10.0) * 10));
        Loop.Complete();
        Win("a");
        Assert.Equal("+a metric end -a", Told());
    }

    [Fact]
    public void Neither_stopping_nor_clearing_ends_the_mission()
    {
        Play(new Step("a"), new Step("b"));
        Loop.CompleteWithoutPostBattleScreen();
        Win("a");
        Assert.Equal("+a -a", Told());

        Play(new DelayPhaseConfig(0.1f), new Step("b"));
        Await(Loop.Clear());
        Frames(30);
        Assert.Equal("~b", Told());
    }

    [Fact]
    public void A_config_without_a_phase_ends_the_mission_there_unwon()
    {
        Play(Instant("a"), Dummy.Of<IPhaseConfig>(), Instant("b"));
        Await(Loop.Clear());
        Assert.Equal("+a -a end ~a ~b", Told());
    }

    [Fact]
    public void Stages_are_numbered_across_nesting_up_to_the_first_unfinished_one()
    {
        Play(Instant("a"), new CompleteTaskInTimePhaseConfig(null, Instant("b"), new Step("c"), new Step("d")), new Step("e"));
        Assert.Equal(
            [
                """{"Stage":1,"Duration":0,"Complete":true,"Name":"a"}""",
                """{"Stage":2,"Duration":0,"Complete":true,"Name":"b"}""",
                """{"Stage":3,"Duration":0,"Complete":false,"Name":"c"}""",
            ],
            Loop.StagesInfo.Select(static stage => stage.ToString()));
    }

    [Fact]
    public void The_factory_builds_a_new_phase_per_request_and_reports_an_unknown_config()
    {
        using var container = Container.Start(Game);
        var factory = new PhaseFactory(container);
        factory.Initialize();
        var config = new DelayPhaseConfig(1f);
        Assert.NotSame(Assert.IsType<DelayPhase>(factory.Build(config)), factory.Build(config));
        Assert.Null(factory.Build(new Step("a")));
        Assert.Contains("Phase for Step not found", Assert.Single(Logged));
    }
}
