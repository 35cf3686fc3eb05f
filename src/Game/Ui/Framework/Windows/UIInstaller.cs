using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Binds the window factories, providers and navigator, and creates the UI canvas.</summary>
public sealed class UIInstaller(ScreensConfig screensConfig, PopupsConfig popupsConfig, ComponentsConfig componentsConfig) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        var root = new SceneObject("Windows");
        root.Add<Canvas>();
        bindings.BindObject(new Template<Canvas>(root.Name, () => root)).AsSelf();
        bindings.Bind<IWindowModelsFactory, WindowModelsFactory>();
        bindings.BindInstance(componentsConfig).AsSelf();
        bindings.Bind<IComponentViewFactory, ComponentViewFactory>();

        bindings.BindInstance(AddLayer(root, "Screens")).AsSelf().WithId("Screens_parent");
        bindings.BindInstance(screensConfig).AsSelf();
        bindings.Bind<IScreenViewFactory, ScreenViewFactory>();
        bindings.Bind<IScreenProvider, ScreenProvider>();

        bindings.BindInstance(AddLayer(root, "Popups")).AsSelf().WithId("Popup_parent");
        bindings.BindInstance(popupsConfig).AsSelf();
        bindings.Bind<IPopupViewFactory, PopupViewFactory>();
        bindings.Bind<IPopupProvider, PopupProvider>();

        bindings.Bind<IWindowProvider, WindowProvider>();
        bindings.BindInstance(WindowTransitions.Create()).AsSelf();
        bindings.Bind<IUINavigator, UINavigator>();
        bindings.Bind<ViewNavigationTrackingService>().AsInterfaces();
        bindings.Bind<ViewInfoProvider>().AsInterfaces();
    }

    private static SceneObject AddLayer(SceneObject root, string name)
    {
        var layer = new SceneObject(name, root);
        layer.Add(new Element { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One });
        return layer;
    }
}
