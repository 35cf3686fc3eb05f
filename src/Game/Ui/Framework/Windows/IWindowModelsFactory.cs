namespace Skyline.Ui.Framework.Windows;

/// <summary>Makes the view models of windows.</summary>
public interface IWindowModelsFactory
{
    /// <summary>The kept view model of the type, else a new one, which is kept where it is to stay the only one.</summary>
    TModel Build<TModel>(bool asSingle) where TModel : class;
}
