using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Movement.Anchors;

namespace Skyline.Play.Tests;

/// <summary>The ways through the city, played by keys in the real game.</summary>
public sealed class MovementScenarios
{
    private readonly Roamer _player = new();

    [Fact]
    public void From_the_street_up_a_house_and_onto_its_roof()
    {
        var house = FindHouse(40f, 60f);
        var wall = new Vector2(house.Volumes[0].Area.Center.X, house.Volumes[0].Area.MinZ);
        var last = Vector3.Zero;
        Stage.Play(_player.Begin("Up a house")
            .Do("stand before a house", () => _player.Put(new Vector3(wall.X, 0f, wall.Y - 8f), Vector3.UnitZ))
            .Wait(0.5)
            .Do("run", () => Roamer.Press(Key.W))
            .Until("he runs up the wall", () => _player.State == "WallRunning", within: 2)
            .Expect("moving leaves no garbage", () => Roamer.MeasureGarbage(_player.Hero.Movement.OnUpdate) == 0)
            .Do("watch", () => last = _player.Position)
            .Always("he goes on", 1.5, IsGoingOn)
            .Picture("on the wall")
            .Always("he never stops", house.Height / 13f - 1f, IsGoingOn)
            .Until("he runs on over the roof", () => _player.State == "Grounded", within: 2)
            .Do("stop", () => Roamer.Release(Key.W))
            .Wait(0.5)
            .Expect("he stands on the roof", () => _player.State == "Grounded" && MathF.Abs(_player.Position.Y - house.Height) < 0.1f)
            .Picture("on the roof"));

        bool IsGoingOn()
        {
            var step = Vector3.Distance(last, _player.Position);
            last = _player.Position;
            return step > 0.08f || _player.State == "Grounded";
        }
    }

    [Fact]
    public void A_jump_out_of_a_run_goes_on_into_the_run()
    {
        var street = Roamer.Plan.Streets.First(static street => street is { IsBridge: false, Length: > 90f });
        var direction = new Vector3(street.Direction.X, 0f, street.Direction.Y);
        var middle = new Vector3(street.Roadway.Center.X, 0f, street.Roadway.Center.Y);
        Stage.Play(_player.Begin("A jump")
            .Do("stand in a street", () => _player.Put(middle - direction * 40f, direction))
            .Wait(0.3)
            .Do("run", () => Roamer.Press(Key.W))
            .Wait(0.6)
            .Do("jump", () => Roamer.Press(Key.Space))
            .Wait(0.1)
            .Do("let go of the key", () => Roamer.Release(Key.Space))
            .Until("he is well above the ground", () => _player.Position.Y > 2f, within: 1)
            .Picture("jumping")
            .Until("he runs again", () => _player.State == "Grounded" && _player.Position.Y < 0.1f, within: 3)
            .Wait(0.1)
            .Expect("he has kept his speed", () => _player.Hero.Body.HorizontalVelocity.Length() > 9f));
    }

    [Fact]
    public void A_fall_of_sixty_metres_ends_in_a_crouch()
    {
        Stage.Play(_player.Begin("A long fall")
            .Do("let go in the air", () => _player.Put(_player.Position + Vector3.UnitY * 60f, Vector3.UnitZ))
            .Until("he falls", () => _player.State == "FreeFall", within: 0.1)
            .Until("he meets the ground", () => _player.State == "FreeFallLanding", within: 3)
            .Expect("it took two seconds and a bit", () => _player.Seconds is > 2f and < 2.6f)
            .Picture("landing")
            .Until("he crouches", () => _player.State == "SittingCrouch", within: 1)
            .Do("walk", () => Roamer.Press(Key.W))
            .Until("he runs on", () => _player.State == "Grounded" && _player.Hero.Body.HorizontalVelocity.Length() > 9f, within: 0.6));
    }

    [Fact]
    public void A_pull_to_an_edge_a_rest_and_a_drop()
    {
        var edge = FindEdge();
        var anchor = Vector3.Zero;
        Stage.Play(_player.Begin("Perching")
            .Do("look at a house", () => _player.Put(edge with { Y = 0f, Z = edge.Z - 16f }, Vector3.UnitZ))
            .Until("there is something to hold on to", () => _player.Service<IWebPositionProvider>().HasZipPoint, within: 2)
            .Do("pull", () =>
            {
                anchor = _player.Service<IWebPositionProvider>().CurrentZipPoint.Point;
                Roamer.Press(Key.E);
            })
            .Wait(0.05)
            .Do("let go of the key", () => Roamer.Release(Key.E))
            .Until("he perches", () => _player.State == "SittingOnPillar", within: 3)
            .Expect("he is there", () => Vector3.Distance(_player.Position, anchor) < 1f)
            .Always("he rests", 1, () => _player.State == "SittingOnPillar")
            .Picture("perched")
            .Do("step back", () => Roamer.Press(Key.S))
            .Until("he drops", () => _player.State == "FreeFall", within: 1)
            .Do("let go", () => Roamer.Release(Key.S))
            .Until("he stands below", () => _player.State == "Grounded" && _player.Position.Y < 0.1f, within: 4));
    }

    internal static Building FindHouse(float lowest, float highest) => Roamer.Plan.Buildings.First(house =>
        house.Height > lowest && house.Height < highest
        && house.Volumes.All(volume => volume.Area == house.Volumes[0].Area)
        && Roamer.IsFree(new Vector2(house.Volumes[0].Area.Center.X, house.Volumes[0].Area.MinZ), -Vector2.UnitY, 14f));

    /// <summary>The low edge of a roof above an open street.</summary>
    private static Vector3 FindEdge() => Roamer.Plan.Anchors.First(static anchor =>
        anchor.Y is > 6f and < 12f && Roamer.IsFree(new Vector2(anchor.X, anchor.Z - 1f), -Vector2.UnitY, 22f));
}
