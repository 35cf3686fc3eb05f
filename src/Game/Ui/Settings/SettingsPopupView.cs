using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Settings.Languages;
using Skyline.Utilities.Haptics;

namespace Skyline.Ui.Settings;

/// <summary>The options and the ways on from the pause; the languages replace the main panel while they are open.</summary>
public sealed class SettingsPopupView : PopupViewBase<SettingsPopupViewModel>
{
    private ServiceData? _links;

    public required SceneObject MainPanel { get; init; }

    public required SceneObject LanguagesPanel { get; init; }

    public required IReadOnlyList<Button> BackButtons { get; init; }

    public required Button CameraSettingsButton { get; init; }

    public required Button RestartButton { get; init; }

    public required LocalizedCanvasTextController RestartText { get; init; }

    public required Button LeaveButton { get; init; }

    public required Button OpenLanguagesButton { get; init; }

    public required Button CloseLanguagesButton { get; init; }

    public required Button PrivacyPolicyButton { get; init; }

    public required Button SocialButton { get; init; }

    public required Button PhotoButton { get; init; }

    public required SceneObject SocialPanel { get; init; }

    public required SettingsToggleView SoundsToggle { get; init; }

    public required SettingsToggleView MusicToggle { get; init; }

    public required SettingsToggleView VibroToggle { get; init; }

    public required SliderView UnitSpeedSlider { get; init; }

    public required SliderView CameraSpeedSlider { get; init; }

    public required SelectLanguagePanelView LanguageSelector { get; init; }

    public required Label CurrentLanguageLabel { get; init; }

    public required Label VersionLabel { get; init; }

    public string Version
    {
        set => VersionLabel.Text = value;
    }

    public string RestartLabel
    {
        set => RestartText.SetKey(value);
    }

    public string CurrentLanguage
    {
        set => CurrentLanguageLabel.Text = value;
    }

    public bool IsEnglishLocale
    {
        set => SocialPanel.IsActive = value;
    }

    [Inject]
    public void Construct(IConfigProviderService configProvider) => _links = configProvider.Get<ServiceData>();

    public override void Show(Action? completeAction)
    {
        MainPanel.IsActive = true;
        LanguagesPanel.IsActive = false;
        PrivacyPolicyButton.Object.IsActive = _links?.PrivacyUrl.Length > 0;
        SocialButton.Object.IsActive = _links?.SocialUrl.Length > 0;
        PhotoButton.Object.IsActive = _links?.PhotoUrl.Length > 0;
        VibroToggle.Object.IsActive = DeviceVibrator.Vibrator is not null;
        base.Show(completeAction);
    }

    protected override void OnBind()
    {
        SoundsToggle.Bind(ViewModel.SoundsToggle);
        MusicToggle.Bind(ViewModel.MusicToggle);
        VibroToggle.Bind(ViewModel.VibroToggle);
        UnitSpeedSlider.Bind(ViewModel.MoveSpeedScale);
        CameraSpeedSlider.Bind(ViewModel.CameraSensitivityScale);
        LanguageSelector.Bind(ViewModel.LanguageSelector);
        foreach (var button in BackButtons)
        {
            button.Clicked += ViewModel.Back.Execute;
        }

        CameraSettingsButton.Clicked += ViewModel.ShowCameraSettings.Execute;
        RestartButton.Clicked += ViewModel.RestartMission.Execute;
        LeaveButton.Clicked += ViewModel.LeaveGame.Execute;
        PrivacyPolicyButton.Clicked += ViewModel.ShowPrivacyPolicy.Execute;
        SocialButton.Clicked += ViewModel.OpenSocialUrl.Execute;
        PhotoButton.Clicked += ViewModel.OpenPhotoUrl.Execute;
        OpenLanguagesButton.Clicked += () =>
        {
            MainPanel.IsActive = false;
            LanguagesPanel.IsActive = true;
        };
        CloseLanguagesButton.Clicked += CloseLanguages;
    }

    private void CloseLanguages()
    {
        ViewModel.HideLanguagesView.Execute();
        LanguagesPanel.IsActive = false;
        MainPanel.IsActive = true;
        OpenLanguagesButton.Focus();
    }
}
