using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;

namespace Skyline.Play.Tests.Missions;

/// <summary>Enemies out of the picture.</summary>
public sealed class ReinforcementScenarios
{
    private readonly MissionRun _run = new();

    private static IUnit? PointedAt => HudDriver.Shown<IndicatorView>()
        .Select(static marker => marker.ViewModel.Target.Value?.GetInParents<IUnit>()).FirstOrDefault(static unit => unit?.Team == UnitType.Enemy);

    [Fact]
    public void Who_comes_up_out_of_the_picture_is_pointed_at_until_the_player_sees_him() => _run.Begin("NotYours")
        .Until("two more come up behind the player's back", () =>
        {
            Look(-Maths.Forward);
            return _run.PlayUntil(PointedAt is not null);
        }, within: 60)
        .Until("he sees them", () =>
        {
            Look(PointedAt is { } enemy ? enemy.Body.Position - _run.Game.Hero.Body.Position : Maths.Forward);
            return PointedAt is null;
        }, within: 1)
        .Do("he gets away from all of them", () => _run.Game.Teleport(Middle + Maths.Forward * 12f, Maths.Forward))
        .Until("the nearest is pointed at when he sees none of them", () =>
        {
            Look(_run.Game.Hero.Body.Position - Middle);
            return PointedAt is not null;
        }, within: 1)
        .Play();

    private Vector3 Middle
    {
        get
        {
            var enemies = _run.Game.Service<IActiveEnemyProvider>().AliveEnemies;
            return enemies.Aggregate(Vector3.Zero, static (sum, enemy) => sum + enemy.Body.Position) / enemies.Count;
        }
    }

    private void Look(Vector3 direction) =>
        _run.Game.Service<ICameraManager>().PlayerCamera.AxisRotations = new Vector2(Maths.Heading(direction), 0.5f);
}
