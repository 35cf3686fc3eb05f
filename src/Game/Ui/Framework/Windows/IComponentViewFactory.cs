using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Creates the views of UI components.</summary>
public interface IComponentViewFactory
{
    /// <summary>Makes the view for a view model and binds it; without injection its components receive no services.</summary>
    IView<T> Build<T>(T model, SceneObject parent, bool useDi) where T : class, IViewModel;
}
