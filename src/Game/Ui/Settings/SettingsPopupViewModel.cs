/*
 * Holds the state and commands that the settings window and SettingsPopupViewMediator share. The
 * mediator fills the texts and slider values and listens to the commands, TogglesPresenter serves
 * the three switches, and the bound properties carry the results to the view. The commands do
 * nothing by themselves until listeners are added.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Settings.Languages;

namespace Skyline.Ui.Settings;

/// <summary>The options window, which is also the pause menu.</summary>
public sealed class SettingsPopupViewModel : PopupViewModelBase
{
    /// <summary>
    /// A press does not change what the switch shows; TogglesPresenter writes IsEnable on a press
    /// and on each opening.
    /// </summary>
    public SettingsToggleViewModel SoundsToggle { get; } = new();

    public SettingsToggleViewModel MusicToggle { get; } = new();

    public SettingsToggleViewModel VibroToggle { get; } = new();

    /// <summary>
    /// Loaded from the development settings once, in the mediator's Initialize, and written back
    /// while the window is open.
    /// </summary>
    public SliderViewModel MoveSpeedScale { get; } = new();

    public SliderViewModel CameraSensitivityScale { get; } = new();

    public SelectLanguagePanelViewModel LanguageSelector { get; } = new();

    [DataBinding("Version")]
    public IReactiveProperty<string> Version { get; } = new ReactiveProperty<string>("");

    [DataBinding("CurrentLanguage")]
    public IReactiveProperty<string> CurrentLanguage { get; } = new ReactiveProperty<string>("");

    /// <summary>The social links are offered.</summary>
    [DataBinding("IsEnglishLocale")]
    public IReactiveProperty<bool> IsEnglishLocale { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Chosen anew at each opening, because it depends on the current mission.
    /// </summary>
    [DataBinding("RestartLabel")]
    public IReactiveProperty<string> RestartLabel { get; } = new ReactiveProperty<string>("");

    public IActionCommand ShowPrivacyPolicy { get; } = new ActionCommand();

    public IActionCommand ShowCameraSettings { get; } = new ActionCommand();

    public IActionCommand HideLanguagesView { get; } = new ActionCommand();

    public IActionCommand RestartMission { get; } = new ActionCommand();

    public IActionCommand OpenSocialUrl { get; } = new ActionCommand();

    public IActionCommand OpenPhotoUrl { get; } = new ActionCommand();

    public IActionCommand Back { get; } = new ActionCommand();

    public IActionCommand LeaveGame { get; } = new ActionCommand();
}
