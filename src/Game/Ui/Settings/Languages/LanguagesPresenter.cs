using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Localization;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Settings.Languages;

/// <summary>Fills the settings' language panel and switches the language.</summary>
public sealed class LanguagesPresenter(IConfigProviderService configProvider, LanguageController languageController)
{
    private SettingsPopupViewModel _viewModel = null!;

    private LanguagePresetDatabase Presets => configProvider.Get<LanguagePresetDatabase>()!;

    /// <summary>English, for one, on a computer whose language has no texts.</summary>
    private string? CurrentName => Presets.ObjectsList.FindLast(static preset => preset.Lang == LanguageController.Language) is { } current
        ? NameOf(current)
        : null;

    public void Bind(SettingsPopupViewModel viewModel)
    {
        _viewModel = viewModel;
        foreach (var preset in Presets.ObjectsList.Where(preset => Presets.Languages.HasLanguage(preset.Lang)))
        {
            viewModel.LanguageSelector.LanguageButtons.Add(CreateButton(preset));
        }

        viewModel.HideLanguagesView.AddListener(RefreshCurrentLanguage);
        RefreshCurrentLanguage();
    }

    private SetLanguageButtonViewModel CreateButton(LanguagePreset preset)
    {
        var font = preset.ViewName is { } name ? name.DefaultFont : Presets.Languages.GetFontByLang(preset.Lang, languageController);
        var button = new SetLanguageButtonViewModel
        {
            Language = { Value = preset.Lang },
            IsSelected = { Value = NameOf(preset) == CurrentName },
            LanguageLabel = { Value = NameOf(preset) },
            LabelFont = { Value = font },
        };
        button.Select.AddListener(ChangeLanguage);
        return button;
    }

    private string NameOf(LanguagePreset preset) => preset.ViewName?.DefaultStr ?? Presets.Languages.GetValueByLang(preset.Lang);

    private void ChangeLanguage(SystemLanguage language)
    {
        Analytics.ApplicationLanguageChanged(LanguageController.Language.ToString(), language.ToString());
        languageController.SetLanguage(language);
        foreach (var button in _viewModel.LanguageSelector.LanguageButtons)
        {
            button.IsSelected.Value = button.Language.Value == language;
        }
    }

    private void RefreshCurrentLanguage()
    {
        if (CurrentName is { } name)
        {
            _viewModel.CurrentLanguage.Value = name;
        }
    }
}
