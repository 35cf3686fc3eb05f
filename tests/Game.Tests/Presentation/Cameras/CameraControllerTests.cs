using System.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;

namespace Skyline.Tests.Presentation.Cameras;

public sealed class CameraControllerTests : CameraTest
{
    private SignalBus Signals => Services.Resolve<SignalBus>();

    private float Power => Services.Resolve<ICameraEffectsService>().AnimeSpeedEffectPower;

    [Theory]
    [InlineData(30f, 0f)]
    [InlineData(52.5f, 0.5f)]
    [InlineData(80f, 1f)]
    [InlineData(-40f, 0f)]
    public void Lines_show_how_much_faster_than_a_run_the_player_flies_away(float speed, float power)
    {
        Play(CameraType.Game);
        Frames(1);
        Fly(Cameras.PlayerCamera.Transform.Forward * speed);
        Frames(1);
        Assert.Equal(power, Power, 0.02f);
        Assert.Equal(power > 0f ? 1 : 0, Game.Rendering.PostEffects.Count);

        Player.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        Frames(1);
        Assert.Equal((0f, 0), (Power, Game.Rendering.PostEffects.Count));
    }

    [Fact]
    public void A_mission_begins_with_a_look_at_it()
    {
        var mission = Dummy.Of<IMissionInfo>();
        Dummy.Set(Missions, nameof(ICurrentMissionInfoProvider.CurrentMissionInfo), mission);
        Dummy.Set(
            Places, nameof(ISpawnPointsProvider.Get), Dummy.Of<ISpawnPoint>((nameof(ISpawnPoint.Position), new Vector3(-50f, 0f, 0f))));
        Play(CameraType.LevelComplete);
        Frames(2);
        var far = new Vector3(300f, 0f, 0f);
        PlayerObject.Position = far;
        Dummy.Set(Body, nameof(IUnitBody.Position), far);
        Signals.Fire(new MissionPlacedSignal());
        Frames(1);
        Assert.InRange(Vector3.Distance(far, Game.Cameras.Output.Position), 3f, 7f);
        Assert.True(Game.Cameras.Output.Forward.X < -0.9f);

        Signals.Fire(new CampaignStateChangedSignal(BattleLoopState.Started));
        Frames(3);

        Assert.Same(Cameras.GetCamera(CameraType.Game)!.FreeLookCamera, Game.Cameras.Active);
        Assert.False(Game.Cameras.IsBlending);
        Assert.True(Game.Cameras.Output.Forward.X < -0.9f);
    }

    [Fact]
    public void After_the_login_the_camera_stands_behind_the_player()
    {
        Signals.Fire(new LoginCompleteSignal());
        Frames(3);
        Assert.Equal(new Vector3(-3f, 1.8f, 0f), Game.Cameras.Output.Position);
        Assert.True(Game.Cameras.Output.Forward.X > 0.99f);
    }

    [Fact]
    public void Nobody_sees_the_camera_fly_to_a_restarted_mission()
    {
        Play(CameraType.Game);
        Frames(2);
        Signals.Fire(new MissionRestartSignal());
        Cameras.SetCamera(CameraType.LevelComplete);
        Frames(2);
        Assert.False(Game.Cameras.IsBlending);
    }

    [Fact]
    public void Cameras_follow_the_player_and_on_a_wall_the_way_of_the_run()
    {
        PlayerObject.Position = new Vector3(5f, 0f, 0f);
        Frames(10);
        Assert.Equal(5f, Follower.FollowTransform.Position.X, 0.01f);

        Player.State.Attributes.TryApply(UnitAttributesUtility.WallRunning);
        Fly(new Vector3(-8f, 1f, 0f));
        Frames(1);
        Assert.Equal(-1f, Follower.FollowTransform.Forward.X, 0.01f);
        Fly(new Vector3(-4f, 8f, 0f));
        Frames(1);
        Assert.Equal(1f, Follower.FollowTransform.Forward.Z, 0.01f);
    }
}
