using System.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Movement.Anchors;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Touring;

/// <summary>Traps that a long play falls into only now and then.</summary>
public sealed class TrapScenarios
{
    private readonly GameDriver _player = new();

    private bool IsOutside => GameDriver.Plan.HeightAt(_player.Position.ToHorizontalVector2()) <= _player.Position.Y + 1f;

    [Fact]
    public void A_jump_off_a_lamp_does_not_lead_through_the_wall_behind_it()
    {
        var lamp = GameDriver.Plan.Anchors.First(static anchor => anchor.Y < 7f && anchor.ToHorizontalVector2() is var position
            && GameDriver.Plan.HeightAt(position) == 0f && GameDriver.Plan.HeightAt(position + Vector2.UnitY * 3f) > 12f
            && GameDriver.IsFree(position, -Vector2.UnitY, 10f));
        Stage.Play(_player.Begin("Off a lamp")
            .Do("look at the lamp", () => _player.Teleport(lamp with { Y = 0f, Z = lamp.Z - 9f }, Vector3.UnitZ))
            .Until("it is the hold", () => _player.Service<IWebPositionProvider>() is { HasZipPoint: true } holds
                && Vector3.Distance(holds.CurrentZipPoint.Point, lamp) < 1f, within: 2)
            .Do("zip and hold on to the key", () => GameDriver.Press(Key.E))
            .Always("he stays outside", 3, () => IsOutside));
    }
}
