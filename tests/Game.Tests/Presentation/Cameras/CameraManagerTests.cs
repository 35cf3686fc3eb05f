using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Cameras;

public sealed class CameraManagerTests : CameraTest
{
    private IThirdPersonCamera Game3D => Cameras.GetCamera(CameraType.Game)!;

    [Fact]
    public void One_camera_serves_all_ways_to_play_and_own_cameras_take_turns_with_it()
    {
        Play(CameraType.Game);
        foreach (var mode in new[] { CameraType.Battle, CameraType.Air, CameraType.WebSwing, CameraType.GameClimb, CameraType.None })
        {
            Cameras.SetCamera(mode);
            Assert.Same(Game3D, Cameras.PlayerCamera);
            Assert.True(Game3D.IsActive);
        }

        Frames(1);
        Cameras.SetCamera(CameraType.Static);
        Frames(1);
        Assert.Same(Cameras.GetCamera(CameraType.Static)!.VirtualCamera, Game.Cameras.Active);
        Assert.False(Game3D.IsActive);
    }

    [Fact]
    public void The_side_view_and_the_lobby_take_the_view_and_give_it_back()
    {
        Play(CameraType.Game);
        Frames(2);
        Cameras.EnableCamera2D(true);
        Frames(90);
        Assert.True(Game.Cameras.Output.Forward.X < -0.95f);
        Cameras.EnableCamera2D(false);
        Frames(1);
        Assert.Same(Game3D.FreeLookCamera, Game.Cameras.Active);

        Cameras.SetCamera(CameraType.Lobby);
        Frames(1);
        Assert.Equal(Cameras.LobbyCamera!.FOV, Game.Cameras.Output.FieldOfView);
        Assert.Same(Game3D, Cameras.PlayerCamera);
    }

    [Fact]
    public void With_a_camera_for_each_mode_only_the_listed_changes_keep_the_direction()
    {
        var (game, air, battle) = (Make(), Make(), Make());
        var cameras = new CameraManager
        {
            CameraContainers = [new(CameraType.Game, game), new(CameraType.Air, air), new(CameraType.Battle, battle)],
            TransitionsAllowedSetAxisRotations = { [CameraType.Game] = [CameraType.Air] },
        };
        cameras.Construct(new ThirdPersonCameraConfig(new(4f, 3f), new(2f, 4f), new(0f, 3f)));
        cameras.SetCamera(CameraType.Game);
        game.AxisRotations = new Vector2(70f, 0.2f);
        cameras.SetCamera(CameraType.Air);
        cameras.SetCamera(CameraType.Battle);

        Assert.Equal((70f, 0f), (air.AxisRotations.X, battle.AxisRotations.X));
        Assert.Equal((false, false, true), (game.IsActive, air.IsActive, battle.IsActive));

        ThirdPersonCamera Make()
        {
            var camera = Game.Scenes.Add(new SceneObject("Camera"));
            camera.Add(new FreeLookCamera());
            return camera.Add(new ThirdPersonCamera());
        }
    }

    [Fact]
    public void A_zoom_that_takes_no_time_lets_the_running_one_end()
    {
        Play(CameraType.Game);
        var zooms = Game.Cameras.Output.Object!.Require<CameraZoomController>();
        zooms.Zoom(new ZoomSettings { Duration = 0.2f, Zoom = 1f, ZoomCurve = Curve.Constant(1f) });
        Frames(2);
        zooms.Zoom(new ZoomSettings());
        Assert.Equal(1f, zooms.FollowCamera.Zoom);
        Frames(20);
        Assert.Equal(0f, zooms.FollowCamera.Zoom);
    }

    [Fact]
    public void A_still_camera_keeps_the_view_and_the_players_camera_its_own()
    {
        Play(CameraType.Game);
        Game3D.AxisRotations = Vector2.Zero;
        Frames(2);
        var view = Game.Cameras.Output.Position;
        Cameras.SetCamera(CameraType.Static);
        Cameras.CompleteCurrentBlend();
        Frames(2);
        Assert.Equal(0f, Vector3.Distance(view, Game.Cameras.Output.Position), 0.01f);

        Cameras.GetCamera(CameraType.Static)!.Transform.Forward = Vector3.UnitX;
        Cameras.SetCamera(CameraType.Game);
        Cameras.CompleteCurrentBlend();
        Frames(2);
        Assert.Equal(0f, Vector3.Distance(view, Game.Cameras.Output.Position), 0.01f);
    }

    [Theory]
    [InlineData(0f, 0f)]
    [InlineData(-30f, 0f)]
    [InlineData(60f, 1f)]
    public void The_view_widens_and_falls_back_as_the_player_flies_away_from_it(float speed, float share)
    {
        Play(CameraType.Game);
        Frames(1);
        Fly(Game.Cameras.Output.Forward * speed);
        Frames(240);

        Assert.Equal(54f + share * 12f, Game3D.FOV, 0.5f);
        Assert.Equal(4.5f + share * 1.9f, Game3D.FreeLookCamera!.Orbits[1].Radius, 0.1f);
    }

    [Fact]
    public void Being_pressed_to_the_ground_is_no_speed()
    {
        Play(CameraType.Game);
        Game3D.AxisRotations = new Vector2(0f, 1f);
        Dummy.Set(Body, "IsGrounded", true);
        Fly(new Vector3(0f, -48f, 0f));
        Frames(120);
        Assert.Equal(54f, Game3D.FOV, 0.5f);
    }

    [Fact]
    public void Only_the_game_cameras_damping_can_be_set()
    {
        Play(CameraType.Game);
        Frames(1);
        Cameras.SetCameraDamping(CameraType.Battle, Vector3.One * 3f, setImmediately: true);
        Frames(1);
        Assert.Equal(0.18f, Game3D.Damping.X, 0.01f);
        Cameras.SetCameraDamping(CameraType.Game, Vector3.One * 3f, setImmediately: true);
        Frames(1);
        Assert.Equal(3f, Game3D.Damping.X);
    }

    [Fact]
    public void A_blend_ends_at_once_and_so_does_the_one_that_is_about_to_start()
    {
        Play(CameraType.Game);
        Frames(2);
        Cameras.SetCamera(CameraType.LevelComplete);
        Cameras.CompleteCurrentBlend();
        Assert.False(Game.Cameras.IsBlending);
        Frames(2);
        Assert.False(Game.Cameras.IsBlending);
    }

    [Theory]
    [InlineData(170f, -170f, 20f)]
    [InlineData(100f, 60f, -40f)]
    public void The_camera_turns_the_shorter_way(float from, float to, float angle)
    {
        Play(CameraType.Game);
        Game3D.AxisRotations = new Vector2(from, 0.5f);
        ((ThirdPersonCamera)Game3D).SetLookDirection(Vector3.Transform(Vector3.UnitZ, Maths.Euler(0f, to, 0f)));
        Assert.False(Game3D.EnabledInput);
        Frames(6);
        Assert.Equal(0f, Maths.DeltaAngle(from + angle * 0.5f, Game3D.AxisRotations.X), 0.5f);
        Frames(10);
        Assert.True(Game3D.EnabledInput);
    }

    [Theory]
    [InlineData(10f, 0f)]
    [InlineData(90f, 45f)]
    [InlineData(-150f, -105f)]
    public void A_thing_out_of_sight_is_brought_into_view_by_the_least_turn(float heading, float angle)
    {
        Play(CameraType.Game);
        Frames(2);
        var offset = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0f, heading, 0f));
        var target = Game.Scenes.Add(new SceneObject("Target") { Position = offset * 20f });
        Game3D.MoveTargetToFrame(target, offset, 0.3f);
        Frames(25);
        Assert.Equal(angle, Game3D.AxisRotations.X, 8f);
    }

    [Fact]
    public void The_players_own_orbits_are_kept_and_shared_with_the_camera()
    {
        var config = new ThirdPersonCameraConfig(new(4f, 3f), new(2f, 4f), new(0f, 3f)) { LoadConfigsFromPrefs = true };
        Game3D.SetConfig(config);
        config.TopOrbit = new(9f, 8f);

        Assert.Equal(new(9f, 8f), Game3D.FreeLookCamera!.Orbits[0]);
        Assert.Equal(8f, Game.Preferences.GetFloat("CameratopOrbit_radius"));
        Assert.Equal(new(4f, 3f), config.Clone().TopOrbit);
        Assert.Equal(config.Clone(), new ThirdPersonCameraConfig(new(4f, 3f), new(2f, 4f), new(0f, 3f)));
        Assert.Equal(config.Clone().GetHashCode(), config.GetHashCode());
    }
}
