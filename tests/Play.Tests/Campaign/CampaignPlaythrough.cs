using System.Diagnostics;
using Skyline.Content.Missions.Campaign;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Play.Tests.Campaign;

/// <summary>Plays the real game from a new save through every mission, by gamepad only.</summary>
[Trait("Length", "Long")]
public sealed class CampaignPlaythrough(ITestOutputHelper output)
{
    private const double SecondsPerMission = 420;
    private const int MinimumMissions = 10;

    private readonly GameDriver _game = new()
    {
        PlaysCampaign = true, PlaysOpening = true, PlaysSideMissions = true, HasEncounters = true, OffersTrials = true,
        PlaysTutorials = true, WarmsUpAssets = true,
    };
    private readonly Dictionary<int, long> _memory = [];
    private CampaignAutopilot _autopilot = null!;
    private double _missionStart;
    private double _lastScreenEnd;
    private int _cash;
    private MissionState? _result;
    private bool _hasNextBegun;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private bool IsInCampaign => _game.Service<ICampaignMissionLoopProvider>().CurrentMissionLoop is not null;

    private static double Now => Runtime.Current.Clock.UnscaledTime;

    [Fact]
    public void A_new_player_gets_through_every_mission()
    {
        var missions = CampaignRoster.Create().SelectMany(static chain => chain.Missions).Select(static mission => mission.Id).ToList();
        _game.Starting = Observe;
        var scenario = _game.Load("The campaign")
            .Do("all meshes are generated, as they are long before a player's second mission", () => _game.MeshWarmup.Wait())
            .Expect("Velkar starts alone", () => _game.Service<IHeroesSquadService>().Members.Count == 1);
        for (var next = 1; next <= Math.Max(missions.Count, MinimumMissions); next++)
        {
            var (level, name) = (next, $"mission {next} ({missions.ElementAtOrDefault(next - 1) ?? "repeated"})");
            scenario
                .Do($"{name} begins", () => _missionStart = Now)
                .Screenshot(name)
                .Until($"{name} is over", () => Play(Saved.CampaignProgress.CurrentLevel > level), within: SecondsPerMission + 1)
                .Do($"{name} has paid", () => CheckReward(name))
                .Until($"the mission after {name} starts", () => Play(_game.HasControl || _hasNextBegun), within: 60)
                .Expect("it follows the last screen within a second", () => Now - _lastScreenEnd < 1)
                .Until("any side missions are over", () => Play(IsInCampaign && _hasNextBegun), within: 10 * SecondsPerMission)
                .Do("measure the memory", () => _memory[level] = MeasureMemory());
        }

        var (watch, gameSeconds) = (Stopwatch.StartNew(), 0d);
        Stage.Play(scenario
            .Expect("kills were counted, and missions gave experience", () => Saved.DistrictProgressionSet.Districts.Exists(
                static district => district.Experience > 0
                    && district.Counters.Exists(static counter => counter.Id == "EnemyProgressionCounter" && counter.Current > 0)))
            .Expect("side missions were played between the chains", () => Saved.SideMissionProgress.SequenceCompleteAmountSet.Count > 0)
            .Do("read the clock", () => gameSeconds = Now));

        output.WriteLine($"{gameSeconds / 60:F1} minutes at {gameSeconds / watch.Elapsed.TotalSeconds:F0} times real time");
        output.WriteLine($"Memory after two missions {_memory[2] >> 10} KB, after ten {_memory[MinimumMissions] >> 10} KB");
        Assert.InRange(_memory[MinimumMissions], 0, _memory[2] * 1.05);
    }

    /// <summary>Without the glyph atlas, a cache that fills up to its limit of pages whatever is played.</summary>
    private static long MeasureMemory() => GC.GetTotalMemory(forceFullCollection: true) - Runtime.Current.Ui.AtlasSizeInBytes;

    private static string Describe(IUnit unit) =>
        $"{unit.Stats.Preset.Id} at {unit.Body.Position:0}, health {unit.Health.Normalize:P0} "
        + $"({string.Join(", ", unit.State.Attributes.Attributes)})";

    private void Observe()
    {
        _autopilot = new CampaignAutopilot(_game);

        var signals = _game.Service<SignalBus>();
        signals.Subscribe<CampaignMissionCompleteStartSignal>(() => _cash = Saved.Inventory.Cash.Amount);
        signals.Subscribe<SideMissionSelectedSignal>(() => _missionStart = Now);
        signals.Subscribe<SideMissionSendAnalyticsSignal>(
            signal => output.WriteLine($"  {signal.Mission.Name}: {signal.MissionState} after {Now - _missionStart:F0} s"));

        // A mission without a reward screen is gone at once, and the next one may open with a cutscene.
        var loops = _game.Service<ICampaignMissionLoopProvider>();
        signals.Subscribe<CampaignMissionCompleteStartSignal>(() => _result = loops.CurrentMissionLoop?.State);
        signals.Subscribe<StartMissionAnalyticsSignal>(() => _hasNextBegun = true);
        signals.Subscribe<CampaignMissionCompleteStartSignal>(() => _hasNextBegun = false);

        // The finished mission is destroyed right after its last screen.
        signals.Subscribe<HideMissionIndicatorSignal>(() => _lastScreenEnd = Now);
    }

    private bool Play(bool isDone)
    {
        _autopilot.Tick();
        _lastScreenEnd = _autopilot.Activity is nameof(ProgressionTask) or nameof(SideMissionTask) or nameof(TutorialTask)
            ? Now
            : _lastScreenEnd;
        return isDone || Now - _missionStart < SecondsPerMission
            ? isDone
            : throw new ScenarioException($"{_autopilot.Activity} is stuck with {Describe(_game.Hero)}; "
                + string.Join("; ", _game.Service<IActiveEnemyProvider>().AliveEnemies.Select(Describe)));
    }

    private void CheckReward(string mission)
    {
        output.WriteLine($"{mission}: {_result} after {Now - _missionStart:F0} s");
        Assert.Equal(MissionState.CompleteWithSuccess, _result);
        var reward = _game.Service<ICampaignProgressProvider>().Get().GetLastRegularResourceReward<Cash>().Amount;
        Assert.True(reward > 0);
        Assert.Equal(_cash + reward, Saved.Inventory.Cash.Amount);
    }
}
