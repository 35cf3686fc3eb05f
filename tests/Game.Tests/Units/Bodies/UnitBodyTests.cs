using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;

namespace Skyline.Tests.Units.Bodies;

public sealed class UnitBodyTests : UnitTest
{
    [Fact]
    public void A_body_falls_up_to_its_limit_and_only_while_gravity_is_on()
    {
        var (_, body) = NewBody(new Vector3(0f, 50f, 0f));
        body.Velocity = new Vector3(3f, 0f, 0f);
        body.ApplyGravity(0.5f);
        Assert.Equal(new Vector3(3f, -10f, 0f), body.Velocity);

        body.Velocity = new Vector3(0f, -FallSpeed - 10f, 0f);
        body.ApplyGravity(0.25f);
        Assert.Equal(-FallSpeed - 5f, body.Velocity.Y);

        body.Gravity = false;
        body.ApplyGravity(1f);
        Assert.Equal(-FallSpeed - 5f, body.Velocity.Y);
        Assert.Equal(0f, body.CalculatedMaxFallSpeed);
    }

    [Fact]
    public void The_capsule_follows_the_way_of_moving_but_not_during_a_skill()
    {
        var (unit, body) = NewBody(default);
        var attributes = unit.State.Attributes;
        body.Radius = 0.7f;

        attributes.TryApply([UnitAttributesUtility.GlidingInAir, UnitAttributesUtility.WallRunning]);
        Assert.Equal(0.4f, body.Height);
        attributes.TryApply(UnitAttributesUtility.UsingSkill);
        attributes.TryRemove(UnitAttributesUtility.GlidingInAir);
        Assert.Equal(0.4f, body.Height);
        attributes.TryRemove(UnitAttributesUtility.UsingSkill);
        Assert.Equal(0.3f, body.Height);

        attributes.TryRemove(UnitAttributesUtility.WallRunning);
        Assert.Equal((2f, 0.7f), (body.Height, body.Radius));
    }

    [Fact]
    public void A_fall_begins_where_the_unit_left_the_ground()
    {
        var (unit, body) = NewBody(new Vector3(0f, 20f, 0f));
        body.ForceMoveTo(new Vector3(0f, 30f, 0f));
        unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        foreach (var height in new[] { 20f, 10f })
        {
            body.ForceMoveTo(new Vector3(0f, height, 0f));
            unit.State.Attributes.TryApply(new UnitAttribute($"Other {height}"));
        }

        Assert.Equal(30f, body.StartFallingPosition.Y);
    }

    [Fact]
    public void An_enemy_climbs_steps_stops_at_walls_and_knows_the_ground()
    {
        Block(new Vector3(0f, -0.5f, 0f), new Vector3(100f, 1f, 100f));
        Block(new Vector3(0f, 0.2f, 5f), new Vector3(100f, 0.4f, 2f));
        Block(new Vector3(10f, 2f, 0f), new Vector3(1f, 4f, 2f));
        var (_, body) = NewBody(default, UnitType.Enemy);

        body.Move(new Vector3(0f, -1f, 0f));
        Assert.True(body.IsGrounded);
        Assert.Equal(0f, body.Position.Y, 3);

        body.Move(new Vector3(0f, -1f, 4.5f));
        body.Move(new Vector3(0f, -1f, 0f));
        Assert.Equal(0.4f, body.Position.Y, 3);

        body.ForceMoveTo(new Vector3(9.2f, 0f, 0f));
        body.Move(new Vector3(1f, 0f, 0f));
        Assert.Equal(9.2f, body.Position.X, 3);
    }

    [Fact]
    public void A_body_reports_its_destruction_and_stays_readable()
    {
        var (unit, body) = NewBody(new Vector3(1f, 2f, 3f));
        body.OnUnitDisable += gone => Story.Add($"disabled {gone == unit}");
        body.OnUnitDestroyed += gone => Story.Add($"destroyed {gone == unit}");
        body.Destroy();
        Frames(1);

        Assert.Equal("disabled True destroyed True", Told());
        Assert.Equal((new Vector3(1f, 2f, 3f), Vector3.UnitZ), (body.Position, body.Forward));
        Assert.Null(body.Transform);
    }

    private (StubUnit Unit, UnitBody Body) NewBody(Vector3 position, UnitType team = UnitType.Player)
    {
        var body = new UnitBody
        {
            BaseCollider = Capsule(2f),
            ClimbCollider = Capsule(0.2f),
            WallRunningCollider = Capsule(0.3f),
            GlideCollider = Capsule(0.4f),
        };
        var unit = NewUnit(position, team, new CharacterController(), body);
        unit.Body = body;
        return (unit, body);
    }

    private static CharacterControllerConfig Capsule(float height) =>
        new() { Center = new Vector3(0f, height / 2f, 0f), Height = height, Radius = MathF.Min(height / 2f, 0.5f) };
}
