using System.Collections;
using Skyline.Guidance;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.Services;
using Skyline.Utilities.Coroutines;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>
/// While the player's aim is on the fleeing car, slows time, locks the camera on the car and highlights the skill to use. The phases of
/// a chase share one.
/// </summary>
public sealed class MissionIndicatorHandler(
    IWebPositionProvider webPositionProvider,
    IPlayerProvider playerProvider,
    ITutorialTargetObjectRegistry tutorialTargets,
    IWindowProvider windowProvider,
    ITimeScaleService timeScaleService,
    ICameraManager cameraManager,
    UnitTransformFollower follower)
{
    private const int LockPriority = 1000;

    private readonly CoroutineContainer _loop = new();
    private readonly List<string> _tutorialTags = [];
    private IndicatorsPopupViewModel? _viewModel;
    private DestroyCarPhaseAnalytics? _destroyCarPhaseAnalytics;
    private ICar? _hidingFromChaseCar;
    private HashSet<UnitId> _availableCharacters = [];
    private IndicatorViewModel? _missionIndicator;
    private IUnit? _lockedPlayer;
    private (float FreezeDuration, float UnfreezeDuration, float Scale) _time;
    private bool _canShowTutorialIndicator = true;
    private bool _isTimeFrozen;

    /// <summary>Raised each time the aim moves onto the car.</summary>
    public event Action? OnMissionIndicatorShow;

    /// <summary>The locked camera would keep a fallen hero's aim on the car, too.</summary>
    private bool IsAimOnCar => playerProvider.IsHeroUp()
        && webPositionProvider is { HasZipPoint: true, IsEnemyZipPoint: false }
        && _hidingFromChaseCar.IsHandle(webPositionProvider.CurrentZipPoint.Transform);

    public void Prepare(ICar? hidingCar, string tutorialTag, IReadOnlyList<CharacterId> availableCharacters)
    {
        if (!_tutorialTags.Contains(tutorialTag))
        {
            _tutorialTags.Add(tutorialTag);
        }

        _availableCharacters = [.. availableCharacters.Select(static hero => (UnitId)hero)];
        _hidingFromChaseCar = hidingCar;
        _missionIndicator = null;
        _viewModel = windowProvider.GetPopup<IndicatorsPopupViewModel>(asSingle: true);
    }

    public void SetTimeValues(float timeFreezeDuration, float timeUnfreezeDuration, float timeScale) =>
        _time = (timeFreezeDuration, timeUnfreezeDuration, timeScale);

    public void SetDestroyCarPhaseAnalytics(DestroyCarPhaseAnalytics analytics) => _destroyCarPhaseAnalytics = analytics;

    public void Start()
    {
        ResetTime();
        _canShowTutorialIndicator = true;
        _loop.Start(FollowAim());
    }

    /// <summary>While disabled, time runs normally and the camera stays on the car.</summary>
    public void EnableIndicator(bool enable)
    {
        _canShowTutorialIndicator = enable;
        if (!enable && _loop.IsPlaying)
        {
            FreezeTime(false);
            LockCameraOnCar(true);
            SetActiveSkillHighlights(false);
        }
    }

    /// <summary>Hiding the car's marker also slows time and locks the camera.</summary>
    public void SetMissionIndicatorVisibility(bool isHide)
    {
        FreezeTime(isHide);
        LockCameraOnCar(isHide);
        _missionIndicator?.IsHide.Value = isHide;
    }

    public void Clear()
    {
        _loop.Stop();
        ResetTime();
        LockCameraOnCar(false);
        SetActiveSkillHighlights(false);
        _missionIndicator?.IsHide.Value = true;
        _viewModel?.IsWebIndicatorHasMissionStyle.Value = false;
        _missionIndicator = null;
        _canShowTutorialIndicator = false;
    }

    public void Reset()
    {
        Clear();
        _tutorialTags.Clear();
    }

    private IEnumerator FollowAim()
    {
        while (true)
        {
            // Time scales nest, so leaving the slow motion under a paused game would end the pause instead.
            if (_canShowTutorialIndicator && timeScaleService.RequestedTimeScale > 0f)
            {
                UpdateMissionIndicatorVisibility();
            }

            yield return null;
        }
    }

    private void UpdateMissionIndicatorVisibility()
    {
        if (_missionIndicator is null)
        {
            _missionIndicator = _viewModel!.Indicators.FirstOrDefault(marker => marker.Id.Value == _hidingFromChaseCar?.Id);
            return;
        }

        var isOnCar = IsAimOnCar;
        SetActiveSkillHighlights(isOnCar);
        if (isOnCar && !_missionIndicator.IsHide.Value)
        {
            OnMissionIndicatorShow?.Invoke();
        }

        SetMissionIndicatorVisibility(isOnCar);
        _viewModel!.IsWebIndicatorHasMissionStyle.Value = isOnCar;
    }

    private void SetActiveSkillHighlights(bool state)
    {
        var isActive = state && playerProvider.IsPlayerExist && _availableCharacters.Contains(playerProvider.Player!.Stats.Preset.Id);
        foreach (var tag in _tutorialTags)
        {
            var highlights = tutorialTargets.FindTargetObjects(tag);
            for (var i = 0; i < highlights.Count; i++)
            {
                highlights[i].IsActive = isActive;
            }
        }

        _destroyCarPhaseAnalytics?.IndicatorAnalytics(isActive);
    }

    private void FreezeTime(bool isFrozen)
    {
        if (isFrozen == _isTimeFrozen)
        {
            return;
        }

        _isTimeFrozen = isFrozen;
        if (isFrozen)
        {
            timeScaleService.SetTimeScale(_time.FreezeDuration, _time.Scale);
        }
        else
        {
            timeScaleService.ResetTimeScale(_time.UnfreezeDuration);
        }
    }

    /// <summary>Takes back only its own slow motion: another reset would end the pause of an open window.</summary>
    private void ResetTime()
    {
        if (_isTimeFrozen)
        {
            _isTimeFrozen = false;
            timeScaleService.ResetTimeScale();
        }
    }

    private void LockCameraOnCar(bool isLocked)
    {
        var handle = _hidingFromChaseCar?.Handle?.Object;
        var player = isLocked && handle is not null && playerProvider.IsPlayerExist ? playerProvider.Player : null;
        if (player == _lockedPlayer)
        {
            return;
        }

        _lockedPlayer?.State.DisableMovementInput = false;
        _lockedPlayer = player;
        player?.State.DisableMovementInput = true;

        var camera = cameraManager.GetCamera(CameraType.CarChaseLock)!.VirtualCamera!;
        if (player is not null)
        {
            camera.Follow = follower.FollowTransform;
            camera.LookAt = handle;
        }

        camera.Priority = player is null ? 0 : LockPriority;
        camera.Object.IsActive = player is not null;
    }
}
