using System.Collections;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Guidance;
using Skyline.Missions.Flow;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Services;
using Skyline.Units.States;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Cinematics;

/// <summary>Plays a scripted swing, and all but stops time until the player holds the button, and again until he lets go.</summary>
public sealed class WebIntroTutorialPhase(
    WebIntroTutorialPhaseConfig config,
    IPlayerProvider playerProvider,
    IInputManager inputManager,
    IWindowProvider windowProvider,
    ITutorialTargetObjectRegistry targets,
    ICameraManager cameraManager,
    SignalBus signalBus,
    ITimeScaleService timeScaleService) : AbstractPhase<WebIntroTutorialPhaseConfig>(config)
{
    private const float SlowTimeScale = 0.6f;
    private const float FrozenTimeScale = 0.001f;
    private const string EnableCameraEvent = "EnableCamera";
    private const string DisableCameraEvent = "DisableCamera";

    private readonly CoroutineContainer _tutorialRoutine = new();
    private readonly CoroutineContainer _holdTutorial = new();
    private readonly CoroutineContainer _releaseTutorial = new();
    private readonly DisposableGroup _subscriptions = new();
    private IUnit? _player;
    private bool _isTimeScaleChanged;
    private Pace _pace;
    private int _timeScaleRequests;
    private double _holdButtonPressTime;

    /// <summary>What time was last asked to do.</summary>
    private enum Pace
    {
        Slowed,
        Frozen,
        Running,
    }

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    private static Clock Clock => Runtime.Current.Clock;

    private WebIntroConfig WebIntro => Config.WebIntro;

    private InputActionState Button => inputManager.States.GetActionState(WebIntro.ButtonAction);

    private InputPopupViewModel InputPopup => windowProvider.GetPopup<InputPopupViewModel>(asSingle: true);

    public override IEnumerator Clear()
    {
        Release();
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        yield break;
    }

    protected override void OnEnter()
    {
        var player = _player = playerProvider.Player!;
        player.State.Control = UnitControl.Talk;
        player.State.DisableSkillInput = true;
        player.Animator.RegisterAnimatorEvent(OnAnimationEvent);
        UnitUtils.UseOutOfStageLayer(player.Body);
        timeScaleService.OnTimeScaleChanged += OnTimeScaleChanged;
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
        _tutorialRoutine.Start(PlayTutorial(player));
        cameraManager.OnCameraActivate += OnCameraActivate;
    }

    protected override void OnExit()
    {
        Release();
        State = MissionState.CompleteWithSuccess;
    }

    private IEnumerator PlayTutorial(IUnit player)
    {
        Report(TutorialState.Start);
        ResetCamera();
        player.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        var duration = player.Animator.SetTrigger(WebIntro.TutorialAnimation);
        for (var elapsed = 0f; elapsed <= duration; elapsed += Clock.FrameTime)
        {
            yield return null;
            UnitUtils.ResetSkinLookDirection(player);
        }

        while (_releaseTutorial.IsPlaying)
        {
            yield return null;
        }

        var combat = player.CombatManager;
        combat.ActiveSkills.Add(WebIntro.JumpSkill);
        combat.SkillTaskManager!.StartSkill(combat.ActiveSkills.Get(WebIntro.JumpSkill), ButtonState.None);
        player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        yield return Unfreeze();
        CompletePhase();
        Report(TutorialState.Complete);
    }

    private IEnumerator PlayHold()
    {
        InputPopup.TryShow.Execute(null);
        InputPopup.MakeVisible.Execute();
        if (WebIntro.DisableSkillButtons)
        {
            InputPopup.SetAllButtonsDisabled.Execute();
            InputPopup.SetButtonsEnabled.Execute(WebIntro.EnabledSkills ?? []);
        }

        Button.OnSetState += OnButtonStateChanged;
        ShowHints(WebIntro.HoldPanelName, !IsHeld());
        Report(TutorialState.ShowHold);
        yield return Freeze(SlowTimeScale, IsHeld);
        _pace = Pace.Slowed;
        while (true)
        {
            ShowHints(WebIntro.HoldPanelName, !IsHeld());
            yield return null;
            if (!IsHeld() && _pace != Pace.Frozen)
            {
                yield return Freeze(FrozenTimeScale, IsHeld);
            }

            ShowHints(WebIntro.HoldPanelName, !IsHeld());
            if (IsHeld() && _pace != Pace.Running && Clock.TimeScale < 1f)
            {
                yield return Unfreeze(IsFree);
            }
        }
    }

    private IEnumerator PlayRelease()
    {
        Report(TutorialState.ShowRelease);
        ShowHints(WebIntro.HoldPanelName, false);
        if (IsHeld())
        {
            yield return Freeze(FrozenTimeScale, IsFree);
            ShowHints(WebIntro.ReleasePanelName, IsHeld());
            while (IsHeld())
            {
                yield return null;
            }
        }

        Report(TutorialState.CompleteRelease);
        ShowHints(WebIntro.ReleasePanelName, false);
        yield return Unfreeze();
    }

    private IEnumerator Freeze(float target, Func<bool> isCancelled)
    {
        yield return WaitForOpenWindow();
        _isTimeScaleChanged = false;
        _pace = Pace.Frozen;
        _timeScaleRequests++;
        timeScaleService.SetTimeScale(WebIntro.TimeFreezeDuration, target, isCancelled);
        yield return WaitForTimeScale();
    }

    private IEnumerator Unfreeze(Func<bool>? isCancelled = null)
    {
        yield return WaitForOpenWindow();
        _isTimeScaleChanged = false;
        _pace = Pace.Running;

        // A player who was slow to hold the button has had time slowed down twice, and each request has to be given back.
        do
        {
            timeScaleService.ResetTimeScale(WebIntro.TimeUnfreezeDuration, isCancelled);
        }
        while (--_timeScaleRequests > 0);

        _timeScaleRequests = 0;
        yield return WaitForTimeScale();
    }

    /// <summary>Time scales nest: one that is asked for or given back under an open window would take the place of its pause.</summary>
    private IEnumerator WaitForOpenWindow()
    {
        while (timeScaleService.RequestedTimeScale == 0f)
        {
            yield return null;
        }
    }

    private IEnumerator WaitForTimeScale()
    {
        while (!_isTimeScaleChanged)
        {
            yield return null;
        }
    }

    private void OnAnimationEvent(string name)
    {
        if (name == WebIntro.StartHoldTutorialEvent)
        {
            _holdTutorial.Start(PlayHold());
        }
        else if (name == WebIntro.StartReleaseTutorialEvent)
        {
            Button.OnSetState -= OnButtonStateChanged;
            Report(TutorialState.CompleteHold);
            _holdTutorial.Stop();
            _releaseTutorial.Start(PlayRelease());
        }
        else if (name == EnableCameraEvent)
        {
            cameraManager.CompleteCurrentBlend();
        }
        else if (name == DisableCameraEvent)
        {
            ResetCamera();
        }
    }

    private void OnButtonStateChanged(string action, ButtonState state, float duration)
    {
        if (state == ButtonState.Press)
        {
            _holdButtonPressTime = Clock.RealTime;
        }
        else if (state == ButtonState.Release)
        {
            signalBus.Fire(new BlockingTutorialButtonSignal((float)(Clock.RealTime - _holdButtonPressTime)));
        }
    }

    private void OnCameraActivate(VirtualCamera? next, VirtualCamera? last)
    {
        cameraManager.OnCameraActivate -= OnCameraActivate;
        cameraManager.CompleteCurrentBlend();
    }

    /// <summary>A restart clears the mission only after its fade, which frozen time would never finish.</summary>
    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Ended)
        {
            Release();
        }
    }

    private void OnTimeScaleChanged() => _isTimeScaleChanged = true;

    /// <summary>Also ends a lesson that is cut short, which would otherwise leave time frozen and the buttons disabled.</summary>
    private void Release()
    {
        if (_player is not { } player)
        {
            return;
        }

        _player = null;
        _tutorialRoutine.Stop();
        _holdTutorial.Stop();
        _releaseTutorial.Stop();
        Button.OnSetState -= OnButtonStateChanged;
        cameraManager.OnCameraActivate -= OnCameraActivate;
        timeScaleService.OnTimeScaleChanged -= OnTimeScaleChanged;
        _subscriptions.Dispose();
        for (; _timeScaleRequests > 0; _timeScaleRequests--)
        {
            timeScaleService.ResetTimeScale();
        }

        ShowHints(WebIntro.HoldPanelName, false);
        ShowHints(WebIntro.ReleasePanelName, false);
        if (WebIntro.DisableSkillButtons)
        {
            InputPopup.SetAllButtonsEnabled.Execute();
        }

        if (player.IsExist)
        {
            player.State.Control = UnitControl.Player;
            player.State.DisableSkillInput = false;
            UnitUtils.RestoreLayer(player);
            player.Animator.AnimatorEvent(DisableCameraEvent);
            (player.Animator as UnitAnimator)?.WebHide();
            player.Animator.UnregisterAnimatorEvent(OnAnimationEvent);
        }
    }

    private bool IsHeld() => Button.State == ButtonState.Hold;

    private bool IsFree() => !IsHeld();

    private void Report(TutorialState state) => signalBus.Fire(new WebSwingTutorialSignal(state));

    private void ResetCamera()
    {
        cameraManager.ResetCameraPosition(cameraManager.PlayerCamera);
        cameraManager.CompleteCurrentBlend();
    }

    private void ShowHints(string tag, bool isShown)
    {
        var hints = targets.FindTargetObjects(tag);
        for (var i = 0; i < hints.Count; i++)
        {
            hints[i].IsActive = isShown;
        }
    }
}
