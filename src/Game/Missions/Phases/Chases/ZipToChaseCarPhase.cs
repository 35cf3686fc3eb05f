using System.Collections;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Screens;
using Skyline.Skills.Framework;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>The aim assistance for zipping onto the car.</summary>
public sealed record ZipToChaseCarPhaseConfig(
    string TutorialTag, IReadOnlyList<CharacterId> AvailableCharacters, float TimeFreezeDuration, float TimeUnfreezeDuration,
    float TimeScale) : ChaseCarPhaseConfig(TutorialTag, AvailableCharacters, TimeFreezeDuration, TimeUnfreezeDuration, TimeScale);

/// <summary>Waits for a zip at the fleeing car, and ends as that zip does. After a success the HUD stays hidden.</summary>
public sealed class ZipToChaseCarPhase : AbstractPhase<ZipToChaseCarPhaseConfig>
{
    private readonly IWindowProvider _windowProvider;
    private readonly IMissionCarsRepository _cars;
    private readonly IPlayerProvider _playerProvider;
    private readonly MissionIndicatorHandler _handler;
    private ICar? _hidingFromChaseCar;
    private IActiveSkill? _webZipSkill;
    private int _zipActivationsCount;

    public ZipToChaseCarPhase(
        ZipToChaseCarPhaseConfig config, IWindowProvider windowProvider, IMissionCarsRepository cars, IPlayerProvider playerProvider,
        MissionIndicatorHandler handler) : base(config)
    {
        _windowProvider = windowProvider;
        _cars = cars;
        _playerProvider = playerProvider;
        _handler = handler;
        handler.SetTimeValues(config.TimeFreezeDuration, config.TimeUnfreezeDuration, config.TimeScale);
    }

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        _handler.Clear();
        ClearPhaseState();
        State = MissionState.Initialization;
        SetActiveUI(true);
        yield return null;
    }

    protected override IReadOnlyDictionary<string, object> GetPhaseDetails() =>
        new Dictionary<string, object> { ["ZipPointActivationCount"] = _zipActivationsCount };

    protected override IEnumerator OnPrepare()
    {
        _hidingFromChaseCar = _cars.HidingFromChaseCar;
        _handler.Prepare(_hidingFromChaseCar, Config.TutorialTag, Config.AvailableCharacters);
        yield return null;
    }

    protected override void OnEnter()
    {
        _zipActivationsCount = 0;
        _handler.Start();
        _handler.OnMissionIndicatorShow += IncreaseZipPointActivationCount;
        _playerProvider.Subscribe<WebZipStartedSignal>(ZipSkillStarted);
    }

    protected override void OnExit()
    {
        // Not a reset: the phase beside this one still needs its highlights if the car gets away.
        _handler.Clear();
        ClearPhaseState();
    }

    private void ClearPhaseState()
    {
        _handler.EnableIndicator(true);
        _playerProvider.Unsubscribe<WebZipStartedSignal>(ZipSkillStarted);
        _handler.OnMissionIndicatorShow -= IncreaseZipPointActivationCount;

        // Left in mid-zip, as when a shot wrecks the car first, nobody else would end the cinematic.
        if (_webZipSkill is not null && State == MissionState.InProgress)
        {
            SetCinematicState(false);
        }

        ClearWebZipSkill();
    }

    private void IncreaseZipPointActivationCount() => _zipActivationsCount++;

    private void ZipSkillStarted(WebZipStartedSignal signal)
    {
        if (!_hidingFromChaseCar.IsHandle(signal.TargetTransform))
        {
            return;
        }

        SetActiveUI(false);
        _handler.EnableIndicator(false);
        ClearWebZipSkill();
        _webZipSkill = signal.Skill;
        _webZipSkill.SubscribeOnSetStatus(SetZipSkillStatus);
        SetCinematicState(true);
    }

    private void SetZipSkillStatus(SkillStatus status)
    {
        if (status == SkillStatus.Failed)
        {
            SetActiveUI(true);
            ClearWebZipSkill();
            State = MissionState.CompleteWithFail;
            SetCinematicState(false);
            CompletePhase();
        }
        else if (status == SkillStatus.Success)
        {
            State = MissionState.CompleteWithSuccess;
            _playerProvider.Player!.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
            CompletePhase();
        }
    }

    private void SetCinematicState(bool state) =>
        _playerProvider.Player?.Events.Fire(new CinematicSetStateSignal(CinematicType.ChaseCarMission, state));

    private void SetActiveUI(bool state)
    {
        var showType = state ? ScreenShowType.MakeVisible : ScreenShowType.MakeInvisible;
        ScreenHelper.SetActiveScreens(
            _windowProvider,
            [
                new(showType, UIScreenType.BattleScreen), new(showType, UIScreenType.InputPopup),
                new(showType, UIScreenType.LootBoxPopup), new(showType, UIScreenType.IndicatorsPopup),
            ]);
    }

    private void ClearWebZipSkill()
    {
        _webZipSkill?.UnSubscribeOnSetStatus(SetZipSkillStatus);
        _webZipSkill = null;
    }
}
