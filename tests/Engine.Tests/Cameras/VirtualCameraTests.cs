using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Tests.Physics;

namespace Skyline.Engine.Tests.Cameras;

public class VirtualCameraTests : PhysicsScene
{
    private Camera Output => Game.Cameras.Output;

    private SceneObject Hero(Vector3 position)
    {
        var hero = new SceneObject("hero") { Position = position };
        return Game.Scenes.Add(hero);
    }

    private T AddCamera<T>(T camera, Vector3 position = default) where T : VirtualCamera => Put(camera, position);

    private static Vector3 Moved(float speed, float frameTime, SceneObject hero, FreeLookCamera camera, Action frame)
    {
        for (var time = 0f; time < 2f - 0.001f; time += frameTime)
        {
            hero.Position += Vector3.UnitZ * speed * frameTime;
            frame();
        }

        return camera.Object.Position - hero.Position;
    }

    [Fact]
    public void A_hero_who_faces_ahead_sees_what_is_on_his_right_on_the_right_and_a_click_finds_it()
    {
        var thing = PutBox(new Vector3(2f, 1f, 4f), Vector3.One);
        AddCamera(new FreeLookCamera { Follow = Hero(Vector3.Zero), Horizontal = 0f });
        Game.Frame(FrameTime);
        var offscreen = new Camera { RenderTarget = new Texture("mirror", 64, 64), Position = Output.Position, Rotation = Output.Rotation };

        foreach (var (camera, width) in new[] { (Output, 1280f), (offscreen, 64f) })
        {
            var seen = camera.WorldToScreen(thing.Object.Position);
            Assert.InRange(seen.X, width * 0.5f, width);

            Assert.True(World.Raycast(camera.ScreenToRay(new Vector2(seen.X, seen.Y)), 50f, LayerMask.All, out var hit));
            Assert.Same(thing, hit.Collider);
        }
    }

    [Fact]
    public void The_free_look_camera_circles_on_orbits_that_are_read_anew_every_frame()
    {
        Orbit[] orbits = [new(5f, 2f), new(2f, 6f), new(0.5f, 3f)];
        var camera = AddCamera(new FreeLookCamera { Follow = Hero(new Vector3(10f, 0f, 0f)), Orbits = orbits });

        foreach (var (vertical, heading, expected) in new[]
        {
            (0f, 0f, new Vector3(10f, 0.5f, -3f)),
            (0.5f, 90f, new Vector3(4f, 2f, 0f)),
            (1f, -180f, new Vector3(10f, 5f, 2f)),
        })
        {
            camera.Vertical = vertical;
            camera.Horizontal = heading;
            Game.Frame(FrameTime);
            Assert.True(Vector3.Distance(expected, Output.Position) < 1e-3f, $"{expected} is not {Output.Position}");
            Assert.Equal(0f, Maths.DeltaAngle(heading, Maths.Heading(Output.Forward)), 0.01f);
        }

        orbits[0] = new Orbit(5f, 4f);
        camera.HorizontalInput = 3f;
        Game.Frame(FrameTime);
        Assert.Equal(4f, (Output.Position - camera.Follow!.Position).Flat().Length(), 0.01f);
        Assert.Equal(-177f, camera.Horizontal, 0.01f);
        Game.Frame(FrameTime * 2f);
        Assert.Equal(-171f, camera.Horizontal, 0.01f);
    }

    [Fact]
    public void It_trails_a_fast_hero_the_same_way_at_every_frame_rate()
    {
        var positions = new List<Vector3>();
        foreach (var rate in new[] { 30f, 60f, 144f })
        {
            var hero = Hero(Vector3.Zero);
            var camera = AddCamera(new FreeLookCamera { Follow = hero });
            Game.Frame(1f / rate);
            positions.Add(Moved(40f, 1f / rate, hero, camera, () => Game.Frame(1f / rate)));
            camera.Object.Destroy();
        }

        Assert.All(positions, position => Assert.True(Vector3.Distance(positions[0], position) < 0.05f));
        Assert.InRange(positions[0].Z, -9f, -7f);
    }

    /// <summary>A swing of 40 m/s along a street, close round the corner of a house, and on past lamp posts.</summary>
    [Theory]
    [InlineData(30f)]
    [InlineData(60f)]
    [InlineData(144f)]
    public void Round_a_corner_it_never_leaps_and_looks_where_the_player_does(float rate)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(400f, 2f, 400f));
        PutBox(new Vector3(30f, 30f, -30f), new Vector3(42f, 60f, 42f));
        PutBox(new Vector3(-30f, 30f, 0f), new Vector3(42f, 60f, 200f));
        PutBox(new Vector3(30f, 30f, 30f), new Vector3(42f, 60f, 42f));
        for (var x = 12f; x < 60f; x += 8f)
        {
            PutBox(new Vector3(x, 15f, -4.5f), new Vector3(0.25f, 30f, 0.25f), layer: 1);
        }

        var hero = Hero(new Vector3(6f, 12f, -60f));
        var camera = AddCamera(new FreeLookCamera { Follow = hero });
        var (heading, distance) = (0f, 0f);
        for (var travelled = 0f; travelled < 110f; travelled += 40f / rate)
        {
            (hero.Position, var turned) = Route(travelled);
            heading = Maths.Lerp(turned, heading, MathF.Exp(-2f / rate));
            camera.Horizontal = heading;
            Game.Frame(1f / rate);

            var head = hero.Position + Maths.Up * camera.SubjectHeight;
            var sight = Output.Position - head;
            var turn = MathF.Abs(Maths.DeltaAngle(heading, Maths.Heading(Output.Forward)));
            Assert.True(turn < 20f, $"{turn} degrees off at {travelled} m");
            Assert.True(sight.Length() > 3f, $"only {sight.Length()} m away at {travelled} m");
            Assert.True(travelled < 20f || MathF.Abs(sight.Length() - distance) < 20f / rate, $"a leap at {travelled} m");
            distance = sight.Length();
        }

        // Straight on, a quarter turn to the right with a radius of 8 m, straight on.
        static (Vector3 Position, float Heading) Route(float travelled)
        {
            const float Turn = MathF.PI * 4f;
            var angle = Math.Clamp((travelled - 48f) / 8f, 0f, MathF.PI / 2f);
            var position = new Vector3(6f + 8f * (1f - MathF.Cos(angle)), 12f, -12f + 8f * MathF.Sin(angle));
            position += new Vector3(MathF.Max(0f, travelled - 48f - Turn), 0f, MathF.Min(0f, travelled - 48f));
            return (position, angle * Maths.RadiansToDegrees);
        }
    }

    [Fact]
    public void A_passing_lamp_post_does_not_move_it()
    {
        for (var z = 0f; z < 60f; z += 7f)
        {
            PutBox(new Vector3(0.7f, 4f, z), new Vector3(0.25f, 8f, 0.25f));
        }

        var hero = Hero(Vector3.Zero);
        var camera = AddCamera(new FreeLookCamera { Follow = hero, Damping = Vector3.Zero });
        Game.Frame(FrameTime);
        var offset = camera.Object.Position - hero.Position;
        for (var i = 0; i < 300; i++)
        {
            hero.Position += Vector3.UnitZ * 0.15f;
            Game.Frame(FrameTime);
            Assert.True(Vector3.Distance(offset, camera.Object.Position - hero.Position) < 0.05f);
        }
    }

    [Fact]
    public void A_wall_along_which_he_runs_does_not_push_it_into_his_back()
    {
        PutBox(new Vector3(5.4f, 0f, 0f), new Vector3(10f, 20f, 200f));
        var hero = Hero(new Vector3(0f, 0f, -50f));
        AddCamera(new FreeLookCamera { Follow = hero });
        for (var frame = 0; frame < 120; frame++)
        {
            hero.Position += Vector3.UnitZ * (13f / 60f);
            Game.Frame(FrameTime);
            var distance = Vector3.Distance(Output.Position, hero.Position);
            Assert.True(distance > 4f, $"{distance} m away in frame {frame}");
        }
    }

    [Theory]
    [InlineData(20f, 1.8f, 1.8f)]
    [InlineData(20f, 5f, 2.4f)]
    [InlineData(3f, 1.8f, 1.5f)]
    public void It_glides_off_a_wall_beside_him_as_far_as_the_alley_allows(float alley, float clearance, float expected)
    {
        const float wall = -0.4f;
        PutBox(new Vector3(wall - 5f, 0f, 50f), new Vector3(10f, 20f, 100f));
        PutBox(new Vector3(wall + alley + 5f, 0f, 50f), new Vector3(10f, 20f, 100f));
        var hero = Hero(new Vector3(0f, 0f, -5f));
        var camera = AddCamera(new FreeLookCamera { Follow = hero, WallClearance = new WallClearance(clearance) });
        Game.Frame(FrameTime);
        for (var frame = 0; frame < 150; frame++)
        {
            var last = Output.Position.X;
            hero.Position += Vector3.UnitZ * (13f / 60f);
            Game.Frame(FrameTime);
            Assert.InRange(Output.Position.X - last, -0.01f, 0.09f);
            Assert.InRange(Output.WorldToViewport(hero.Position + Maths.Up).X, 0.35f, 0.65f);
        }

        Assert.Equal(expected, Output.Position.X - wall, 0.2f);
        Assert.Equal(0f, camera.Horizontal);
    }

    [Fact]
    public void Who_jumps_off_a_wall_towards_it_stays_in_the_picture()
    {
        var hero = Hero(new Vector3(0f, 40f, 0f));
        AddCamera(new FreeLookCamera { Follow = hero, Orbits = [new(3.6f, 3.8f), new(-0.9f, 4.2f), new(-2.2f, 2.8f)], Vertical = 0.1f });
        Game.Frame(FrameTime);
        for (var frame = 0; frame < 60; frame++)
        {
            hero.Position += new Vector3(0f, 9f - frame * 0.4f, -10f) * FrameTime;
            Game.Frame(FrameTime);
            Assert.InRange(Output.WorldToViewport(hero.Position).Y, 0.15f, 0.85f);
        }
    }

    /// <summary>A house or a van 0.8 m behind him, and for a corner one at his right. A van can't be seen through from behind.</summary>
    [Theory]
    [InlineData(10f, false)]
    [InlineData(10f, true)]
    [InlineData(2f, false)]
    public void It_looks_out_of_the_wall_behind_him_wherever_the_player_turns_it(float thickness, bool isInCorner)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(40f, 2f, 40f));
        PutBox(new Vector3(0f, 10f, -0.8f - thickness * 0.5f), new Vector3(40f, 20f, thickness));
        if (isInCorner)
        {
            PutBox(new Vector3(5.8f, 10f, 0f), new Vector3(10f, 20f, 40f));
        }

        var camera = AddCamera(new FreeLookCamera { Follow = Hero(Vector3.Zero), Horizontal = 0f });
        Frames(90);

        // Also from below, where the ground would be in its way.
        foreach (var (turn, height) in new[] { (2f, 0.5f), (-2f, 0f) })
        {
            camera.HorizontalInput = turn;
            camera.Vertical = height;
            Frames(20);
            for (var frame = 0; frame < 180; frame++)
            {
                var last = Output.Position;
                Frames(1);
                Assert.True(Vector3.Distance(last, Output.Position) < 0.5f, $"a leap of {Output.Position - last:0.0} in frame {frame}");
                Assert.Equal(0f, Maths.DeltaAngle(camera.Horizontal, Maths.Heading(Output.Forward)), 1f);
                var sight = Output.Position - Maths.Up * camera.SubjectHeight;
                Assert.True(sight.Length() > 2.4f && sight.Y < sight.Flat().Length() && Output.Position.Y > 0f, $"seen from {sight:0.0}");
                Assert.True(Output.Shows(Maths.Up * 1.7f), $"he is out of the picture, seen from {sight:0.0}");
            }
        }
    }

    /// <summary>Aslant, it would look out of the house behind him through the house's other wall.</summary>
    [Fact]
    public void Before_the_corner_of_a_house_it_swings_to_where_he_can_be_seen()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(40f, 2f, 40f));
        PutBox(new Vector3(5f - 0.35f, 10f, -5.6f), new Vector3(10f, 20f, 10f));
        var camera = AddCamera(new FreeLookCamera { Follow = Hero(Vector3.Zero), Horizontal = -40f });
        Frames(60);
        camera.HorizontalInput = 1f;
        for (var frame = 0; frame < 160; frame++)
        {
            var last = Output.Position;
            Frames(1);
            Assert.True(Vector3.Distance(last, Output.Position) < 0.5f, $"a leap of {Output.Position - last:0.0} in frame {frame}");
            var distance = Vector3.Distance(Output.Position, Maths.Up * camera.SubjectHeight);
            Assert.True(distance > 2.3f, $"{distance} m away in frame {frame}");
        }
    }

    /// <summary>Beside a house whose corner is at the origin, at rest and while he walks to and fro.</summary>
    [Theory]
    [InlineData(1.5f, -1f, 0f, -2f)]
    [InlineData(-1.5f, 1.5f, 1.2f, 2f)]
    [InlineData(2f, -2f, 6f, -2f)]
    public void Past_a_corner_the_player_turns_it_without_a_leap_or_a_tilt(float x, float z, float speed, float turn)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(80f, 2f, 80f));
        PutBox(new Vector3(-10f, 10f, -10f), new Vector3(20f, 20f, 20f));
        var hero = Hero(new Vector3(x, 0f, z));
        var camera = AddCamera(new FreeLookCamera { Follow = hero, Horizontal = 0f });
        Frames(30);
        camera.HorizontalInput = turn;
        for (var frame = 0; frame < 180; frame++)
        {
            var (position, forward) = (Output.Position, Output.Forward);
            hero.Position += Vector3.UnitZ * (frame / 30 % 2 == 0 ? speed : -speed) * FrameTime;
            Frames(1);
            Assert.True(Vector3.Distance(position, Output.Position) < 0.45f, $"a leap of {Output.Position - position:0.0} in frame {frame}");
            Assert.InRange(Maths.Angle(forward, Output.Forward), 0f, 5f);
        }
    }

    /// <summary>From within the one he has passed, the side of the next one is in its way.</summary>
    [Fact]
    public void It_keeps_its_distance_from_a_runner_who_passes_from_one_house_to_the_next()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(80f, 2f, 80f));
        PutBox(new Vector3(-10.4f, 10f, -10f), new Vector3(20f, 20f, 20f));
        PutBox(new Vector3(-10.4f, 10f, 10f), new Vector3(20f, 20f, 20f));
        var hero = Hero(Vector3.UnitZ * -6f);
        AddCamera(new FreeLookCamera { Follow = hero, Horizontal = 40f });
        Frames(60);
        for (var frame = 0; frame < 80; frame++)
        {
            hero.Position += Vector3.UnitZ * (9f / 60f);
            Frames(1);
            var distance = Vector3.Distance(Output.Position, hero.Position + Maths.Up * 1.4f);
            Assert.True(distance > 2f, $"{distance} m away in frame {frame}");
        }
    }

    /// <summary>He falls to the ground before a camera that looks up at him, and then stands below a bank that is higher than he.</summary>
    [Theory]
    [InlineData(0f)]
    [InlineData(2.2f)]
    public void The_ground_and_what_is_low_raise_it_instead_of_pushing_it_into_his_back(float bank)
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(40f, 2f, 40f));
        PutBox(new Vector3(0f, bank - 5f, -12.5f), new Vector3(40f, 10f, 20f));
        var hero = Hero(new Vector3(0f, 12f, 0f));
        AddCamera(new FreeLookCamera { Follow = hero, Orbits = [new(5f, 3.5f), new(-0.8f, 4.5f), new(-1.5f, 3f)] });
        Game.Frame(FrameTime);
        for (var frame = 0; frame < 60; frame++)
        {
            hero.Position = Vector3.UnitY * MathF.Max(0f, 12f - 0.5f * frame);
            Game.Frame(FrameTime);
            var distance = Vector3.Distance(Output.Position, hero.Position + Maths.Up * 1.2f);
            Assert.True(distance > 2.5f, $"{distance} m away in frame {frame}");
        }
    }

    [Fact]
    public void Who_runs_and_leaps_while_he_looks_up_sees_no_jerk()
    {
        PutBox(new Vector3(0f, -1f, 0f), new Vector3(400f, 2f, 400f));
        var hero = Hero(Vector3.Zero);
        AddCamera(new FreeLookCamera { Follow = hero, Vertical = 0f, Orbits = [new(4.6f, 3.3f), new(1.6f, 5f), new(-0.4f, 2.9f)] });
        var pitches = new List<float>();
        for (var frame = 0; frame < 300; frame++)
        {
            hero.Position = new Vector3(0f, 1.2f * MathF.Max(MathF.Sin(frame * 0.08f), 0f), frame * 9.4f * FrameTime);
            Game.Frame(FrameTime);
            pitches.Add(MathF.Asin(Output.Forward.Y) * Maths.RadiansToDegrees);
        }

        var turns = pitches.Skip(2).Zip(pitches.Skip(1), static (now, before) => now - before).ToList();
        Assert.All(turns.Skip(1).Zip(turns), static pair => Assert.InRange(pair.First - pair.Second, -2.5f, 2.5f));
    }

    [Fact]
    public void The_highest_priority_is_shown_and_among_equals_the_one_switched_on_last()
    {
        var changes = new List<(VirtualCamera, VirtualCamera?)>();
        Game.Cameras.Activated += (now, before) => changes.Add((now, before));
        var game = AddCamera(new FramingCamera { BlendTime = 0f }, new Vector3(1f, 0f, 0f));
        var skill = AddCamera(new FramingCamera { BlendTime = 0f, Priority = 5 }, new Vector3(2f, 0f, 0f));
        var cutscene = AddCamera(new FramingCamera { BlendTime = 0f }, new Vector3(3f, 0f, 0f));

        Assert.Equal(2f, Shown());
        skill.Object.IsActive = false;
        Assert.Equal(3f, Shown());
        game.Object.IsActive = false;
        game.Object.IsActive = true;
        Assert.Equal(1f, Shown());
        cutscene.Priority = 1;
        Assert.Equal(3f, Shown());
        Assert.Equal([(skill, null), (cutscene, skill), (game, cutscene), (cutscene, game)], changes);

        float Shown()
        {
            Game.Frame(FrameTime);
            return Output.Position.X;
        }
    }

    [Fact]
    public void A_blend_is_smooth_starts_from_the_current_view_and_can_be_cut()
    {
        AddCamera(new FramingCamera { FieldOfView = 40f }, Vector3.Zero);
        Game.Frame(FrameTime);
        var second = AddCamera(new FramingCamera { FieldOfView = 80f, BlendTime = 1f, PointOfView = new PointOfView { Horizontal = 90f } },
            new Vector3(10f, 0f, 0f));
        var x = 0f;
        for (var i = 0; i < 30; i++)
        {
            Game.Frame(FrameTime);
            Assert.InRange(Output.Position.X - x, 0f, 0.3f);
            x = Output.Position.X;
        }

        Assert.Equal((5f, 60f, 45f), (MathF.Round(x), MathF.Round(Output.FieldOfView), MathF.Round(Maths.Heading(Output.Forward))));
        second.Object.IsActive = false;
        Game.Frame(FrameTime);
        Assert.Equal(x, Output.Position.X, 0.1f);

        Game.Cameras.CompleteBlend();
        Assert.False(Game.Cameras.IsBlending);
        Game.Frame(FrameTime);
        Assert.Equal((0f, 40f), (Output.Position.X, Output.FieldOfView));

        second.Object.IsActive = true;
        Game.Cameras.CompleteBlend();
        Game.Frame(FrameTime);
        Assert.Equal((10f, 80f), (Output.Position.X, Output.FieldOfView));
    }

    [Fact]
    public void A_camera_that_is_switched_on_again_stands_right_from_its_first_frame_on()
    {
        var (hero, car) = (Hero(Vector3.Zero), Hero(new Vector3(0f, 0f, 20f)));
        var camera = AddCamera(new FramingCamera { Follow = hero, LookAt = car, Distance = 6f, BlendTime = 0f });
        for (var i = 0; i < 10; i++)
        {
            hero.Position += Maths.Forward * 0.3f;
            Game.Frame(FrameTime);
        }

        camera.Object.IsActive = false;
        car.Position = new Vector3(20f, 0f, 0f);
        camera.Object.IsActive = true;
        Game.Frame(FrameTime);
        var first = Output.Position;
        Game.Frame(FrameTime);
        Assert.InRange(Vector3.Distance(first, Output.Position), 0f, 0.01f);
    }

    [Fact]
    public void A_blend_never_leads_into_or_behind_a_wall()
    {
        PutBox(new Vector3(-4.5f, 3f, -4.5f), new Vector3(4f, 6f, 4f));
        var hero = Hero(Vector3.Zero);
        AddCamera(new FreeLookCamera { Follow = hero, Horizontal = 0f });
        Game.Frame(FrameTime);
        var next = AddCamera(new FreeLookCamera { Follow = hero, Horizontal = 90f, BlendTime = 1f });
        var head = Maths.Up * next.SubjectHeight;
        do
        {
            Game.Frame(FrameTime);
            Assert.False(World.CheckSphere(Output.Position, 0.1f, LayerMask.Of(0)), $"in the wall at {Output.Position}");
            Assert.False(
                World.Raycast(head, Output.Position - head, Vector3.Distance(Output.Position, head), LayerMask.Of(0), out _),
                $"behind the wall at {Output.Position}");
        }
        while (Game.Cameras.IsBlending);
    }

    [Fact]
    public void The_output_shakes_only_while_its_camera_has_noise()
    {
        var camera = AddCamera(new FramingCamera());
        Game.Frame(FrameTime);
        Assert.Equal(camera.Object.Rotation, Output.Rotation);
        camera.Noise.Amplitude = 1f;
        Game.Frame(FrameTime);
        Assert.NotEqual(camera.Object.Rotation, Output.Rotation);
    }

    [Fact]
    public void A_framing_camera_keeps_a_group_in_frame()
    {
        var (left, right) = (Hero(new Vector3(-9f, 0f, 0f)), Hero(new Vector3(9f, 0f, 0f)));
        var group = Put(new TargetGroup(), Vector3.Zero);
        group.Members.AddRange([new(left, 1f, 1f), new(right, 1f, 1f)]);
        AddCamera(new FramingCamera { Follow = group.Object, Distance = 4f, PointOfView = new PointOfView { Vertical = 20f } });

        Game.Frame(FrameTime);

        foreach (var member in group.Members)
        {
            var seen = Output.WorldToViewport(member.Object.Position);
            Assert.InRange(seen.X, 0.05f, 0.95f);
            Assert.InRange(seen.Y, 0.05f, 0.95f);
        }
    }
}
