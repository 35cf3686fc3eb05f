using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.PostMission;

/// <summary>A meta game that lasts until its screen is hidden.</summary>
public abstract class ScreenMetaGame<T>(IWindowProvider windowProvider, IUINavigator navigator) : IMetaGame
    where T : class, IScreenViewModelBase
{
    public void Show(Action? completeAction)
    {
        var screen = windowProvider.GetScreen<T>();
        screen.Hide.AddListener(OnHide);
        navigator.Show(screen);

        void OnHide(Action? onHidden)
        {
            screen.Hide.RemoveListener(OnHide);
            completeAction?.Invoke();
        }
    }
}
