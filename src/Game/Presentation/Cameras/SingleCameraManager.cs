using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;

namespace Skyline.Presentation.Cameras;

/// <summary>
/// One camera serves all ways to play: each mode only says how wide and from how far it looks, at rest and at full speed.
/// The other modes have cameras of their own.
/// </summary>
public sealed class SingleCameraManager : Component, ICameraManager
{
    private const CameraType FirstMode = CameraType.Static;

    private IPlayerProvider _playerProvider = null!;
    private CameraType _currentCamera = CameraType.None;
    private IThirdPersonCamera? _currentGameCamera;
    private SingleCameraConfig? _currentConfig;
    private IThirdPersonCameraConfig? _currentOrbits;
    private IThirdPersonCameraConfig _targetOrbits = null!;
    private float _currentFOV;
    private Vector3 _currentDamping;
    private Vector3 _targetDamping;
    private float _transitionAcceleration;
    private SceneObject? _targetUnit;

    public event Action<VirtualCamera?, VirtualCamera?>? OnCameraActivate;

    public List<ThirdPersonCameraContainer> CameraContainers { get; init; } = [];

    public Dictionary<CameraType, SingleCameraConfig> CameraConfigSet { get; init; } = [];

    public LobbyCamera? Lobby { get; init; }

    public Camera2D? SideCamera { get; init; }

    /// <summary>What acts on the picture itself, whichever camera makes it.</summary>
    public List<Component> MainCameraEffects { get; init; } = [];

    /// <summary>The layers that no camera looks through.</summary>
    public string[] WallLayers { get; init; } = [];

    /// <summary>Metres a second ahead that count as full speed.</summary>
    public float MaxMovementSpeed { get; init; } = 30f;

    /// <summary>How much faster everything below changes, by how much the speed has changed.</summary>
    public Curve TransitionAccelerationCurve { get; init; } = new();

    public float TransitionAccelerationSpeed { get; init; } = 1f;

    /// <summary>Metres a second by which the orbits change.</summary>
    public float SetOrbitsSpeed { get; init; } = 3f;

    /// <summary>Degrees a second by which the angle of view changes.</summary>
    public float SetFOVSpeed { get; init; } = 20f;

    public float SetDampingSpeed { get; init; } = 1f;

    public float SetLookAheadSpeed { get; init; } = 0.3f;

    public IThirdPersonCamera PlayerCamera =>
        GetCamera(_currentCamera is CameraType.Lobby or CameraType.None ? CameraType.Game : _currentCamera)!;

    public ILobbyCamera? LobbyCamera => Lobby;

    public bool IsControlledByJoystick { get; set; }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    public IThirdPersonCamera? GetCamera(CameraType type)
    {
        type = IsGameCamera(type) ? CameraType.Game : type;
        foreach (var container in CameraContainers)
        {
            if (container.CameraType == type)
            {
                return container.Camera;
            }
        }

        return null;
    }

    public void SetCamera(CameraType nextCameraType)
    {
        var last = _currentCamera;
        if (nextCameraType == last)
        {
            return;
        }

        _currentCamera = nextCameraType;
        if (DrivesCamera(nextCameraType))
        {
            _currentGameCamera = GetCamera(nextCameraType);
            UpdateConfigurations(nextCameraType);
        }

        if (IsGameCamera(nextCameraType) && IsGameCamera(last) && PlayerCamera.IsActive)
        {
            return;
        }

        _currentGameCamera?.SetFOV(_currentFOV);
        TakeOverView(nextCameraType, last);
        SetActiveCamera();
    }

    public void SetLobbyTarget(SceneObject? lobbyLook)
    {
        // The lobby's camera stays where the scene has put it.
    }

    public void SetTarget(SceneObject unit)
    {
        _targetUnit = unit;
        SceneObject[] units = [unit];
        foreach (var container in CameraContainers)
        {
            if (container.CameraType != CameraType.Static)
            {
                container.Camera.SetFollowTarget(unit);
                container.Camera.SetTargets(units);
            }
        }

        SideCamera?.SetFollowTarget(unit);
        SideCamera?.SetTargets(units);
    }

    /// <summary>Lets a camera go on from what the screen shows.</summary>
    public void ResetCameraPosition(IThirdPersonCamera camera)
    {
        var view = Runtime.Cameras.Output;
        var vertical = camera.AxisRotations.Y;
        if (camera is { FreeLookCamera: { } rig, FollowedTraget: { IsAlive: true } followed })
        {
            var orbits = rig.Orbits;
            vertical = MathUtilities.InverseLerp(
                orbits[0].Height, orbits[1].Height, orbits[2].Height, view.Position.Y - followed.Position.Y);
            camera.AxisRotationsInput = Vector2.Zero;
        }

        camera.AxisRotations = new Vector2(Maths.Heading(view.Forward), vertical);
        camera.Transform.Position = view.Position;
    }

    public void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately)
    {
        if (camera != CameraType.Game)
        {
            return;
        }

        _targetDamping = damping;
        if (setImmediately)
        {
            _currentDamping = damping;
        }
    }

    /// <summary>Ends the present blend, and the one that a switch of this very frame is about to start.</summary>
    public void CompleteCurrentBlend()
    {
        Runtime.Cameras.CompleteBlend();
        Runtime.Tasks.Run(WaitAndCompleteCurrentBlend(), "The end of a camera's blend");
    }

    public void EnableCamera2D(bool isEnable)
    {
        if (SideCamera is null)
        {
            return;
        }

        if (isEnable)
        {
            SideCamera.Rotate(PlayerCamera.AxisRotations);
        }
        else
        {
            SetActiveCamera();
        }

        SideCamera.IsActive = isEnable;
    }

    public void SetCurrentFOV(float fov) => _currentFOV = fov;

    protected override void OnCreated()
    {
        Runtime.Cameras.Activated += Tell;
        Runtime.Cameras.Walls = Runtime.Physics.Layers.MaskOf(WallLayers);
        MainCameraEffects.ForEach(effect => Runtime.Cameras.Output.Object!.Add(effect));
        SetCamera(FirstMode);
        _currentDamping = _targetDamping = GetCamera(CameraType.Game)!.Damping;
        if (CameraConfigSet.TryGetValue(CameraType.Game, out var config))
        {
            StartFrom(config);
        }
    }

    protected override void OnFrame()
    {
        if (_targetUnit.Exists() && _currentGameCamera is { } camera && _currentConfig is { } config && DrivesCamera(_currentCamera))
        {
            ApproachConfig(camera, config, Runtime.Clock.FrameTime);
        }
    }

    protected override void OnDestroyed() => Runtime.Cameras.Activated -= Tell;

    private static bool IsGameCamera(CameraType type) => type
        is not (CameraType.Lobby or CameraType.LevelComplete or CameraType.Static or CameraType.Camera2D
            or CameraType.CutsceneCamera or CameraType.CarChaseLock);

    private static bool DrivesCamera(CameraType type) => IsGameCamera(type) || type is CameraType.Static or CameraType.CutsceneCamera;

    private void Tell(VirtualCamera next, VirtualCamera? last) => OnCameraActivate?.Invoke(next, last);

    private void UpdateConfigurations(CameraType type)
    {
        if (CameraConfigSet.TryGetValue(type, out var config))
        {
            StartFrom(config);
            _currentConfig = config;
        }
    }

    /// <summary>The first mode says where all later changes start from.</summary>
    private void StartFrom(SingleCameraConfig config)
    {
        if (_currentOrbits is null)
        {
            _currentOrbits = Copy(config.OrbitsConfigSlow);
            _targetOrbits = Copy(config.OrbitsConfigSlow);
            _currentFOV = config.FOV.X;
        }

        static ThirdPersonCameraConfig Copy(IThirdPersonCameraConfig config) => new(config.TopOrbit, config.MiddleOrbit, config.BottomOrbit);
    }

    /// <summary>
    /// A camera of its own begins where the last one stood, and the player's goes on in the direction in which the last one looked.
    /// </summary>
    private void TakeOverView(CameraType next, CameraType last)
    {
        if (NodeOf(last) is not { } from)
        {
            return;
        }

        if (IsGameCamera(next))
        {
            PlayerCamera.AxisRotations = PlayerCamera.AxisRotations with { X = Maths.Heading(from.Forward) };
        }
        else
        {
            NodeOf(next)?.SetPlace(from.Position, from.Rotation);
        }
    }

    private SceneObject? NodeOf(CameraType type) => type switch
    {
        CameraType.Camera2D => SideCamera?.Object,
        CameraType.Lobby => Lobby?.Object,
        _ => GetCamera(type)?.Transform,
    };

    private void SetActiveCamera()
    {
        var active = GetCamera(_currentCamera);
        foreach (var container in CameraContainers)
        {
            container.Camera.IsActive = container.Camera == active;
        }

        if (Lobby is not null)
        {
            Lobby.Object.IsActive = _currentCamera == CameraType.Lobby;
        }
    }

    private async Task WaitAndCompleteCurrentBlend()
    {
        await Runtime.Tasks.EndOfFrame();
        Runtime.Cameras.CompleteBlend();
    }

    private void ApproachConfig(IThirdPersonCamera camera, SingleCameraConfig config, float seconds)
    {
        var speed = GetNormalizedSpeed(camera);
        var rate = seconds * (1f + TransitionAccelerationCurve.Evaluate(MathF.Abs(speed - _transitionAcceleration)));
        _transitionAcceleration = MathF.Min(speed, rate * TransitionAccelerationSpeed);
        _currentFOV = Maths.MoveTowards(_currentFOV, config.GetFov(speed), rate * SetFOVSpeed);
        _currentDamping = Maths.MoveTowards(_currentDamping, _targetDamping, rate * SetDampingSpeed);
        ThirdPersonCameraUtility.Lerp(_targetOrbits, config.OrbitsConfigSlow, config.OrbitsConfigFast, speed);
        ThirdPersonCameraUtility.MoveTowards(_currentOrbits!, _targetOrbits, rate * SetOrbitsSpeed);

        camera.SetFOV(_currentFOV);
        if (camera.FreeLookCamera is { } rig)
        {
            rig.LookAhead = Maths.MoveTowards(rig.LookAhead, config.LookAhead, rate * SetLookAheadSpeed);
        }

        if (IsGameCamera(_currentCamera) && _currentCamera != CameraType.GameClimb)
        {
            camera.Damping = _currentDamping;
            camera.SetConfig(_currentOrbits!);
        }
    }

    /// <summary>How fast the player moves away from the camera, from 0 to 1.</summary>
    private float GetNormalizedSpeed(IThirdPersonCamera camera) => _playerProvider.Player is { IsExist: true } player
        ? Math.Clamp(CameraSpeed.Of(player.Body, camera.Transform) / MaxMovementSpeed, 0f, 1f)
        : 0f;
}
