/*
 * Fills the loading window's view model from the build's sprite configuration and shows the window
 * during initialization. Later requests come back through the view model: TryShow leads to Enable,
 * which runs the Show command, and Hide leads to Disable.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Opens the loading window at once when the game starts.</summary>
public sealed class LoadingScreenViewMediator(
    IConfigProviderService configProviderService, IWindowProvider windowProvider, IUINavigator navigator,
    IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private LoadingPopupViewModel _viewModel = null!;

    public void Initialize()
    {
        // Fails at once when the configuration is missing, before a window without images could
        // open.
        var sprites = configProviderService.Get<BuildSpritesConfig>()
            ?? throw new InvalidOperationException($"The configuration has no {nameof(BuildSpritesConfig)}.");
        _viewModel = windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true);
        _viewModel.SplashImage.Value = sprites.LoadingScreen;
        _viewModel.LogoImage.Value = sprites.LogoImage;
        _viewModel.LogoOffset.Value = sprites.LogoOffset;
        _viewModel.ProgressBarOffset.Value = sprites.ProgressBarOffset;
        _viewModel.AdditionalLogoImage.Value = sprites.AdditionalLogoImage;
        _viewModel.AdditionalLogoOffset.Value = sprites.AdditionalLogoOffset;
        _viewModel.AdditionalLogoSize.Value = sprites.AdditionalLogoSize;
        // Both listeners are added before the navigator is asked to show the window, so a request
        // raised by that call already finds them.
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        navigator.Show<LoadingPopupViewModel>(asSingle: true);
    }

    public override void Enable()
    {
        base.Enable();
        _viewModel.Show.Execute(null);
    }
}
