using Skyline.Engine.Core;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Lets asynchronous code wait for the fade popup.</summary>
public static class FadeExtensions
{
    /// <summary>Shows the fade popup. Completes when it covers the screen, or when another window dismisses it first.</summary>
    public static async Task CoverScreen(this IUINavigator navigator, IWindowProvider windowProvider)
    {
        var fade = windowProvider.GetPopup<FadePopupViewModel>(asSingle: true);
        var isOver = false;
        fade.Hide.AddListener(OnDismissed);
        navigator.Show(fade, () => isOver = true);
        await Runtime.Current.Tasks.Until(() => isOver);
        fade.Hide.RemoveListener(OnDismissed);

        void OnDismissed(Action? onHidden) => isOver = true;
    }
}
