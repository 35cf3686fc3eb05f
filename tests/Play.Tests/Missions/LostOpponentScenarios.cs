using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Play.Tests.Hud;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;

namespace Skyline.Play.Tests.Missions;

/// <summary>Enemies whom the player has lost from view.</summary>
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
}
