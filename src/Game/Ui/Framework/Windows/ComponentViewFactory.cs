using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IComponentViewFactory"/>
public sealed class ComponentViewFactory(Container container, ComponentsConfig config) : IComponentViewFactory
{
    public IView<T> Build<T>(T model, SceneObject parent, bool useDi) where T : class, IViewModel
    {
        var template = TemplateSearch.For<IView<T>, T>(config.Components);
        var view = useDi
            ? container.InstantiateTemplate(template, parent: parent)
            : Runtime.Current.Scenes.Instantiate(template, parent: parent, inject: false);
        view.Bind(model);
        return view;
    }
}
