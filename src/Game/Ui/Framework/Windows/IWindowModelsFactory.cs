namespace Skyline.Ui.Framework.Windows;

/// <summary>Makes the view models of windows.</summary>
public interface IWindowModelsFactory
{
    /// <summary>The cached view model of the type, else a new one, which is cached if it is a singleton.</summary>
    TModel Build<TModel>(bool asSingle) where TModel : class;
}
