using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Missions;

/// <summary>Enemies whom the player has lost from view, and fights that he has left.</summary>
public sealed class LostOpponentScenarios
{
    private readonly MissionRun _run = new();

    private static bool IsAnybodyMarked => HudDriver.Shown<IndicatorView>()
        .Any(static marker => marker.ViewModel.Target.Value?.GetInParents<IUnit>() is { Team: UnitType.Enemy });

    [Fact]
    public void Who_has_struck_nobody_for_a_while_is_shown_who_is_left() => _run.Begin("NotYours")
        .Until("he strikes somebody", () => _run.PlayUntil(
            _run.Game.Service<IActiveEnemyProvider>().AliveEnemies.Any(static enemy => enemy.Health.Normalize < 1f)), within: 60)
        .Expect("nobody needs a marker", () => !IsAnybodyMarked)
        .Do("he gets away from them", () => _run.Game.Teleport(_run.Game.Position - Maths.Forward * 12f, -Maths.Forward))
        .Until("they are marked", () => IsAnybodyMarked, within: 4)
        .Screenshot("lost opponents")
        .Play();

    [Theory]
    [InlineData("HeavyGoods")]
    [InlineData("ThinAir")]
    public void Who_leaves_a_fight_at_which_he_has_arrived_is_led_back(string mission) => _run.Begin(mission)
        .Do("arrive", () => _run.Game.Teleport(_run.Place, Maths.Forward))
        .Until("the cutscene begins", () => !_run.Game.HasControl, within: 5)
        .Until("the fight begins", () => _run.PlayUntil(_run.Game.HasControl), within: 60)
        .Do("leave", () => _run.Game.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward))
        .Until("its marker shows the way", () => HudDriver.Shown<IndicatorView>().Any(marker => !marker.ViewModel.IsHide.Value
            && marker.ViewModel.Target.Value is { } target && Vector3.Distance(target.Position, _run.Place) < 1f))
        .Play();
}
