using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Physics;

public class CharacterControllerTests : PhysicsScene
{
    private const float FallSpeed = 55f;

    public static readonly TheoryData<float> FrameRates = [30f, 60f, 144f];

    public static readonly MatrixTheoryData<float, float> Slopes = new([30f, 60f, 144f], [-40f, -15f, 15f, 40f]);

    private CharacterController Walker(Vector3 position, Quaternion? rotation = null) =>
        Put(new CharacterController { Radius = 0.4f, Height = 1.8f, Center = new Vector3(0f, 0.9f, 0f) }, position, rotation);

    private static Vector3 Pressed(float x, float z, float frameRate) => new Vector3(x, -FallSpeed, z) / frameRate;

    [Theory]
    [MemberData(nameof(FrameRates))]
    public void Pressed_down_on_flat_ground_with_seams_it_keeps_height_and_speed(float frameRate)
    {
        for (var x = 0; x < 50; x++)
        {
            for (var z = 0; z < 3; z++)
            {
                PutBox(new Vector3(x * 7f, -1f, z * 3f - 3f), new Vector3(7f, 2f, 3f));
            }
        }

        var walker = Walker(new Vector3(0f, 0.3f, 0f));
        walker.Move(Pressed(0f, 0f, frameRate));
        var start = walker.Object.Position;

        for (var frame = 1; frame <= 1000; frame++)
        {
            walker.Move(Pressed(9f, MathF.Sin(frame * 0.02f), frameRate));
            Assert.Equal(start.Y, walker.Object.Position.Y, 0.001f);
            Assert.True(walker.IsGrounded);
        }

        Assert.InRange(start.Y, 0f, 0.005f);
        Assert.Equal(9f * 1000f / frameRate, walker.Object.Position.X - start.X, 0.01f * 9f * 1000f / frameRate);
    }

    [Theory]
    [MemberData(nameof(Slopes))]
    public void Pressed_down_on_a_slope_it_keeps_to_the_ground_and_to_its_speed(
        float frameRate, float degrees)
    {
        var rotation = Maths.Euler(0f, 0f, degrees);
        for (var part = 0; part < 60; part++)
        {
            PutBox(Vector3.Transform(new Vector3(part * 8f, -1f, 0f), rotation), new Vector3(8f, 2f, 8f), rotation);
        }

        var rise = MathF.Tan(degrees * Maths.DegreesToRadians);
        var walker = Walker(new Vector3(1f, rise + 0.3f, 0f));
        walker.Move(Pressed(0f, 0f, frameRate));
        var start = walker.Object.Position;

        for (var frame = 1; frame <= 1000; frame++)
        {
            walker.Move(Pressed(9f, 0f, frameRate));
            var offset = walker.Object.Position - start;
            Assert.Equal(offset.X * rise, offset.Y, 0.001f);
            Assert.Equal(9f * frame / frameRate, offset.X, 0.01f * 9f * frame / frameRate);
            Assert.True(walker.IsGrounded);
        }
    }

    [Theory]
    [MemberData(nameof(FrameRates))]
    public void Pressed_down_it_walks_stairs_up_and_down_at_its_speed(float frameRate)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(1000f, 2f, 8f));
        for (var step = 0; step < 20; step++)
        {
            PutBox(new Vector3(20f + step * 2f, step * 0.125f, 0f), new Vector3(2f, 0.25f + step * 0.25f, 8f));
        }

        var walker = Walker(new Vector3(0f, 0.1f, 0f));
        var seconds = 0f;
        var highest = 0f;
        for (var frame = 1; frame <= 1000; frame++)
        {
            walker.Move(Pressed(5f, 0f, frameRate));
            seconds += 1f / frameRate;
            highest = MathF.Max(highest, walker.Object.Position.Y);
            Assert.Equal(5f * seconds, walker.Object.Position.X, 0.01f * 5f * seconds);
        }

        Assert.Equal(frameRate > 100f ? 1.95f : 5f, highest, 0.5f);
    }

    [Fact]
    public void Walls_steep_slopes_and_high_steps_stop_it_and_it_slides_along()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(100f, 2f, 100f));
        PutBox(new Vector3(5f, 0.3f, 0f), new Vector3(2f, 0.6f, 100f));
        PutBox(new Vector3(0f, 0f, 8f), new Vector3(20f, 4f, 4f), Maths.Euler(-60f, 0f, 0f));
        var walker = Walker(Vector3.Zero);

        for (var frame = 0; frame < 300; frame++)
        {
            walker.Move(Pressed(4f, 2f, 60f));
        }

        var end = walker.Object.Position;
        Assert.InRange(end.X, 3.5f, 3.61f);
        Assert.InRange(end.Y, 0f, 0.4f);
        Assert.InRange(end.Z, 3f, 6f);
    }

    [Fact]
    public void Nothing_thin_is_passed_at_full_speed_in_any_direction()
    {
        PutBox(Vector3.Zero, new Vector3(20f, 0.05f, 60f));
        PutBox(new Vector3(5f, 5f, 0f), new Vector3(0.05f, 10f, 60f));

        for (var height = 0.6f; height < 3f; height += 0.31f)
        {
            var walker = Walker(new Vector3(0f, height, 0f));
            for (var frame = 0; frame < 30; frame++)
            {
                walker.Move(new Vector3(60f, -60f, 60f * MathF.Sin(frame)) / 10f);
            }

            Assert.InRange(walker.Object.Position.Y, 0.02f, 0.04f);
            Assert.InRange(walker.Object.Position.X, 4.5f, 4.6f);
            walker.Object.Destroy();
        }
    }

    [Fact]
    public void Its_up_axis_may_be_a_walls_normal()
    {
        PutBox(new Vector3(-1f, 0f, 0f), new Vector3(2f, 100f, 100f));
        var walker = Walker(new Vector3(0.3f, 0f, 0f), Maths.LookRotation(Vector3.UnitY, Vector3.UnitX));

        for (var frame = 0; frame < 200; frame++)
        {
            walker.Move(new Vector3(-FallSpeed, 6f, 0f) / 60f);
        }

        Assert.True(walker.IsGrounded);
        Assert.InRange(walker.Object.Position.X, 0f, 0.005f);
        Assert.Equal(20f, walker.Object.Position.Y, 0.2f);
    }

    [Fact]
    public void It_respects_the_layer_table_ignored_pairs_and_its_collision_flag()
    {
        var wall = PutBox(new Vector3(2f, 0f, 0f), new Vector3(1f, 10f, 10f), layer: 5);
        var walker = Walker(Vector3.Zero);

        Assert.Equal(1.1f, Reached(), 0.01f);
        World.Layers.SetCollision(0, 5, false);
        Assert.Equal(4f, Reached());
        World.Layers.SetCollision(0, 5, true);
        walker.Ignore(wall);
        Assert.Equal(4f, Reached());
        walker.Ignore(wall, isIgnored: false);
        walker.DetectsCollisions = false;
        Assert.Equal(4f, Reached());

        float Reached()
        {
            walker.Object.Position = Vector3.Zero;
            walker.Move(new Vector3(4f, 0f, 0f));
            return walker.Object.Position.X;
        }
    }

    [Fact]
    public void Where_a_slope_runs_up_under_a_ceiling_it_slides_along_the_crease()
    {
        var rotation = Maths.Euler(0f, 0f, 30f);
        PutBox(Vector3.Transform(new Vector3(0f, -1f, 0f), rotation), new Vector3(40f, 2f, 100f), rotation);
        PutBox(new Vector3(0f, 4f, 0f), new Vector3(40f, 2f, 100f));
        var walker = Walker(new Vector3(0f, 0.3f, 0f));

        for (var frame = 0; frame < 120; frame++)
        {
            walker.Move(Pressed(8f, 5f, 60f));
        }

        Assert.Equal(1.2f, walker.Object.Position.Y, 0.01f);
        Assert.Equal(10f, walker.Object.Position.Z, 0.1f);
    }

    [Fact]
    public void It_depenetrates_from_walls_and_reports_its_hits()
    {
        var wall = PutBox(Vector3.Zero, new Vector3(2f, 10f, 10f));
        var wallEar = wall.Object.Add(new Ear());
        var walker = Walker(new Vector3(0.8f, 0f, 0f));
        var ear = walker.Object.Add(new Ear());

        walker.Move(Vector3.Zero);
        Assert.Equal(1.4f, walker.Object.Position.X, 0.01f);
        walker.Move(new Vector3(-1f, 0f, 0f));

        Assert.Equal([wall, wall], ear.Heard);
        Assert.Empty(wallEar.Heard);
    }

    [Theory]
    [InlineData(false, 0f)]
    [InlineData(true, 0f)]
    [InlineData(false, 0.5f)]
    public void Who_becomes_solid_inside_another_is_led_out_slowly_and_not_through_a_railing(bool hasRailing, float height)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(20f, 2f, 20f));
        PutBox(new Vector3(hasRailing ? 0.6f : 5f, 0.5f, 0f), new Vector3(0.1f, 1f, 20f));
        Walker(Vector3.Zero);
        var walker = Walker(new Vector3(-5f, height, 0f));
        walker.Move(Vector3.Zero);
        walker.Object.Position = new Vector3(0.1f, height, 0f);
        walker.Object.Layer = 1;

        for (var frame = 0; frame < 30; frame++)
        {
            var before = walker.Object.Position;
            Frames(1);
            walker.Move(Vector3.Zero);
            walker.Move(Vector3.Zero);
            Assert.InRange(Vector3.Distance(walker.Object.Position, before), 0f, 0.1f);
        }

        Assert.Equal(hasRailing ? 0.15f : 0.8f, walker.Object.Position.X, 0.01f);
    }

    [Fact]
    public void Who_steps_up_above_a_head_stands_on_the_step_and_not_on_the_head()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(20f, 2f, 20f));
        PutBox(new Vector3(5.5f, 0.15f, 0f), new Vector3(10f, 0.3f, 20f));
        Walker(new Vector3(0f, -0.9f, 0f));
        var walker = Walker(new Vector3(-5f, 0f, 0f));
        walker.StepHeight = 0.6f;
        walker.Move(Vector3.Zero);
        walker.Object.Position = new Vector3(0.05f, 0f, 0f);
        walker.Object.Layer = 1;

        for (var frame = 0; frame < 30; frame++)
        {
            Frames(1);
            walker.Move(new Vector3(0.05f, -0.05f, 0f));
            Assert.InRange(walker.Object.Position.Y, 0f, 0.31f);
        }

        Assert.Equal(0.3f, walker.Object.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(0.3f)]
    [InlineData(0.75f)]
    public void Nobody_stands_on_a_head_or_hangs_between_it_and_a_wall(float aside)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(20f, 2f, 20f));
        PutBox(new Vector3(aside + 0.91f, 5f, 0f), new Vector3(1f, 10f, 20f));
        Walker(Vector3.Zero);
        var walker = Walker(new Vector3(aside, 3f, 0f));

        for (var frame = 1; frame <= 20; frame++)
        {
            walker.Move(new Vector3(0f, -0.16f, 0f));
            Assert.Equal(MathF.Max(0f, 3f - frame * 0.16f), walker.Object.Position.Y, 0.01f);
        }

        Assert.True(walker.IsGrounded);
    }

    [Fact]
    public void Who_falls_onto_a_head_is_beside_it_before_he_lands()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(20f, 2f, 20f));
        Walker(Vector3.Zero);
        var walker = Walker(new Vector3(0.2f, 3f, 0f));

        for (var frame = 0; frame < 20 && !walker.IsGrounded; frame++)
        {
            Frames(1);
            walker.Move(Pressed(0f, 0f, 144f));
        }

        Assert.Equal(0.8f, walker.Object.Position.X, 0.01f);
    }

    private sealed class Ear : Component
    {
        public List<Collider> Heard { get; } = [];

        protected override void OnControllerHit(Collider other) => Heard.Add(other);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.395f, false)]
    public void An_edge_carries_its_feet_but_not_its_side(float aside, bool isCarried)
    {
        PutBox(new Vector3(-1f, 4.5f, 0f), new Vector3(2f, 1f, 4f));
        var walker = Walker(new Vector3(aside, 5.5f, 0f));
        walker.StepHeight = 0.6f;
        for (var frame = 0; frame < 30; frame++)
        {
            walker.Move(Pressed(0f, 0f, 60f));
        }

        Assert.Equal(isCarried, walker.IsGrounded);
        Assert.Equal(isCarried, walker.Object.Position.Y > 4f);
    }

    [Theory]
    [InlineData(0.78f, 1f)]
    [InlineData(0.79f, 20f)]
    public void Edges_carry_whoever_doesnt_fit_between_them(float gap, float otherHeight)
    {
        PutBox(new Vector3(-1f, 4.5f, 0f), new Vector3(2f, 1f, 4f));
        PutBox(new Vector3(1f + gap, 4f + otherHeight * 0.5f, 0f), new Vector3(2f, otherHeight, 4f));
        var walker = Walker(new Vector3(gap * 0.5f, 5.5f, 0f));
        walker.StepHeight = 0.6f;
        for (var frame = 0; frame < 30; frame++)
        {
            walker.Move(Pressed(0f, 0f, 60f));
        }

        Assert.True(walker.IsGrounded);
    }
}
