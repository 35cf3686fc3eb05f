/*
 * Drives the settings window: Initialize wires the view model's commands to actions and binds the
 * toggle and language presenters, after which TryShow leads to Enable and Hide to Disable. Enable
 * stops time and starts writing slider changes to the development settings, and Disable ends both.
 * A focus change updates _isPlayerAway, and PauseWithoutPlayer, called then and from LateTick,
 * asks the navigator for the window once play allows it. Initialize must come first, because the
 * other steps use the view model it builds.
 */
using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;
using Skyline.Presentation.Input;
using Skyline.Services.Reporting;
using Skyline.Storage;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Settings.Cameras;
using Skyline.Ui.Settings.Languages;
using Skyline.Units.Services;
using Skyline.Utilities;

namespace Skyline.Ui.Settings;

/// <summary>
/// Pauses the game while the settings are open. Opens them when the window loses focus during play, or as soon as play begins without it.
/// </summary>
public sealed class SettingsPopupViewMediator(
    Runtime runtime,
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IConfigProviderService configProvider,
    IGameConfigVersionProvider configVersionProvider,
    IAppBuildInfoProvider buildInfoProvider,
    IDevelopmentSettings developmentSettings,
    IDeviceSettingsProvider deviceSettingsProvider,
    SignalBus signalBus,
    ITimeScaleService timeScaleService,
    IInputFocus inputFocus,
    TogglesPresenter toggles,
    LanguagesPresenter languages,
    MissionRestartReporter restartReporter,
    GameOpening opening,
    ICurrentMissionInfoProvider currentMission,
    IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), INeedInitialize, ILateTick, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private SettingsPopupViewModel _viewModel = null!;
    private bool _isEnabled;
    /// <summary>
    /// Stays set while no window can be shown yet, so a focus loss during loading still pauses the
    /// game once play begins. Back clears it.
    /// </summary>
    private bool _isPlayerAway;

    /// <summary>
    /// Evaluated inside the listeners, so the links are looked up at the press and not during
    /// Initialize.
    /// </summary>
    private ServiceData Links => configProvider.Get<ServiceData>()!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<SettingsPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Back.AddListener(Back);
        _viewModel.ShowCameraSettings.AddListener(() => navigator.Show<CameraSettingsPopupViewModel>(asSingle: true));
        _viewModel.RestartMission.AddListener(RestartMission);
        _viewModel.LeaveGame.AddListener(runtime.Quit);
        _viewModel.ShowPrivacyPolicy.AddListener(() => runtime.OpenUrl(Links.PrivacyUrl));
        _viewModel.OpenSocialUrl.AddListener(() => OpenSocialNetwork(Links.SocialUrl, "SocialNetwork"));
        _viewModel.OpenPhotoUrl.AddListener(() => OpenSocialNetwork(Links.PhotoUrl, "PhotoNetwork"));
        _viewModel.Version.Value = $"Game: {GetType().Assembly.GetName().Version!.ToString(3)}.{buildInfoProvider.GetBuildNumber()}"
            + $" Config: {configVersionProvider.GetVersion()} Commit: {buildInfoProvider.GetCommitHash()}";
        // Both conditions must hold: "en" with "US" gives true, while "en" with "IN" and "fr" with
        // "US" give false.
        _viewModel.IsEnglishLocale.Value =
            deviceSettingsProvider.GetDeviceLocaleCountryCode() != "IN" && deviceSettingsProvider.GetDeviceLocaleLanguageCode() == "en";
        toggles.Bind(_viewModel);
        languages.Bind(_viewModel);
        // With a range from 0 to 1 the slider's position equals the stored value.
        _viewModel.MoveSpeedScale.Range.Value = _viewModel.CameraSensitivityScale.Range.Value = new Vector2(0f, 1f);
        _viewModel.MoveSpeedScale.Value.Value = developmentSettings.UnitsSpeed;
        _viewModel.CameraSensitivityScale.Value.Value = developmentSettings.CameraSensitivity;
        runtime.FocusChanged += FollowFocus;
        // FocusChanged reports only later changes, so a game that starts without focus needs this
        // first reading.
        _isPlayerAway = !runtime.HasFocus;
    }

    public override void Enable()
    {
        // A second Enable would otherwise add another pair of slider subscriptions.
        if (_isEnabled)
        {
            return;
        }

        base.Enable();
        // Set before the window shows, so that PauseWithoutPlayer does not ask for it again.
        _isEnabled = true;

        // Outside the campaign's missions, also during an odd job, a restart proposes the odd jobs.
        _viewModel.RestartLabel.Value =
            currentMission.CurrentMissionInfo is { Family: MissionFamily.Campaign } ? "settings.restart" : "settings.jobs";
        _viewModel.Show.Execute(null);
        toggles.Refresh();
        // Slider changes reach the settings only through these subscriptions, which last until
        // Disable.
        _viewModel.MoveSpeedScale.Value.Subscribe(speed => developmentSettings.UnitsSpeed = speed).AddTo(_subscriptions);
        _viewModel.CameraSensitivityScale.Value.Subscribe(value => developmentSettings.CameraSensitivity = value).AddTo(_subscriptions);
        timeScaleService.SetTimeScale(0f);
    }

    public override void Disable()
    {
        if (_isEnabled)
        {
            base.Disable();
            _isEnabled = false;
            timeScaleService.ResetTimeScale();
            _subscriptions.Dispose();
        }
    }

    /// <summary>Late, so that not even the first frame of play is missed.</summary>
    public void LateTick() => PauseWithoutPlayer();

    /// <summary>
    /// The runtime would otherwise keep calling this mediator, and keep it alive, through the
    /// event.
    /// </summary>
    public void Dispose() => runtime.FocusChanged -= FollowFocus;

    /// <summary>
    /// If the flag stayed set, the next LateTick after closing would find the player still away and
    /// open the window again.
    /// </summary>
    private void Back()
    {
        // A gamepad also steers a window without focus.
        _isPlayerAway = false;
        navigator.Back();
    }

    /// <summary>
    /// Regaining focus only clears the flag; the window stays open until the player closes it.
    /// </summary>
    private void FollowFocus()
    {
        _isPlayerAway = !runtime.HasFocus;
        PauseWithoutPlayer();
    }

    private void PauseWithoutPlayer()
    {
        // The battle screen already shows behind the loading screen.
        if (_isPlayerAway && !_isEnabled && opening.IsOver && inputFocus.IsPlaying)
        {
            navigator.Show<SettingsPopupViewModel>(asSingle: true);
        }
    }

    /// <summary>
    /// Goes through Back rather than the navigator, so a restart also clears _isPlayerAway before
    /// the signal is fired.
    /// </summary>
    private void RestartMission()
    {
        restartReporter.Report();
        Back();
        signalBus.Fire(new MissionRestartSignal());
    }

    private void OpenSocialNetwork(string url, string network)
    {
        runtime.OpenUrl(url);
        Analytics.SocialNetworkButtonPressed("Settings", network);
    }
}
