namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IUINavigator"/>
public sealed class UINavigator(NavigatorConfig config, IWindowProvider windowProvider) : IUINavigator
{
    private readonly Stack<IWindowViewModelBase> _viewsHistory = new();

    public event Action<IWindowViewModelBase>? OnShowScreen;

    public event Action<IWindowViewModelBase>? OnHideScreen;

    public T Show<T>(Action? onCompleteAction) where T : class, IScreenViewModelBase
    {
        var model = windowProvider.GetScreen<T>();
        Show(model, onCompleteAction);
        return model;
    }

    public T Show<T>(bool asSingle, Action? onCompleteAction) where T : class, IPopupViewModelBase
    {
        var model = windowProvider.GetPopup<T>(asSingle);
        Show(model, onCompleteAction);
        return model;
    }

    public void Show(IWindowViewModelBase model, Action? onCompleteAction)
    {
        _viewsHistory.TryPeek(out var current);
        if (current is not null && current != model)
        {
            current.Hide.Execute(null);
        }

        RunTransition(current, model);
        if (config.AnchorViews.Contains(model.GetType()))
        {
            _viewsHistory.Clear();
        }

        _viewsHistory.Push(model);
        model.TryShow.Execute(onCompleteAction);
        OnShowScreen?.Invoke(model);
    }

    public void Back(Action? onCompleteAction)
    {
        if (_viewsHistory.Count < 2)
        {
            return;
        }

        var current = _viewsHistory.Pop();
        current.Hide.Execute(null);
        OnHideScreen?.Invoke(current);
        var next = _viewsHistory.Peek();
        RunTransition(current, next);
        next.TryShow.Execute(onCompleteAction);
        OnShowScreen?.Invoke(next);
    }

    private void RunTransition(IWindowViewModelBase? from, IWindowViewModelBase to)
    {
        foreach (var (transition, actions) in config.TransitionActions)
        {
            if (!transition.Equal(from, to))
            {
                continue;
            }

            foreach (var action in actions)
            {
                action.Execute(windowProvider);
            }

            return;
        }
    }
}
