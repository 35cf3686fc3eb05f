using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;
using Skyline.Units.Props;
using Skyline.Utilities.Lighting;
using Skyline.World.HeroSense;
using Skyline.World.Interaction;

namespace Skyline.Play.Tests.Missions;

/// <summary>A mission in which a boss talks before and after his fight.</summary>
[Trait("Length", "Long")]
public sealed class BossMissionScenarios
{
    private readonly MissionRun _run = new();

    private static string? Light => VisualSetter.Instance?.Palette?.Name;

    private static List<BreakableObject> Breakables => Runtime.Current.Scenes.FindAll<BreakableObject>();

    private static IndicatorView[] Markers =>
        [.. HudDriver.Shown<IndicatorView>().Where(static marker => marker.CanvasGroup.Opacity > 0f)];

    private static IUnit Speaker => Runtime.Current.Scenes.FindAll<UnitInteractionController>().Single().Unit;

    private IUnit? Boss => _run.Game.Service<IActiveEnemyProvider>().AliveEnemies.FirstOrDefault();

    [Fact]
    public void The_boss_waits_until_he_has_spoken_and_has_the_last_word()
    {
        var game = _run.Game;
        _run.Begin("OtherBusiness")
            .Until("the talk takes control", () => !game.HasControl, within: 5)
            .Wait(3)
            .Screenshot("before")
            .Expect("he isn't outlined as a target", () => Boss!.Animator.SkinTransform!.Require<Highlight>() is { IsOutlined: false })
            .Until("the fight begins", () => _run.PlayUntil(game.HasControl), within: 60)
            .Expect("nobody was hurt meanwhile", () => game.Hero.Health.Normalize == 1f && Boss!.Health.Normalize == 1f)
            .Tap(Key.V)
            .Until("the hero sense shows him", () => HudDriver.Shown<HeroSenseEnemy>() is [{ IsHighlighted: true }], within: 2)
            .Do("the hero gets away from him", () => game.Teleport(game.Position - Maths.Forward * 8f, Maths.Forward))
            .Wait(0.3)
            .Screenshot("marked")
            .Expect("he has a marker", () => Markers.Length == 1)
            .Always("nobody and nothing else has one", 6, () => Array.TrueForAll(
                Markers, marker => marker.ViewModel.Target.Value!.GetInParents<IUnit>() == Boss))
            .Until("the boss attacks", () => _run.PlayUntil(Boss!.State.Threat > 0.6f), within: 6)
            .Screenshot("tell")
            .Until("he is beaten", () => _run.PlayUntil(Boss is not { Health.Normalize: > 0f }), within: 300)
            .Wait(1)
            .Screenshot("fallen")
            .Until("he has the last word", () => !game.HasControl, within: 2)
            .Wait(0.2)
            .Expect("his bar and his marker have gone", static () =>
                HudDriver.Shown<HealthBarView>().Length == 0 && Markers.Length == 0)
            .Wait(13)
            .Screenshot("after")
            .Expect("he is still on his knee", static () => Speaker.Animator.SkinTransform!.Require<Animator>().IsPlayingAction)
            .Until("the mission is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 60)
            .Run();
    }

    [Theory]
    [InlineData("OtherBusiness")]
    [InlineData("Refused")]
    public void The_briefing_that_his_talk_has_covered_can_be_read_afterwards(string mission) => _run.Begin(mission)
        .Until("the talk takes control", () => !_run.Game.HasControl, within: 5)
        .Until("the fight begins", () => _run.PlayUntil(_run.Game.HasControl), within: 60)
        .Always("it is there", 5, static () => HudDriver.Shown<DialoguePopupView>() is [{ Panel.Object.IsActive: true }])
        .Run();

    [Fact]
    public void Every_fight_begins_with_the_boss_ahead()
    {
        var scenario = _run.Begin("Express");
        foreach (var mission in new[] { "OtherBusiness", "OverBudget", "SideEffects", "FullBoil", "Grounded", "Refused" })
        {
            scenario.Do("look elsewhere", () => _run.Game.Service<ICameraManager>().PlayerCamera.AxisRotations = new(137f, 0.5f))
                .Do($"start {mission}", () => _run.JumpTo(mission))
                .Wait(2)
                .Until("the fight begins", () => _run.PlayUntil(_run.Game.HasControl && Boss is not null), within: 60)
                .Screenshot(mission)
                .Expect("he is ahead", () => IsInMiddle(Boss!));
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void The_last_boss_s_helpers_join_in_wherever_the_duel_has_moved_to() => _run.Begin("Refused")
        .Until("he has spoken", () => _run.PlayUntil(_run.Game.HasControl && Boss is not null), within: 90)
        .Do("the duel moves away", () =>
        {
            UnitUtils.MadeInvulnerable(_run.Game.Hero);
            _run.Game.Teleport(_run.Place + new Vector3(18f, 0f, 17f), -Maths.Forward);
            Boss!.Body.Transform!.Position = _run.Game.Position - Maths.Right * 3f;
        })
        .Wait(3)
        .Do("hurt him", () => Boss!.Health.Subtract((int)(Boss.Health.MaxHp * 0.55f)))
        .Until("all three fight", () => _run.Game.Service<IActiveEnemyProvider>().AliveEnemies is { Count: 3 } enemies
            && enemies.All(static enemy => enemy.Body.Transform!.Require<EnemyController>().Data!.Target is not null), within: 12)
        .Run();

    [Fact]
    public void A_boss_and_his_place_are_as_new_on_the_next_try()
    {
        var (scenario, breakables) = (_run.Begin("Refused"), 0);
        scenario.Do("look round", () => breakables = Breakables.Count);
        for (var attempt = 1; attempt <= 2; attempt++)
        {
            scenario.Until("he has spoken", () => _run.PlayUntil(_run.Game.HasControl && Boss is not null), within: 90)
                .Expect("it is dawn", static () => Light == "Dawn")
                .Expect("everything is whole", () => Breakables.Count == breakables)
                .Do("hurt him", () => Boss!.Health.Subtract((int)(Boss.Health.MaxHp * 0.6f)))
                .Do("break everything", static () => Breakables.ForEach(static thing => thing.TakeHit(new DamageObject())))
                .Until("the sun rises", static () => Light == "Sunrise", within: 2)
                .Screenshot($"sunrise {attempt}")
                .Do("try again", () => _run.Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
                .Until("it is dawn again", static () => Light == "Dawn", within: 20);
        }

        scenario.Run();
    }

    private static bool IsInMiddle(IUnit unit) =>
        Runtime.Current.Cameras.Output.WorldToViewport(unit.Animator.GetBone(HumanBone.Hips)!.Position)
            is { X: > 0.3f and < 0.7f, Y: > 0.25f and < 0.75f, Z: > 0f };
}
