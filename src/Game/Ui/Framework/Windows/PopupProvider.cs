using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IPopupProvider"/>
public sealed class PopupProvider(IWindowModelsFactory factory, IPopupViewFactory viewFactory) : IPopupProvider
{
    private readonly HashSet<object> _popups = [];

    public T Show<T>(Action? completeAction, bool asSingle) where T : class, IPopupViewModelBase
    {
        var model = Get<T>(asSingle);
        model.TryShow.Execute(completeAction);
        return model;
    }

    public T Get<T>(bool asSingle) where T : class, IPopupViewModelBase
    {
        var model = factory.Build<T>(asSingle) ?? throw new ViewModelNotFoundException(typeof(T));
        if (asSingle && _popups.Contains(model))
        {
            return model;
        }

        viewFactory.Build<T>().Bind(model);
        if (asSingle)
        {
            _popups.Add(model);
        }

        return model;
    }
}
