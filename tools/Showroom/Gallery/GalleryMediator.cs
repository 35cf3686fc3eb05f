using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>Gallery navigation: Back closes the confirmation, else returns to the previous page, else asks for confirmation.</summary>
internal sealed class GalleryMediator(
    IWindowModelsFactory models, IUINavigator navigator, IPopupProvider popups, LanguageController languages, Runtime runtime)
    : IInitialize, IDisposable
{
    private IWindowViewModelBase? _page;
    private QuestionViewModel? _asked;

    public void Initialize()
    {
        var home = Page<HomeViewModel>();
        home.OpenLists.AddListener(() => navigator.Show<ListsViewModel>());
        home.OpenSettings.AddListener(OpenSettings);
        var offer = Page<ListsViewModel>().Offer;
        offer.IsActive.Value = true;
        offer.TimeLeft.Value = "23:59:59";
        offer.ClickToOffer.AddListener(OpenSettings);
        Page<SettingsViewModel>();

        var corner = Window<CornerViewModel>();
        corner.Language.Value = LanguageController.Language;
        corner.ChooseLanguage.AddListener(language => languages.SetLanguage(corner.Language.Value = language));

        var question = Window<QuestionViewModel>();
        question.Stay.AddListener(GoBack);
        question.Leave.AddListener(runtime.Quit);

        navigator.OnShowScreen += page => _page = page;
        runtime.Ui.Cancelled += GoBack;
    }

    public void Dispose() => runtime.Ui.Cancelled -= GoBack;

    private T Window<T>() where T : WindowViewModelBase
    {
        var model = models.Build<T>(asSingle: true)!;
        model.TryShow.AddListener(model.Show.Execute);
        return model;
    }

    private T Page<T>() where T : PageViewModel
    {
        var page = Window<T>();
        page.Back.AddListener(GoBack);
        return page;
    }

    private void OpenSettings() => navigator.Show<SettingsViewModel>();

    private void GoBack()
    {
        if (_asked is not null)
        {
            _asked.Hide.Execute(null);
            _asked = null;
        }
        else if (_page is HomeViewModel)
        {
            // Bypasses the navigator, which would close the page beneath.
            _asked = popups.Show<QuestionViewModel>();
        }
        else
        {
            navigator.Back();
        }
    }
}
