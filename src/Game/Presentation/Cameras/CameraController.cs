using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.Presentation.Cameras;

/// <summary>Turns the events of the game into the work of its cameras.</summary>
public sealed class CameraController(
    SignalBus signalBus,
    ICameraManager cameraManager,
    IPlayerProvider playerProvider,
    ISpawnPointsProvider spawnPointsProvider,
    ICameraEffectsService cameraEffectsService,
    ICameraEffectsConfiguration cameraEffectsConfiguration,
    UnitTransformFollower unitTransformFollower,
    ICurrentMissionInfoProvider currentMissionInfoProvider) : INeedInitialize, ITick, IDisposable
{
    /// <summary>Metres that the camera stands behind the player when it looks at the mission.</summary>
    private const float DistanceToPlayer = 3f;

    private const float SecondsToShowTarget = 0.3f;

    private readonly DisposableGroup _subscriptions = new();
    private bool _isInitialized;
    private bool _isRestartingLevel;
    private bool _isSpeedEffectDisabled;
    private IUnit? _currentPlayer;

    public void Initialize()
    {
        signalBus.Subscribe<CampaignStateChangedSignal>(CampaignMissionStart).AddTo(_subscriptions);
        signalBus.Subscribe<LoginCompleteSignal>(TurnCameraToMission).AddTo(_subscriptions);
        signalBus.Subscribe<MissionPlacedSignal>(LookFromPlayerToMission).AddTo(_subscriptions);
        signalBus.Subscribe<PrepareCameraSignal>(PrepareCamera).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(RestartMission).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(OnCampaignMissionCompleting).AddTo(_subscriptions);
        playerProvider.Subscribe<SkillStartSignal>(SkillStarted);
        playerProvider.OnSpawnPlayer += OnSpawnPlayer;
        cameraManager.OnCameraActivate += SetCamera;
        _isInitialized = true;
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        playerProvider.Unsubscribe<SkillStartSignal>(SkillStarted);
        playerProvider.OnSpawnPlayer -= OnSpawnPlayer;
        cameraManager.OnCameraActivate -= SetCamera;
    }

    public void Tick()
    {
        if (_isInitialized)
        {
            cameraEffectsService.AnimeSpeedEffectPower = CalculateCameraSpeedEffect();
        }
    }

    /// <summary>Strength of the speed lines: how much faster than a run the player moves away from the camera.</summary>
    private float CalculateCameraSpeedEffect()
    {
        if (_isSpeedEffectDisabled || playerProvider.Player is not { IsExist: true } player
            || cameraManager.GetCamera(CameraType.Game) is not { } camera)
        {
            return 0f;
        }

        var runSpeed = player.Movement.RunSpeed;
        var runs = runSpeed > 0f ? CameraSpeed.Of(player.Body, camera.Transform) / runSpeed : 0f;
        var excess = runs - cameraEffectsConfiguration.BeginEffectRunScale;
        return Math.Clamp(excess / cameraEffectsConfiguration.MaxEffectRunScaleLength, 0f, 1f);
    }

    private void CampaignMissionStart(CampaignStateChangedSignal signal)
    {
        if (signal.State != BattleLoopState.Started)
        {
            return;
        }

        _isRestartingLevel = false;
        LookFromPlayerToMission();
    }

    private void LookFromPlayerToMission()
    {
        // He may have been moved from far away, and the camera isn't to fly after him.
        unitTransformFollower.Reset();
        TurnCameraToMission();
        var isOnWall = playerProvider.Player!.State.Attributes.Has(UnitAttributesUtility.WallRunning);
        Follow(isOnWall ? CameraType.GameClimb : CameraType.Game);
    }

    private void PrepareCamera() => Follow(CameraType.Game);

    private void Follow(CameraType mode)
    {
        cameraManager.SetTarget(unitTransformFollower.FollowTransform);
        cameraManager.SetCamera(mode);
    }

    private void TurnCameraToMission()
    {
        Follow(CameraType.Static);
        cameraManager.CompleteCurrentBlend();
        var body = playerProvider.Player!.Body;
        var camera = cameraManager.GetCamera(CameraType.Static)!.Transform;
        camera.Position = body.Position;
        var mission = currentMissionInfoProvider.CurrentMissionInfo;
        if (mission is { PlayerEntryPoint.DisableTurnPlayerToMission: true })
        {
            return;
        }

        var (way, height) = mission is null
            ? (body.Forward, body.Height)
            : (spawnPointsProvider.Get(mission.MissionStartPoint).Position - body.Position, 0f);
        camera.Forward = way.Normalized();
        camera.Position += Maths.Up * height - way.Normalized() * DistanceToPlayer;

        // The player's camera keeps its own heading otherwise, and would turn away from what is aimed at.
        var game = cameraManager.GetCamera(CameraType.Game)!;
        game.AxisRotations = game.AxisRotations with { X = Maths.Heading(camera.Forward) };
    }

    private void RestartMission() => _isRestartingLevel = true;

    private void OnCampaignMissionCompleting()
    {
        var camera = cameraManager.GetCamera(CameraType.LevelComplete)!;
        camera.SetFollowTarget(unitTransformFollower.FollowTransform);
        camera.SetTargets([unitTransformFollower.FollowTransform]);
    }

    /// <summary>Until the new mission starts, nobody is to see the camera fly through the city.</summary>
    private void SetCamera(VirtualCamera? next, VirtualCamera? last)
    {
        if (_isRestartingLevel)
        {
            cameraManager.CompleteCurrentBlend();
        }
    }

    private void SkillStarted(SkillStartSignal signal)
    {
        if (signal.Skill.SkillTarget is { HasTarget: true, IsCameraRotationBlocked: false, Target: { } target } aim)
        {
            var direction = (aim.TargetPosition - signal.Skill.Owner.Body.Position).Flat().Normalized();
            cameraManager.PlayerCamera.MoveTargetToFrame(target, direction, SecondsToShowTarget);
        }
    }

    private void OnSpawnPlayer(IUnit unit)
    {
        if (_currentPlayer is not null)
        {
            _currentPlayer.State.Attributes.OnAttributesChanged -= OnPlayerAttributeChanged;
        }

        _currentPlayer = unit;
        unit.State.Attributes.OnAttributesChanged += OnPlayerAttributeChanged;
        OnPlayerAttributeChanged();
    }

    private void OnPlayerAttributeChanged() =>
        _isSpeedEffectDisabled = _currentPlayer!.State.Attributes.HasAny(cameraEffectsConfiguration.AttributesDisableSpeedEffect);
}
