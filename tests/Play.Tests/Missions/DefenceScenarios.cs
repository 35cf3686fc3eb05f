using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Missions;

/// <summary>Plays the defences.</summary>
[Trait("Length", "Long")]
public sealed class DefenceScenarios
{
    /// <summary>Seconds before the end in which the hero doesn't fight, so that somebody is left.</summary>
    private const float Respite = 5f;

    private readonly MissionRun _run = new();

    private GameDriver Game => _run.Game;

    private DefendObjectMissionPopupViewModel Popup => Game.Service<IWindowProvider>().GetPopup<DefendObjectMissionPopupViewModel>(true);

    private IUnit? Ally => Game.Service<IBotTargetsStorage>().Targets.FirstOrDefault(static unit => unit.Team == UnitType.Neutral);

    private IReadOnlyList<IUnit> Enemies => Game.Service<IActiveEnemyProvider>().AllEnemies;

    private bool EnemiesFight => Game.Service<IActiveEnemyProvider>().ActiveEnemy.Any(static enemy => enemy.EnableAI);

    [Fact]
    public void A_guarded_ally_finishes_her_work_and_the_rest_run_away()
    {
        (IUnit Unit, float Distance)[] left = [];
        Stage.Play(BeginBattle("FinePrint")
            .Until("half the time is over", () => _run.PlayUntil(Popup.TimeLeft.Value > Popup.Duration.Value / 2f), within: 60)
            .Screenshot("battle")
            .Until("she is nearly done", () => _run.PlayUntil(Popup.TimeLeft.Value > Popup.Duration.Value - Respite), within: 60)
            .Until("she is done", () => Popup.TimeLeft.Value == Popup.Duration.Value, within: Respite + 1f)
            .Wait(0.1)
            .Do("see who is left", () => left = [.. Game.Service<IActiveEnemyProvider>().AllEnemies
                .Where(static enemy => enemy.CanMove)
                .Select(enemy => (enemy, GetDistance(enemy)))])
            .Wait(1.5)
            .Screenshot("flight")
            .Expect("her bar can still be read", () => Popup.DefendMissionActivated.Value)
            .Until("it goes", () => !Popup.DefendMissionActivated.Value, within: 1)
            .Until(
                "they have run away",
                () => left.Length > 0 && left.All(enemy => GetDistance(enemy.Unit) > enemy.Distance + 4f),
                within: 4)
            .Until("it ends", () => _run.PlayUntil(_run.State != MissionState.InProgress), within: 120)
            .Expect("it is won", () => _run.State == MissionState.CompleteWithSuccess));

        float GetDistance(IUnit enemy) => Vector3.Distance(enemy.Body.Position, Game.Position);
    }

    [Fact]
    public void An_ally_whose_place_is_taken_works_beside_whoever_stands_there() => Stage.Play(_run.Begin("FinePrint")
        .Do("go there", () => Game.Teleport(_run.Place - Maths.Forward * 3f, Maths.Forward))
        .Until("she is talked to", () => _run.PlayUntil(!Game.HasControl), within: 10)
        .Until("she has been talked to", () => _run.PlayUntil(Game.HasControl), within: 30)
        .Do("take her place", () => Game.Teleport(_run.Place + Maths.Forward * 2.6f, Maths.Forward))
        .Until("the battle begins", () => Ally is not null)
        .Screenshot("place taken")
        .Expect("she faces her work", () => Maths.Angle(Ally!.Body.Forward, Maths.Forward) < 20f));

    [Fact]
    public void The_first_enemies_come_from_where_the_player_looks() => Stage.Play(_run.Begin("FinePrint")
        .Do("come from the south", () => Game.Teleport(_run.Place - Maths.Forward * 3f, Maths.Forward))
        .Until("she is talked to", () => _run.PlayUntil(!Game.HasControl), within: 10)
        .Until("she has been talked to", () => _run.PlayUntil(Game.HasControl), within: 30)
        .Until("enemies come", () => Enemies.Count > 0, within: 6)
        .Expect("they are in the picture", () => Enemies.All(
            static enemy => Runtime.Current.Cameras.Output.Shows(enemy.Body.Position))));

    [Fact]
    public void Who_has_a_house_behind_him_runs_away_along_it()
    {
        (IUnit Unit, Vector3 Start)[] left = [];
        Stage.Play(BeginBattle("FinePrint")
            .Until("she is nearly done", () => _run.PlayUntil(Popup.TimeLeft.Value > Popup.Duration.Value - Respite), within: 60)
            .Until("there is no time left to fight", () => Popup.TimeLeft.Value > Popup.Duration.Value - 0.1f, within: Respite + 1f)
            .Do("the rest stand before a house", () =>
            {
                var wall = _run.Place;
                while (GameDriver.Plan.HeightAt(wall.ToHorizontalVector2()) == 0f)
                {
                    wall += Maths.Right;
                }

                Game.Teleport(wall - Maths.Right * 9f, Maths.Right);
                left = [.. Game.Service<IActiveEnemyProvider>().AllEnemies
                    .Where(static enemy => enemy.CanMove)
                    .Select((enemy, index) => (enemy, enemy.Body.Transform!.Position = wall - new Vector3(2f, 0f, 1.5f * index)))];
            })
            .Until("she is done", () => Popup.TimeLeft.Value == Popup.Duration.Value, within: 1)
            .Wait(1.6)
            .Screenshot("flight")
            .Until("they have run", () => left.Any(static enemy => HasTarget(enemy.Unit)) && left.All(static enemy =>
                Vector3.Distance(enemy.Start, enemy.Unit.Body.Position) > 5f || !HasTarget(enemy.Unit)), within: 4));

        // Whoever was brought here without one knows of nobody to run from.
        static bool HasTarget(IUnit enemy) => enemy.Body.Transform!.Require<EnemyController>().Data!.Target is not null;
    }

    [Fact]
    public void An_ally_who_is_left_alone_falls_and_the_story_moves_on() => Stage.Play(BeginBattle("FinePrint")
        .Do("leave her", () => Game.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward))
        .Until("it ends", () => _run.State != MissionState.InProgress, within: 60)
        .Expect("it is lost", () => _run.State == MissionState.CompleteWithFail)
        .Until("the next mission runs", () => _run.PlayUntil(_run.Name is not (null or "FinePrint") && Game.HasControl), within: 60)
        .Expect("nothing of it is left", () => Ally is null && !Popup.DefendMissionActivated.Value));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_battle_waits_until_a_fallen_hero_is_revived_or_replaced(bool isReplaced)
    {
        var time = 0f;
        var scenario = BeginBattle("FinePrint")
            .Do("somebody else is there", () => Game.Hire(new("Quillon")))
            .Wait(3)
            .Until("he falls", () =>
            {
                Game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
                time = Popup.TimeLeft.Value;
                return Game.IsHeroDead;
            })
            .Wait(1)
            .Expect("the clock and the enemies stand still", () => Popup.TimeLeft.Value - time < 0.1f && !EnemiesFight);
        Stage.Play((isReplaced
                ? scenario.Tap(Key.One)
                : scenario
                    .Until("he can go on", static () => Runtime.Current.Scenes.Find<RespawnView>() is not null)
                    .Do("revive him", static () => Runtime.Current.Scenes.Find<RespawnView>()!.ViewModel.Respawn.Execute()))
            .Until("the same battle goes on", () => Popup.TimeLeft.Value > time + 1f && Game.HasControl)
            .Expect("with its enemies and its popup", () => EnemiesFight
                && Runtime.Current.Scenes.Find<DefendObjectMissionPopupView>() is not null));
    }

    private Scenario BeginBattle(string mission) => _run.Begin(mission)
        .Do("go there", () => Game.Teleport(_run.Place - Maths.Forward * 9f, Maths.Forward))
        .Wait(1)
        .Screenshot("waiting")
        .Until("she has been talked to and works", () => _run.PlayUntil(Ally is not null), within: 60)
        .Screenshot("working");
}
