using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.App.Startup;

/// <summary>Tells the player how far the start has come.</summary>
public static class LoadingProgress
{
    /// <summary>Moves the loading window's bar to a share of 0..1.</summary>
    public static void ShowProgress(this IWindowProvider windowProvider, float progress) =>
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).UpdateProgress.Execute(progress, 0f, 0f);
}
