using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Rewards.Cases;
using Skyline.Ui.Rewards.Results;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.World.Cars;

namespace Skyline.Play.Tests.Campaign;

/// <summary>Death, restart and quitting at any moment of each kind of mission leave a playable game and the right reward.</summary>
[Trait("Length", "Long")]
public sealed class InterruptionScenarios
{
    private static readonly MissionDefinition[] Missions = [.. CampaignRoster.Create().SelectMany(static chain => chain.Missions)];

    private readonly GameDriver _game = new() { PlaysCampaign = true };
    private CampaignAutopilot _autopilot = null!;
    private int _level;
    private int _cash;
    private int _starts;
    private string _objects = "";

    public enum Moment
    {
        Start,
        Midway,
        Results,
    }

    /// <summary>The first level of each kind of mission, told apart by their indicators.</summary>
    public static IEnumerable<TheoryDataRow<int, Moment>> Moments =>
        from mission in Missions.Index().Where(static mission => mission.Item.RewardScreen != CompleteScreenType.None)
            .DistinctBy(static mission => mission.Item.Indicator)
        from moment in Enum.GetValues<Moment>()
        select new TheoryDataRow<int, Moment>(mission.Index + 1, moment);

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private bool IsMidway => _game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)
        || _game.Service<IMissionCarsRepository>().HidingFromChaseCar?.State.StopForce > 0f
        || _game.Service<IActiveEnemyProvider>().AllEnemies.Any(static enemy => enemy.Health.Normalize == 0f)
        || (_game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo!.IndicatorType == IndicatorType.ReachPoint
            && _game.Seconds > 0.5f);

    [Theory]
    [MemberData(nameof(Moments))]
    public void A_restart_gives_the_game_back_and_starts_the_mission_once(int level, Moment moment)
    {
        var scenario = PlayUntil(level, moment).Do("restart", Restart).Do("and again", Restart);
        Stage.Play(ExpectPlayable(scenario, moment).Expect("it was restarted once", () => _starts == (moment == Moment.Results ? 3 : 2)));
    }

    [Theory]
    [MemberData(nameof(Moments))]
    public void A_death_gives_the_game_back(int level, Moment moment) => Stage.Play(ExpectPlayable(
        PlayUntil(level, moment)
            .Until("he falls", () => Kill() || (moment == Moment.Results && Play(false)), within: 20)
            .Until("he tries again", () => Play(!_game.IsHeroDead), within: 20),
        moment));

    [Theory]
    [InlineData(Moment.Start)]
    [InlineData(Moment.Results)]
    public void A_fallen_hero_is_on_his_feet_and_asked_nothing_once_his_mission_has_ended(Moment moment)
    {
        var questions = 0;
        var scenario = PlayUntil(2, Moment.Start)
            .Do("listen", () => _game.Service<IPopupProvider>().Get<RespawnViewModel>().Show.AddListener(_ => questions++))
            .Until("he falls", Kill)
            .Wait(1)
            .Do("end the mission", moment == Moment.Start ? Restart : Win)
            .Wait(4)
            .Expect("he stands", () => !_game.IsHeroDead);
        Stage.Play(ExpectPlayable(scenario, moment).Expect("he was asked nothing", () => questions == 0));
    }

    [Theory]
    [MemberData(nameof(Moments))]
    public void The_next_run_goes_on_where_the_player_quit(int level, Moment moment)
    {
        var preferences = new Preferences();
        PlayUntil(level, moment).Play(preferences);
        _game.Starting = null;
        ExpectPlayable(_game.Begin("The next run"), moment).Play(preferences);
    }

    [Fact]
    public void A_case_whose_coins_are_still_flying_when_the_game_ends_is_paid_once()
    {
        var preferences = new Preferences();
        var level = Array.FindIndex(Missions, static mission => mission.RewardScreen == CompleteScreenType.Cases) + 1;
        var isOpened = static () => Runtime.Current.Scenes.FindAll<LevelRewardsCaseView>().Any(static view => view.CollectedRoot.IsActive);
        PlayUntil(level, Moment.Start).Do("win", Win).Until("a case is opened", () => Play(isOpened()), within: 20).Play(preferences);
        _game.Starting = null;
        ExpectPlayable(_game.Begin("The next run"), Moment.Results).Play(preferences);
    }

    [Fact]
    public void A_mission_that_is_won_during_the_fade_of_a_restart_pays_once() => Stage.Play(ExpectPlayable(
        PlayUntil(2, Moment.Start).Do("restart", Restart).Wait(0.1).Do("win", Win).Wait(4), Moment.Results));

    [Fact]
    public void A_delivery_that_runs_out_of_time_pays_and_moves_the_story_on()
    {
        var level = Array.FindIndex(Missions, static mission => mission.Indicator == IndicatorType.Delivery) + 1;
        Stage.Play(ExpectPlayable(
            PlayUntil(level, Moment.Midway)
                .Until("the time is up", () => Saved.CampaignProgress.CurrentLevel > level, within: 300)
                .Expect("it is lost", () =>
                    _game.Service<ICurrentMissionLoopProvider>().CurrentMissionLoop!.State == MissionState.CompleteWithFail)
                .Until("the banner says so", static () =>
                    Runtime.Current.Scenes.Find<MissionCompleteView>()?.ViewModel.Type.Value == MissionCompleteType.Failed),
            Moment.Results));
    }

    [Fact]
    public void A_review_is_requested_as_a_listed_mission_begins()
    {
        using var log = new LogLines();
        var scenario = PlayUntil(3, Moment.Start);
        _game.Starting += () => _game.Service<IConfigProviderService>().Get<GameConfig>()!.RateUs.Levels = [4];
        Stage.Play(ExpectPlayable(
            scenario.Expect("none so far", () => !IsRequested()).Do("win", Win).Wait(4), Moment.Results)
            .Expect("the store was asked", IsRequested));

        bool IsRequested() => log.Exists(static line => line.Contains("no store to review", StringComparison.Ordinal));
    }

    [Fact]
    public void The_next_mission_starts_after_a_change_of_scene()
    {
        var (scenario, reloads) = (PlayUntil(2, Moment.Start), 0);
        _game.Starting += () =>
        {
            // There is only one scene, so the game is told that it starts in another.
            var signals = _game.Service<SignalBus>();
            signals.Subscribe<LoginCompleteSignal>(() => signals.Fire(new SceneLoadedSignal("Elsewhere")));
            signals.Subscribe<CampaignMissionReloadSceneSignal>(() => reloads++);
        };
        Stage.Play(ExpectPlayable(
            scenario.Do("win", Win).Until("the city is loaded anew", () => Play(reloads == 1), within: 60), Moment.Results));
    }

    private static string CountObjects() => string.Join(", ",
        $"{Runtime.Current.Scenes.FindAll<MissionEnvironment>(includeInactive: true).Count} environments",
        $"{Runtime.Current.Scenes.FindAll<AbstractUnit>(includeInactive: true).Count} units");

    private Scenario PlayUntil(int level, Moment moment)
    {
        _level = level;
        _game.Starting = () =>
        {
            _autopilot = new CampaignAutopilot(_game);
            _game.Service<SignalBus>().Subscribe<SceneLoadedSignal>(
                () => Saved.CampaignProgress.CurrentLevel = Math.Max(level, Saved.CampaignProgress.CurrentLevel));
            _game.Service<SignalBus>().Subscribe<CampaignMissionPreparedSignal>(() => _starts++);
        };
        return _game.Begin($"Level {level}, {moment}")
            .Do("take stock", () =>
            {
                _cash = Saved.Inventory.Cash.Amount;
                _objects = CountObjects();
                _game.StartWatch();
            })
            .Until("the moment comes", () => Play(moment switch
            {
                Moment.Midway => IsMidway,
                Moment.Results => Saved.CampaignProgress.CurrentLevel > level,
                _ => true,
            }), within: 300)
            .Do("let go", () => _autopilot.Stop());
    }

    private Scenario ExpectPlayable(Scenario scenario, Moment moment) => scenario
        .Until("the results are over", () => moment != Moment.Results || _game.HasControl || Play(false), within: 40)
        .Do("let go", () => _autopilot.Stop())
        .Wait(2)
        .Until("the player has control", () => _game.HasControl || Play(false), within: 30)
        .Do("all is as at a mission's start", () =>
        {
            _autopilot.Stop();
            Assert.Equal(1f, Runtime.Current.Clock.TimeScale);

            // The mission may begin with a blow.
            Assert.InRange(_game.Hero.Health.Normalize, 0.8f, 1f);
            Assert.False(_game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery));
            Assert.NotNull(Runtime.Current.Scenes.Find<InputPopupView>());
            Assert.NotNull(Runtime.Current.Scenes.Find<IndicatorsPopupView>());
            Assert.Null(Runtime.Current.Scenes.Find<FadePopupView>());
            if (moment == Moment.Results)
            {
                var reward = _game.Service<IDynamicRewardConfiguration>().GetRegularReward(_level);
                var cash = ((ResourceContent)reward.Content).Resource.Amount;
                if (Missions[_level - 1].RewardScreen == CompleteScreenType.Cases)
                {
                    cash += FinishedMission.CashIn(Saved.CampaignProgress.LastCompletedLevelCasesReward[0].Content);
                }

                Assert.Equal((_level + 1, _cash + cash), (Saved.CampaignProgress.CurrentLevel, Saved.Inventory.Cash.Amount));
                var environment = Assert.Single(Runtime.Current.Scenes.FindAll<MissionEnvironment>());
                Assert.Equal(Missions[_level % Missions.Length].Id, environment.Object.Name);
            }
            else
            {
                Assert.Equal((_level, _cash, _objects), (Saved.CampaignProgress.CurrentLevel, Saved.Inventory.Cash.Amount, CountObjects()));
            }
        });

    private bool Play(bool isDone)
    {
        _autopilot.Tick();
        return isDone;
    }

    private bool Kill()
    {
        _game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
        return _game.IsHeroDead;
    }

    private void Restart() => _game.Service<SignalBus>().Fire(new MissionRestartSignal());

    private void Win() => _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal());
}
