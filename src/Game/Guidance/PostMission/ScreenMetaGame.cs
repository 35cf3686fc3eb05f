using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.PostMission;

/// <summary>A meta game that lasts until its screen is hidden.</summary>
/// <param name="hidesFirst">Whether a screen that is still open opens anew.</param>
public abstract class ScreenMetaGame<T>(IWindowProvider windowProvider, IUINavigator navigator, bool hidesFirst = false) : IMetaGame
    where T : class, IScreenViewModelBase
{
    public void Show(Action? completeAction)
    {
        var screen = windowProvider.GetScreen<T>();
        if (hidesFirst)
        {
            screen.Hide.Execute(null);
        }

        screen.Hide.AddListener(OnHide);
        navigator.Show(screen);

        void OnHide(Action? onHidden)
        {
            screen.Hide.RemoveListener(OnHide);
            completeAction?.Invoke();
        }
    }
}
