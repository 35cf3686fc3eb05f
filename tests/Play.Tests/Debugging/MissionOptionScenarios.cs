using System.Numerics;
using Skyline.Content.Missions.Campaign;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Missions;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Debugging.PanelDriver;

namespace Skyline.Play.Tests.Debugging;

/// <summary>The panel's mission options, and the events that they cause.</summary>
public sealed class MissionOptionScenarios : IDisposable
{
    private const string Campaign = "Campaign Mission";
    private const string Side = "Side Mission";

    private readonly LogLines _log = [];
    private readonly GameDriver _game = new() { PlaysCampaign = true, PlaysOpening = true, Debug = new DebugSession(snapshots: null) };

    private bool HasCutscene => _game.Service<ICutsceneManager>().CutsceneObject is { IsActive: true };

    public void Dispose() => _log.Dispose();

    [Theory]
    [InlineData("Complete Current Level")]
    [InlineData("Set Level")]
    public void A_cutscene_gives_way(string button)
    {
        SceneObject cutscene = null!;
        _game.Load("cutscene")
            .Until("it plays", () => HasCutscene)
            .Wait(1)
            .Do(button, () =>
            {
                cutscene = _game.Service<ICutsceneManager>().CutsceneObject!;
                Enter(Campaign, "SetLevel", 3);
                Click(Campaign, button);
            })
            .Until("it is gone", () => !cutscene.Exists(), within: 1)
            .Expect("the campaign has moved on", () => (int)Read(Campaign, "CurrentLevel")! > 1)
            .Wait(3)
            .Run();
    }

    [Fact]
    public void A_talk_is_heard_out_before_the_mission_is_completed()
    {
        var run = new MissionRun();
        const string boss = "OtherBusiness";
        run.Start(boss)
            .Until("the boss talks", () => run.PlayUntil(IsTalking()), within: 120)
            .Do("win", () => run.Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
            .Until("the next mission runs", () => run.PlayUntil(run.Name != boss && run.Game.HasControl && !IsTalking()), within: 60)
            .Run();

        static bool IsTalking() => Runtime.Current.Scenes.Find<ConversationScreenView>() is { IsRunning: true };
    }

    [Fact]
    public void An_encounter_can_be_called_up_and_won() => Reach("Merger")
        .Do("go to an encounter's point", () => _game.Teleport(
            _game.Service<ISpawnPointsProvider>().Get(new($"{Read("Encounters", "Encounter Mission Point Name")}")).Position,
            Maths.Forward))
        .Do("spawn it", () => Click("Encounters", "Try spawn"))
        .Until("it is accepted", () => Reported("EncounterAccepted"))
        .Do("win it", () => Click("Encounters", "Complete"))
        .Until("it is won", () => Reported("EncounterCompleted"))
        .Run();

    [Fact]
    public void A_side_mission_can_be_called_up_and_won() => Reach("Merger")
        .Do("pick a side mission", () => Click(Side, "Set SideMission"))
        .Until("its start is reported", () => Reported("LevelStarted", "BusinessmanSide"))
        .Wait(2)
        .Do("accept it", () => Click(Side, "Accept Mission"))
        .Until("it runs", () => $"{Read(Side, "Active Chain")}" == $"{Read(Side, "Info")}")
        .Wait(1)
        .Do("win it", () => Click(Side, "Complete Active Mission"))
        .Until("it is won", () => Reported("LevelCompleted", "BusinessmanSide") && CompletedSideMissions() == 1)
        .Do("forget it", () => Click(Side, "Reset All Chains"))
        .Expect("it is forgotten", () => CompletedSideMissions() == 0)
        .Wait(2)
        .Run();

    [Fact]
    public void A_side_mission_gives_way_to_a_level()
    {
        var run = new SideRun(new DebugSession(snapshots: null));
        run.Begin("BusinessmanSide")
            .Do("go to the quest giver", run.Approach)
            .Do("accept", () => run.Fire(new AcceptSideMissionCheatSignal()))
            .Until("it runs", () => run.Mission is not null)
            .Wait(2)
            .Do("go on with the campaign", () =>
            {
                Enter(Campaign, "SetLevel", SideRun.Level + 1);
                Click(Campaign, "Set Level");
            })
            .Until("it goes on", () => run.CampaignStarts == 1)
            .Wait(3)
            .Run();
    }

    [Theory]
    [InlineData("Velkar")]
    [InlineData("Gromdar")]
    public void A_restart_perches_the_hero_above_the_mission(string hero) => Reach("Merger")
        .Do("hire everybody", () => Click("Characters", "Unlock All"))
        .Do("make room for him", () =>
        {
            var squad = _game.Service<IHeroesSquadService>();
            squad.Members.Skip(1).ToList().ForEach(member => squad.TryRemoveMember(member.CharacterId));
            squad.TryAddMember(new(hero));
        })
        .Until("he plays", () =>
        {
            _game.Service<IHeroesSquadService>().TrySelectMember(new(hero));
            return _game.HeroName == hero && _game.HasControl;
        })
        .Do("restart", () => Click(Campaign, "Restart Level"))
        .Until("it has ended", () => !_game.HasControl)
        .Until("it has begun", () => _game.HasControl)
        .Always("he sits above it", 3, () => _game.Position.Y > MissionPlace().Y + 4f)
        .Expect("and near it", () => Vector3.Distance(_game.Position, MissionPlace()) < 31f)
        .Do("jump off", () => GameDriver.Press(Key.W, Key.Space))
        .Wait(0.1)
        .Do("let go", () => GameDriver.Release(Key.Space))
        .Until("he is down, if only on a car", () => _game.Position.Y < MissionPlace().Y + 3f)
        .Run();

    private Scenario Reach(string mission)
    {
        CampaignAutopilot autopilot = null!;
        _game.Starting = () => autopilot = new CampaignAutopilot(_game);
        return _game.Load(mission)
            .Do("go there", () =>
            {
                Enter(Campaign, "SetLevel", CampaignRoster.LevelOf(mission));
                Click(Campaign, "Set Level");
            })
            .Until("it runs", Runs, within: 60)
            .Do("take over", () => autopilot.Stop());

        // The autopilot closes the announcements that come before a mission.
        bool Runs()
        {
            autopilot.Tick();
            return _game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo?.Name == mission && _game.HasControl;
        }
    }

    private Vector3 MissionPlace() => _game.Service<ISpawnPointsProvider>()
        .Get(_game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo!.MissionStartPoint).Position;

    private int CompletedSideMissions() =>
        _game.Service<ISideMissionProgressProvider>().Get().GetCompleteMissionAmount(new("BusinessmanSide"));

    private bool Reported(string name, string detail = "") => _log.Exists(line => line.Contains($": {name},") && line.Contains(detail));
}
