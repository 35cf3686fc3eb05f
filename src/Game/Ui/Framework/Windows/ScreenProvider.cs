using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IScreenProvider"/>
public sealed class ScreenProvider(IWindowModelsFactory factory, IScreenViewFactory viewFactory) : IScreenProvider
{
    private readonly HashSet<object> _screens = [];

    public T Show<T>(Action? completeAction) where T : class, IScreenViewModelBase
    {
        var model = Get<T>();
        model.TryShow.Execute(completeAction);
        return model;
    }

    public T Get<T>() where T : class, IScreenViewModelBase
    {
        var model = GetModel<T>();
        if (!_screens.Contains(model))
        {
            viewFactory.Build<T>().Bind(model);
            _screens.Add(model);
        }

        return model;
    }

    public T GetModel<T>() where T : class, IScreenViewModelBase =>
        factory.Build<T>(asSingle: true) ?? throw new ViewModelNotFoundException(typeof(T));
}
