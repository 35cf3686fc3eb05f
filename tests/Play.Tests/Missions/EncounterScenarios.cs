using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Campaign;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Flow.Encounters;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Play.Tests.Hud;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units.Services;
using Skyline.World.Cars;
using Skyline.World.HeroSense;

namespace Skyline.Play.Tests.Missions;

/// <summary>Encounters beside a campaign mission: when they come, when they go, and what they leave alone.</summary>
[Trait("Length", "Long")]
public sealed class EncounterScenarios
{
    private readonly GameDriver _game = new() { PlaysCampaign = true, HasEncounters = true };
    private readonly List<EncounterAnalyticStatus> _statuses = [];
    private CampaignAutopilot _autopilot = null!;

    private IMissionInfo? Encounter => _game.Service<IEncounterMissionInfoProvider>().CurrentMissionInfo;

    private ISpawnPointsProvider Points => _game.Service<ISpawnPointsProvider>();

    private Vector3 Place => Points.Get(Encounter!.MissionStartPoint).Position;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Fact]
    public void One_comes_after_free_play_is_won_and_pays_while_the_campaign_mission_goes_on()
    {
        var (cash, stopAreas) = (0, 0);
        Stage.Play(Begin()
            .Do("stand where one could come", () => GoTo(Points.Get(Places.Corner(District.Business, 45)).Position))
            .Do("take stock", () =>
            {
                cash = Saved.Inventory.Cash.Amount;
                stopAreas = _game.Service<ICarTrafficService>().StopAreas.Count;
            })
            .Always("none comes early", 10, () => Encounter is null)
            .Until("one comes", () => _statuses.Count > 0, within: 8)
            .Expect("at some distance", () => Vector3.Distance(_game.Position, Place) is >= 60f and <= 140f)
            .Do("go there", () => _game.Teleport(Place + new Vector3(-8f, 0f, -18f), new Vector3(0.3f, 0f, 1f)))
            .Wait(0.5)
            .Screenshot("arrival")
            .Tap(Key.V)
            .Until("the hero sense shows its enemies", () => HudDriver.Shown<HeroSenseEnemy>().Any(IsSensedHere), within: 1)
            .Until("it is won and its screens are over", () => Play(Encounter is null && _game.HasControl), within: 150)
            .Do("check", () =>
            {
                Assert.Equal(
                    [EncounterAnalyticStatus.ActiveByTimer, EncounterAnalyticStatus.Accept, EncounterAnalyticStatus.Complete], _statuses);
                Assert.Equal(cash + 150, Saved.Inventory.Cash.Amount);
                Assert.Equal(stopAreas, _game.Service<ICarTrafficService>().StopAreas.Count);
                Assert.Equal(MissionState.InProgress, _game.Service<ICurrentMissionLoopProvider>().CurrentMissionLoop!.State);
                Assert.NotNull(Runtime.Current.Scenes.Find<InputPopupView>());
            }));
    }

    [Fact]
    public void A_menu_that_opens_as_one_is_won_brings_no_controls_over_its_end() => Stage.Play(Begin()
        .Until("one comes", () => _statuses.Count > 0, within: 25)
        .Do("go there", () => GoTo(Place + new Vector3(-8f, 0f, -18f)))
        .Wait(1)
        .Do("win", () => _game.Service<SignalBus>().Fire(new CompleteEncounterCheatSignal()))
        .VisitMenu(_game)
        .Always("there is nothing to press", 2.5, static () => HudDriver.Shown<InputPopupView>().Length == 0)
        .Until("its screens are over", () => Play(Encounter is null && _game.HasControl), within: 30)
        .Expect("the controls are back", static () => HudDriver.Shown<InputPopupView>().Length == 1));

    [Fact]
    public void Its_win_ends_a_combo() => Stage.Play(Begin()
        .Until("one comes", () => _statuses.Count > 0, within: 25)
        .Do("go there", () => GoTo(Place + new Vector3(-8f, 0f, -18f)))
        .Wait(1)
        .Do("land a blow, which wins", () =>
        {
            _game.Service<IComboMeterInfoProvider>().OnEnemyHit();
            _game.Service<SignalBus>().Fire(new CompleteEncounterCheatSignal());
        })
        .Wait(0.5)
        .Screenshot("last blow")
        .Wait(1)
        .Expect("no hits are counted over its picture", static () => HudDriver.Shown<ComboMeterView>()[0].CanvasGroup.Opacity == 0f)
        .Wait(0.8)
        .Screenshot("picture"));

    [Fact]
    public void Whoever_falls_in_one_is_not_told_to_try_again() => Stage.Play(Begin()
        .Until("one comes", () => _statuses.Count > 0, within: 25)
        .Do("speak the longer language", () => _game.Service<LanguageController>().SetLanguage(SystemLanguage.Russian))
        .Do("go where they notice him, but he hasn't taken it on", () => GoTo(Place + new Vector3(-8f, 0f, -26f)))
        .Wait(1)
        .Do("the hero dies", () => _game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 5000f } }))
        .Until("the popup asks how to go on", static () => HudDriver.Shown<RespawnView>().Length == 1)
        .Wait(0.8)
        .Screenshot("lost")
        .Do("it says that they get away", static () =>
        {
            var window = HudDriver.Shown<RespawnView>()[0];
            HudDriver.AssertTextsFit(window);
            var texts = new List<LocalizedCanvasTextController>();
            window.Object.CollectInChildren(texts);
            Assert.Superset(
                new HashSet<string?> { "respawn.Restart.crime", "respawn.Continue" }, texts.Select(static text => text.Key).ToHashSet());
        })
        .Tap(Key.Enter)
        .Until("they do", () => Encounter is null && _statuses[^1] == EncounterAnalyticStatus.FailByDeath && _game.HasControl));

    [Fact]
    public void It_gives_way_to_distance_time_a_restart_and_the_campaign_and_leaves_nothing_behind()
    {
        var scenario = Begin();
        var enemies = 0;
        scenario.Do("count the campaign's enemies", () => enemies = _game.Service<IActiveEnemyProvider>().AllEnemies.Count);
        Ends(EncounterAnalyticStatus.SkipByDistance, () => GoTo(Points.Get(Places.GasworksYard).Position));
        Ends(EncounterAnalyticStatus.SkipByTime, static () => { });
        Ends(EncounterAnalyticStatus.FailByDistance, () => GoTo(Points.Get(Places.GasworksYard).Position), accepts: true);
        Ends(EncounterAnalyticStatus.FailByCampaignMissionConflict, GoToCampaignMission, accepts: true);
        Ends(EncounterAnalyticStatus.FailByCampaignMissionConflict, () => _game.Service<SignalBus>().Fire(new MissionRestartSignal()));
        Stage.Play(scenario);

        void Ends(EncounterAnalyticStatus status, Action cause, bool accepts = false) => scenario
            .Do("roam", () => GoTo(Points.Get(Places.ExchangeCourt).Position))
            .Until("the hero sense finds one", () => Ask(), within: 20)
            .Do("maybe reach it", () => GoTo(accepts ? Place + new Vector3(-8f, 0f, -20f) : _game.Position))
            .Wait(0.1)
            .Do($"cause {status}", cause)
            .Until($"it ends as {status}", () => Encounter is null && _statuses[^1] == status, within: 95)
            .Wait(2)
            .Expect("it is gone", () => Runtime.Current.Scenes.FindAll<MissionEnvironment>().Count == 1
                && _game.Service<IActiveEnemyProvider>().AllEnemies.Count == enemies);

        void GoToCampaignMission()
        {
            _game.Service<IConfigProviderService>().Get<GameConfig>()!.EncounterMissionConfig.EncounterFailDistance = 1e6f;
            GoTo(Points.Get(_game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo!.MissionStartPoint).Position);
        }

        // Every frame, so also while one is being prepared.
        bool Ask()
        {
            _game.Service<SignalBus>().Fire(new ForceSpawnEncounterSignal());
            return _game.Service<IEncounterMissionInfoProvider>().CurrentEncounterStatus == EncounterStatus.Active;
        }
    }

    [Fact]
    public void None_comes_where_its_fight_would_reach_into_the_campaign_s()
    {
        var directions = Enumerable.Range(0, 12).Select(static turn => Vector3.Transform(Maths.Forward, Maths.Euler(0f, 30f * turn, 0f)));
        Stage.Play(Begin(CampaignRoster.LevelOf("PondLife")).Do("look around the mission", () =>
        {
            var config = _game.Service<IEncounterMissionConfiguration>();
            var mission = _game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo!;
            var start = Points.Get(mission.MissionStartPoint).Position;
            Assert.All(directions, direction =>
            {
                _game.Hero.Body.ForceMoveTo(start + direction * 90f);
                if (_game.Service<IEncounterMissionGenerator>().TryGenerate() is { } encounter)
                {
                    _game.Service<IMissionsStructureConstructor>().DestroyMission(encounter.MissionEnvironmentId);
                    Assert.True(
                        Vector3.Distance(Points.Get(encounter.MissionStartPoint).Position, start) - config.EncounterAcceptanceDistance
                            > config.GetDistanceToCampaignMissionForSkip(mission.Type),
                        $"{encounter.MissionStartPoint} is too near to {mission.Name}.");
                }
            });
        }));
    }

    [Fact]
    public void Every_corner_has_encounters_and_every_encounter_fits_all_its_points() =>
        Stage.Play(_game.Begin("Encounters").Do("check", () =>
    {
        var entities = _game.Service<IEncounterMissionDatabase>().Get(new SceneId(CityScene.Name));
        Assert.Equal(
            GameDriver.Plan.SpawnLocations.Select(static place => place.Id).Where(IsCorner).Order(),
            entities.SelectMany(static each => each.MissionPointSet, static (_, point) => point.PointId.ToString()).Where(IsCorner)
                .Distinct().Order());
        Assert.All(entities, entity =>
        {
            var environment = _game.Service<IMissionEnvironmentFactory>().Create(Places.LindenPark, Vector3.Zero, [entity.MissionPrefab]);
            foreach (var point in entity.MissionPointSet)
            {
                environment.Object.Position = Points.Get(point.PointId).Position;
                MissionPlaceAssert.HasRoomForEnemies(environment, Points.Get(point.PointId));
            }

            environment.Object.Destroy();
        });

        static bool IsCorner(string id) => id.Contains(".Corner", StringComparison.Ordinal);
    }));

    private Scenario Begin(int? level = null)
    {
        _game.Starting = () =>
        {
            _autopilot = new CampaignAutopilot(_game);
            var signals = _game.Service<SignalBus>();
            signals.Subscribe<EncounterAnalyticSignal>(signal => _statuses.Add(signal.Status));
            signals.Subscribe<SceneLoadedSignal>(() => Saved.CampaignProgress.CurrentLevel =
                level ?? CampaignRoster.Create()[0].Missions.Count + 1);
        };
        return _game.Begin("Encounter").Do("roam", () => GoTo(Points.Get(Places.ExchangeCourt).Position));
    }

    private bool IsSensedHere(HeroSenseEnemy enemy) => enemy.IsHighlighted && Vector3.Distance(enemy.Object.Position, Place) < 30f;

    private void GoTo(Vector3 position) => _game.Teleport(position, Maths.Forward);

    private bool Play(bool isDone)
    {
        _autopilot.Tick();
        return isDone;
    }
}
