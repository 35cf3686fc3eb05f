using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Content.Cameras;

/// <summary>The game's camera rig and its screen effects.</summary>
public static class GameCameras
{
    /// <summary>How the player's camera follows; a move that changes it returns to this.</summary>
    public static readonly Vector3 Damping = new(0.18f, 0.28f, 0.14f);

    public static Template<SingleCameraManager> Create(ThirdPersonCameraConfig? playerOrbits = null) =>
        new("Cameras", () => Build(playerOrbits ?? CameraModes.CreatePlayerOrbits()));

    public static CameraEffectsConfig CreateEffects() => new()
    {
        AnimeSpeedEffect = new Material("Lines of speed", ShaderKind.SpeedLines),
        // A normal swing shows a few speed lines, a dive from a tower all of them.
        BeginEffectRunScale = 3f,
        MaxEffectRunScaleLength = 4.5f,
        SpeedEffectDisableAttributes = [UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.Dead, UnitAttributesUtility.InBattle],
    };

    private static SceneObject Build(ThirdPersonCameraConfig playerOrbits)
    {
        var root = new SceneObject("Cameras");
        var game = CreateGameCamera(root);
        root.Add(new SingleCameraManager
        {
            CameraContainers =
            [
                new(CameraType.Game, game),
                new(CameraType.LevelComplete, CreateOwnCamera(root, "Level complete", distance: 3.8f, height: 1.15f, fov: 42f)),

                // It has arrived when the first word of a talk is said.
                new(CameraType.Static, CreateOwnCamera(root, "Static", distance: 0f, blendTime: 0.45f)),
                new(CameraType.CutsceneCamera, CreateOwnCamera(root, "Cutscene", distance: 0f)),
                new(CameraType.CarChaseLock, CreateOwnCamera(root, "Car chase", distance: 7.5f, height: 3.4f, fov: 62f, blendTime: 0.25f)),
            ],
            Lobby = CreateLobbyCamera(root),
            SideCamera = CreateSideCamera(root),
            CameraConfigSet = CameraModes.Create(playerOrbits),
            MainCameraEffects = [new CamSlowMotionDelay(), new CustomPostProcessing(), new CameraZoomController { FollowCamera = game }],
            WallLayers = [WorldLayers.Environment, WorldLayers.EnvironmentDecor, WorldLayers.Stage, WorldLayers.CameraBlocker],
            TransitionAccelerationCurve = Curve.Linear((0f, 0f), (1f, 2f)),
            SetOrbitsSpeed = 2.2f,
            SetFOVSpeed = 16f,
            SetDampingSpeed = 0.8f,
        });
        return root;
    }

    private static ThirdPersonCamera CreateGameCamera(SceneObject root)
    {
        var camera = new SceneObject("Game camera", root);
        camera.Add(new FreeLookCamera
        {
            Damping = Damping, MaxLag = 1.1f, BlendTime = 0.7f,
        });
        camera.Add(new CamShake { BaseScale = 1.2f, Time = 0.35f, UseBaseFrequency = true, BaseFrequency = 5f });

        // A wide angle turns the view less when a skill aims at somebody out of the picture, and still shows him clear of the buttons.
        return camera.Add(new ThirdPersonCamera { FrameAngle = 45f });
    }

    private static LobbyCamera CreateLobbyCamera(SceneObject root)
    {
        var camera = new SceneObject("Lobby camera", root) { IsActive = false };
        camera.Add(new FramingCamera { FieldOfView = 40f, BlendTime = 0f });
        return camera.Add(new LobbyCamera());
    }

    private static Camera2D CreateSideCamera(SceneObject root)
    {
        var camera = new SceneObject("Side camera", root) { IsActive = false };
        camera.Add(new FramingCamera { Distance = 8f, FieldOfView = 42f, PointOfView = new PointOfView { Vertical = 6f } });
        return camera.Add(new Camera2D());
    }

    private static ThirdPersonVirtualCamera CreateOwnCamera(
        SceneObject root, string name, float distance, float height = 1.4f, float fov = 56f, float blendTime = 0.9f)
    {
        var camera = new SceneObject(name, root) { IsActive = false };
        camera.Add(new FramingCamera { Distance = distance, SubjectHeight = height, FieldOfView = fov, BlendTime = blendTime });
        camera.Add(new CamShake());
        return camera.Add(new ThirdPersonVirtualCamera());
    }
}
