using System.Diagnostics;
using Skyline.Ai;
using Skyline.Content.Heroes;
using Skyline.Content.Missions.Campaign;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Endurance;
using Skyline.Services.Ads;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Results;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Collections;

namespace Skyline.Play.Tests.Campaign;

/// <summary>Plays the real game by input only, from a new save to the ending and one round beyond.</summary>
[Trait("Length", "Long")]
public sealed class CampaignPlaythrough(ITestOutputHelper output)
{
    private const double SecondsPerMission = 720;

    /// <summary>So long before a mission counts as stuck, the output starts to tell what the autopilot does.</summary>
    private const double TracedSeconds = 60;

    /// <summary>The frame rate of a slow computer, which nearly halves the time that this test takes.</summary>
    private const float FrameTime = 1f / 30f;

    /// <summary>A lost defence moves the story on, and the autopilot is no expert.</summary>
    private const int MostMissionsLost = 2;

    /// <summary>By this level both districts and most kinds of window have been seen, so the caches are full.</summary>
    private const int SettledLevel = 16;

    private readonly GameDriver _game = new()
    {
        PlaysCampaign = true, PlaysOpening = true, PlaysSideMissions = true, HasEncounters = true, OffersTrials = true,
        PlaysTutorials = true, WarmsUpAssets = true,
    };
    private readonly string[] _story =
    [
        .. CampaignRoster.Create().Where(static chain => chain.LoopType == LoopType.FirstPassOnly)
            .SelectMany(static chain => chain.Missions).Select(static mission => mission.Id),
    ];
    private readonly Dictionary<int, long> _memory = [];
    private readonly List<float> _healthLost = [];
    private readonly GlideMonitor _glides = new();
    private CampaignAutopilot _autopilot = null!;
    private Ledger _ledger = null!;
    private PaceTable _table = null!;
    private int _missionsLost;
    private bool _hasLostDelivery;
    private int _cashBefore;
    private (int Promised, int Paid) _reward;
    private double? _lastScreenEnd;
    private double _wait;
    private double _nextTrace;
    private bool _hasWatchedBulletin;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private static double Now => Runtime.Current.Clock.UnscaledTime;

    [Fact]
    public void A_new_player_gets_through_every_mission()
    {
        _game.Starting = Observe;
        var scenario = _game.Load("The campaign")
            .Do("all meshes are generated, as they are long before a player's second mission", () => _game.MeshWarmup.Wait())
            .Expect("Velkar starts alone", () => _game.Service<IHeroesSquadService>().Members.Count == 1);
        for (var level = Effort.FirstLevel; level <= Effort.LastLevel; level++)
        {
            AddLevel(scenario, level);
        }

        if (Effort.FirstLevel == 1 && Effort.LastLevel >= _story.Length)
        {
            scenario.Do("the whole game was played", CheckWholeGame);
        }

        var (watch, gameSeconds) = (Stopwatch.StartNew(), 0d);
        Stage.Play(scenario.Do("read the clock", () => gameSeconds = Now), frameTime: FrameTime);
        output.WriteLine($"{gameSeconds / 60:F1} minutes at {gameSeconds / watch.Elapsed.TotalSeconds:F0} times real time");
    }

    /// <summary>Without the glyph atlas, a cache that fills up to its limit of pages whatever is played.</summary>
    private static long MeasureMemory() => GC.GetTotalMemory(forceFullCollection: true) - Runtime.Current.Ui.AtlasSizeInBytes;

    private static string Describe(IUnit unit) =>
        $"{unit.Stats.Preset.Id} at {unit.Body.Position:0}, health {unit.Health.Normalize:P0} "
        + $"({string.Join(", ", unit.State.Attributes.Attributes)})";

    private string NameOf(int level) => $"{level} {_story.ElementAtOrDefault(level - 1) ?? "NightShift"}";

    private void AddLevel(Scenario scenario, int level)
    {
        var name = $"mission {NameOf(level)}";
        scenario
            .Until($"{name} starts", () => Play(_game.Service<ICampaignMissionLoopProvider>().CurrentMissionLoop is { } loop
                && loop.State is not (MissionState.CompleteWithSuccess or MissionState.CompleteWithFail)), within: 10 * SecondsPerMission)
            .Screenshot(name)
            .Until($"{name} is over", () => Play(Saved.CampaignProgress.CurrentLevel > level), within: 2 * SecondsPerMission)
            .Expect($"{name} left enough time for its delivery", () => !_hasLostDelivery)
            .Expect($"{name} began within a second of the last screen", () => _wait < 1)
            .Expect($"{name} has paid", () => _reward.Paid == _reward.Promised && _reward.Paid > 0)
            .Expect("no bulletin was watched", () => !_hasWatchedBulletin || Effort.AcceptsTrials)
            .Do("nothing that was given is missing", () => Assert.Empty(_ledger.FindMissing()))
            .Do("measure the memory", () => _memory[level] = MeasureMemory());
    }

    private void Observe()
    {
        _autopilot = new CampaignAutopilot(_game, Effort.Seed, managesSquad: true, acceptsTrials: Effort.AcceptsTrials);
        _ledger = new Ledger(_game);
        _table = new PaceTable(_game, output);
        _game.Service<IAdsService>().OnRewardedCompleted += () =>
        {
            _hasWatchedBulletin = true;
            output.WriteLine(
                $"A bulletin was watched on {_game.Service<IViewInfoProvider>().GetCurrentViewName()}, during {_autopilot.Activity}");
        };

        var signals = _game.Service<SignalBus>();
        signals.Subscribe<SceneLoadedSignal>(
            () => Saved.CampaignProgress.CurrentLevel = Math.Max(Saved.CampaignProgress.CurrentLevel, Effort.FirstLevel));
        signals.Subscribe<SideMissionSendAnalyticsSignal>(
            signal => _table.Add($"   {signal.Mission.Name}", signal.Reason == "MissionConflict" ? null : signal.MissionState));
        signals.Subscribe<CampaignMissionCompleteStartSignal>(signal =>
        {
            _cashBefore = Saved.Inventory.Cash.Amount;
            var result = _game.Service<ICampaignMissionLoopProvider>().CurrentMissionLoop!.State;
            _missionsLost += result == MissionState.CompleteWithSuccess ? 0 : 1;
            _hasLostDelivery |= result != MissionState.CompleteWithSuccess
                && _game.Service<ICampaignMissionInfoProvider>().CurrentMissionInfo!.Type == MissionType.Delivery;
            _healthLost.Add(_table.HealthLost);
            _table.Add(NameOf(signal.CompletedLevel), result);
        });
        signals.Subscribe<CampaignMissionCompleteEndSignal>(() =>
        {
            var progress = _game.Service<ICampaignProgressProvider>().Get();
            var freeCase = progress.LastCompletedLevelCompleteScreenType == CompleteScreenType.Cases ? progress.LastCasesReward[0] : null;
            _reward = (
                progress.GetLastRegularResourceReward<Cash>().Amount + FinishedMission.CashIn(freeCase?.Content),
                Saved.Inventory.Cash.Amount - _cashBefore);
        });

        // The finished mission is cleared right after its last screen.
        signals.Subscribe<CampaignMissionClearedSignal>(
            () => _lastScreenEnd = Saved.MissionChainState.IsSideMissionChainActive ? null : Now);
        signals.Subscribe<StartMissionAnalyticsSignal>(() => _wait = Now - _lastScreenEnd ?? 0);
    }

    private bool Play(bool isDone)
    {
        _autopilot.Tick();
        _table.Sample(_autopilot.Activity);
        _glides.Watch(_game.Hero);
        if (_table.RowSeconds > SecondsPerMission - TracedSeconds && Now >= _nextTrace)
        {
            _nextTrace = Now + 2;
            output.WriteLine($"{_autopilot.Activity} on {_game.Service<IViewInfoProvider>().GetCurrentViewName()} "
                + $"at time scale {Runtime.Current.Clock.TimeScale} with {Describe(_game.Hero)}");
        }

        return isDone || _table.RowSeconds < SecondsPerMission
            ? isDone
            : throw new ScenarioException(
                $"It is stuck. Enemies: {string.Join("; ", _game.Service<IActiveEnemyProvider>().AliveEnemies.Select(Describe))}");
    }

    private void CheckWholeGame()
    {
        output.WriteLine($"The player was given {_ledger.Count} things.");
        output.WriteLine($"Memory by level, in MB: {string.Join(' ', _memory.Values.Select(static bytes => bytes >> 20))}");
        float[] thirds = [.. _healthLost.Take(_story.Length).Chunk((_story.Length + 2) / 3).Select(static third => third.Average())];
        output.WriteLine($"Health lost in a mission of each third: {string.Join(", ", thirds.Select(static lost => $"{lost:P0}"))}");
        Assert.Equal(HeroRoster.Create().Length, _game.Service<IHeroesSquadService>().Members.Count);
        Assert.InRange(_missionsLost, 0, MostMissionsLost);
        Assert.NotEmpty(Saved.SideMissionProgress.SequenceCompleteAmountSet);
        Assert.All(Saved.DistrictProgressionSet.Districts, static district =>
            Assert.Contains(district.Counters, static counter => counter.Id == "EnemyProgressionCounter" && counter.Current > 0));

        // Samples differ by what stands in the streets, and drop for a while whenever the runtime trims its idle array pools.
        var settled = Enumerable.Range(1, SettledLevel).Max(level => _memory[level]);
        Assert.InRange(Enumerable.Range(Effort.LastLevel - 4, 5).Average(level => _memory[level]), 0, settled * 1.05);
    }
}
