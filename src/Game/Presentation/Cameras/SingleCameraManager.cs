using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Presentation.Cameras;

/// <summary>
/// One camera serves all ways to play: each mode only says how wide and from how far it looks, at rest and at full speed.
/// The other modes have cameras of their own.
/// </summary>
public sealed class SingleCameraManager : AbstractCameraManager
{
    private const CameraType FirstMode = CameraType.Static;

    /// <summary>Metres by which the camera stays behind, and so above, a hero who comes down from a jump.</summary>
    private const float LagInFall = 0.3f;

    private readonly JumpDetector _jump = new();
    private IPlayerProvider _playerProvider = null!;
    private IThirdPersonCamera? _currentGameCamera;
    private SingleCameraConfig? _currentConfig;
    private IThirdPersonCameraConfig? _currentOrbits;
    private IThirdPersonCameraConfig _targetOrbits = null!;
    private float _currentFOV;
    private Vector3 _currentDamping;
    private Vector3 _targetDamping;
    private float _transitionAcceleration;
    private float _groundOrbit;

    public Dictionary<CameraType, SingleCameraConfig> CameraConfigSet { get; init; } = [];

    /// <summary>Metres a second ahead that count as full speed.</summary>
    public float MaxMovementSpeed { get; init; } = 30f;

    /// <summary>How much faster everything below changes, by how much the speed has changed.</summary>
    public Curve TransitionAccelerationCurve { get; init; } = new();

    public float TransitionAccelerationSpeed { get; init; } = 1f;

    /// <summary>Metres a second by which the orbits change.</summary>
    public float SetOrbitsSpeed { get; init; } = 3f;

    /// <summary>Degrees per second by which the field of view changes.</summary>
    public float SetFOVSpeed { get; init; } = 20f;

    public float SetDampingSpeed { get; init; } = 1f;

    public float SetLookAheadSpeed { get; init; } = 0.3f;

    public float SetHeadroomSpeed { get; init; } = 0.2f;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    public override IThirdPersonCamera? GetCamera(CameraType type) => base.GetCamera(IsGameCamera(type) ? CameraType.Game : type);

    public override void SetCamera(CameraType nextCameraType)
    {
        var last = CurrentCamera;
        if (nextCameraType == CameraType.WebSwing)
        {
            _jump.BeginSwing();
        }

        if (nextCameraType == last)
        {
            return;
        }

        CurrentCamera = nextCameraType;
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
        if (!IsGameCamera(nextCameraType))
        {
            TrySetNextCameraPosition(nextCameraType, last);
        }

        SetActiveCamera();
        UpdatePhysicalCameraState(nextCameraType);
    }

    /// <summary>A cutscene renders through its own camera, so the main one shows nothing meanwhile.</summary>
    public void UpdatePhysicalCameraState(CameraType type)
    {
        var output = Runtime.Cameras.Output;
        var isCutscene = type == CameraType.CutsceneCamera;
        output.Background = isCutscene ? Color.Black : null;
        output.Layers = isCutscene ? LayerMask.None : LayerMask.All;
    }

    public override void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately)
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
    public override void CompleteCurrentBlend() => Runtime.Cameras.CompleteBlend();

    public override void SetCurrentFOV(float fov) => _currentFOV = fov;

    protected override void OnCreated()
    {
        base.OnCreated();
        SetCamera(FirstMode);
        _currentDamping = _targetDamping = GetCamera(CameraType.Game)!.Damping;
        if (CameraConfigSet.TryGetValue(CameraType.Game, out var config))
        {
            StartFrom(config);
        }
    }

    protected override void OnFrame()
    {
        if (TargetUnit.Exists() && _currentGameCamera is { } camera && _currentConfig is { } config && DrivesCamera(CurrentCamera))
        {
            ApproachConfig(camera, config, Runtime.Clock.FrameTime);
        }
    }

    private static bool IsGameCamera(CameraType type) => type
        is not (CameraType.Lobby or CameraType.LevelComplete or CameraType.Static or CameraType.Camera2D
            or CameraType.CutsceneCamera or CameraType.CarChaseLock);

    private static bool DrivesCamera(CameraType type) => IsGameCamera(type) || type is CameraType.Static or CameraType.CutsceneCamera;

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

        static ThirdPersonCameraConfig Copy(IThirdPersonCameraConfig config) =>
            new(config.TopOrbit, config.MiddleOrbit, config.BottomOrbit);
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
            rig.Foreground = Maths.MoveTowards(rig.Foreground, config.Foreground, rate);
            rig.Headroom = Maths.MoveTowards(rig.Headroom, config.Headroom, rate * SetHeadroomSpeed);
            rig.WallClearance = config.WallClearance;
            StayLevel(rig, rate * SetOrbitsSpeed);
            rig.Scale = Maths.MoveTowards(rig.Scale, _playerProvider.Player?.Stats.Preset?.CameraScale ?? 1f, rate);
        }

        if (IsGameCamera(CurrentCamera) && CurrentCamera != CameraType.GameClimb)
        {
            camera.Damping = _currentDamping;
            camera.SetConfig(_currentOrbits!);
        }
    }

    /// <summary>In a fall the camera rises and shows the ground. In a jump that would only rock the view.</summary>
    private void StayLevel(FreeLookCamera rig, float step)
    {
        rig.IsJumping = _jump.Update(_playerProvider.Player, CurrentCamera);
        var height = _currentOrbits!.MiddleOrbit.Height;
        _groundOrbit = _jump.IsOnGround && rig.Lowering <= 0f ? height : _groundOrbit;
        var rise = rig.IsJumping && CurrentCamera == CameraType.Air ? MathF.Max(height - _groundOrbit, 0f) + LagInFall : 0f;
        rig.Lowering = Maths.MoveTowards(rig.Lowering, rise, step);
    }

    /// <summary>How fast the player moves away from the camera, from 0 to 1.</summary>
    private float GetNormalizedSpeed(IThirdPersonCamera camera) => _playerProvider.Player is { IsExist: true } player
        ? Math.Clamp(CameraSpeed.Of(player.Body, camera.Transform) / MaxMovementSpeed, 0f, 1f)
        : 0f;
}
