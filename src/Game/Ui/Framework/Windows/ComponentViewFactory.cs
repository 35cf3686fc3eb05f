using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IComponentViewFactory"/>
public sealed class ComponentViewFactory(Container container, ComponentsConfig config) : IComponentViewFactory
{
    public IView<T> Build<T>(T model, SceneObject parent, bool useDi) where T : class, IViewModel
    {
        var template = TemplateSearch.For<IView<T>, T>(config.Components);
        var view = useDi
            ? container.Make(template, parent: parent)
            : Runtime.Current.Scenes.Make(template, parent: parent, inject: false);
        view.Bind(model);
        return view;
    }
}
