namespace Skyline.Ui.Framework.Windows;

/// <summary>Opens or closes a screen.</summary>
public sealed class ScreenTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IScreenViewModelBase
{
    public WindowActionType Action { get; } = action;

    public void Execute(IWindowProvider windowProvider)
    {
        var screen = windowProvider.GetScreen<T>();
        (Action == WindowActionType.Show ? screen.TryShow : screen.Hide).Execute(null);
    }
}
