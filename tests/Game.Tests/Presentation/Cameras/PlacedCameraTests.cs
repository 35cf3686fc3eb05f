using System.Numerics;
using Skyline.Ai;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras.Placed;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Cameras;

public sealed class PlacedCameraTests : CameraTest
{
    [Fact]
    public void The_lobby_opens_along_its_curve_without_overshooting_and_closes_when_disabled()
    {
        var (first, second) = (Place<LobbyCameraPosition>(), Place<LobbyCameraPosition>());
        second.Id = new SpawnPointId("Second");
        var lobby = Game.Scenes.Add(new SceneObject("Lobby")).Add(new LobbyCameraPositionController
        {
            CameraPositions = [first, second], Curve = Curve.Linear((0f, 0f), (0.5f, 0.5f), (1f, 2f)),
        });

        lobby.Construct(Cameras);
        Frames(60);
        Assert.Equal(50f, Cameras.LobbyCamera!.FOV, 0.6f);
        Frames(70);
        Assert.Equal(60f, Cameras.LobbyCamera.FOV);
        Assert.Same(second.Object, lobby.GetCameraPosition(new SpawnPointId("Second")));
        Assert.Same(first.Object, lobby.GetCameraPosition(new SpawnPointId("Unknown")));

        lobby.Object.IsActive = false;
        Assert.Equal(40f, Cameras.LobbyCamera.FOV);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(2.3f, false)]
    [InlineData(2.7f, true)]
    public void A_finisher_camera_is_off_under_a_low_ceiling(float height, bool isOn)
    {
        Game.Scenes.Add(new SceneObject("Slab") { Position = Maths.Up * height }).Add(new BoxCollider { Size = new(5f, 0.1f, 5f) });
        Frames(2);
        var camera = Game.Scenes.Add(new SceneObject("Camera") { IsActive = false });
        camera.Add(new SafeFatalityCameraController { SphereCenter = camera, SphereRadius = 1f, ObstacleLayerMask = LayerMask.Of(0) });

        camera.IsActive = true;

        Assert.Equal(isOn, camera.IsActive);
    }

    [Theory]
    [InlineData(0.5f, 0, false)]
    [InlineData(4f, 0, false)]
    [InlineData(40f, 0, false, 0.4f)]
    [InlineData(4f, 2, true)]
    public void The_side_view_follows_until_its_target_is_on_the_edge_of_a_zone(
        float distance, int enemies, bool zoomsToPlayer, float edge = 0.1f)
    {
        var follow = Follow(new float[enemies]);
        follow.ZoomToPlayer = zoomsToPlayer;

        PlayerObject.Position = new Vector3(distance, 0f, 0f);
        Frames(600);

        Assert.Equal(MathF.Max(distance - follow.AreaBounds.Width * edge, 0f), follow.Object.Position.X, 0.05f);
    }

    [Fact]
    public void The_side_view_leans_toward_the_enemies_and_widens_its_zone_for_them()
    {
        var follow = Follow(10f, 20f);

        PlayerObject.Position = new Vector3(4f, 0f, 0f);
        Frames(600);

        // It stops once the target is inside again, so it gets at least that far and never past the fight's centre.
        Assert.InRange(follow.Object.Position.X, 4f - follow.AreaBounds.Width * 0.1f, 9.5f);
        Assert.Equal(0.95f, follow.ZoneSettings.SoftZoneWidth);
    }

    private CameraFollow Follow(params float[] enemyPlaces)
    {
        ReactiveCollection<EnemyController> enemies = [];
        foreach (var x in enemyPlaces)
        {
            enemies.Add(new SceneObject("Enemy") { Position = new Vector3(x, 0f, 0f) }.Add<EnemyController>());
        }

        var zone = new CameraFollowSettings
        {
            ScreenX = 0.5f, ScreenY = 0.5f, DeadZoneWidth = 0.2f, DeadZoneHeight = 0.5f, SoftZoneWidth = 0.8f,
        };
        var follow = new SceneObject("Side view").Add(new CameraFollow
        {
            Settings = new() { Resolutions = [new(1f, new() { ViewAngle = 0f, VerticalBorders = new(-100f, 100f) })] },
            EmptyZoneSettings = zone,
            EnemyZoneSettings = zone with { SoftZoneWidth = 0.95f },
        });
        follow.Construct(Dummy.Of<IActiveEnemyProvider>((nameof(IActiveEnemyProvider.ActiveEnemy), enemies)));
        Game.Scenes.Injector = null;
        Game.Scenes.Add(follow.Object);
        Dummy.Set(Player.Animator, nameof(IUnitAnimator.GetBone), PlayerObject);
        follow.SetUnitTarget(Player);
        Frames(3);
        return follow;
    }
}
