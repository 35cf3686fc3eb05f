using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IScreenViewFactory"/>
public sealed class ScreenViewFactory(ScreensConfig config, [WithId("Screens_parent")] SceneObject parent, Container container)
    : IScreenViewFactory
{
    private readonly Container _container = container.CreateChild(static _ => { });

    public ScreenViewBase<T> Build<T>() where T : class, IViewModel =>
        _container.InstantiateTemplate(TemplateSearch.For<ScreenViewBase<T>, T>(config.Screens), parent: parent);
}
