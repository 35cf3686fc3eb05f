using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.App.Startup;

/// <summary>Reports startup progress.</summary>
public static class LoadingProgress
{
    /// <summary>Sets the loading bar to a value in 0..1.</summary>
    public static void ShowProgress(this IWindowProvider windowProvider, float progress) =>
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).UpdateProgress.Execute(progress, 0f, 0f);
}
