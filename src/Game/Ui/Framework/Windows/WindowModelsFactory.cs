using Skyline.Engine.Core.Injection;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IWindowModelsFactory"/>
public sealed class WindowModelsFactory(Container container) : IWindowModelsFactory
{
    private readonly Dictionary<Type, object> _windowModels = [];

    public TModel Build<TModel>(bool asSingle) where TModel : class
    {
        if (_windowModels.TryGetValue(typeof(TModel), out var kept))
        {
            return (TModel)kept;
        }

        var model = container.Instantiate<TModel>();
        if (asSingle)
        {
            _windowModels[typeof(TModel)] = model;
        }

        return model;
    }
}
