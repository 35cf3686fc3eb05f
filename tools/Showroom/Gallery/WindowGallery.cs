/*
 * Opens the widget gallery: Open starts a container with this class as its installer, then shows
 * the corner popup and the home screen. InstallBindings creates one kit, builds the screen, popup
 * and component templates with it, and binds the mediator. The kit and the language controller
 * share one phrase database, so that both work on the same texts.
 */
using Skyline.Content.Audio;
using Skyline.Content.Configuration;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Shop;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>A showcase of all UI widgets and styles on a few screens and popups.</summary>
public sealed class WindowGallery : IInstaller
{
    public const string Name = "Gallery";

    private readonly LocalizedFrasesDatabase _phrases = PhraseBook.LoadWith(typeof(WindowGallery).Assembly);

    public static Container Open(Runtime runtime)
    {
        runtime.Cameras.Output.Layers = LayerMask.None;
        runtime.Cameras.Output.Background = Palette.Ink;
        var container = Container.Start(runtime, new WindowGallery());
        container.Resolve<IPopupProvider>().Show<CornerViewModel>();
        container.Resolve<IUINavigator>().Show<HomeViewModel>();
        return container;
    }

    public void InstallBindings(Bindings bindings)
    {
        var kit = new UiKit(_phrases, new UiIcons());
        var root = new SceneObject(Name);
        root.Add(new ControlSounds(new SoundCatalogue()));
        root.Add(new LanguageController { Databases = [_phrases] });
        // The template hands out the root made above instead of a new tree, so the sounds and the
        // language controller stay on one object.
        bindings.BindObject(new Template<LanguageController>(Name, () => root)).AsSelf();
        bindings.BindInstance(Runtime.Current).AsSelf();
        new UIInstaller(
            new ScreensConfig(HomeView.Create(kit), ListsView.Create(kit), SettingsView.Create(kit)),
            new PopupsConfig(CornerView.Create(kit), QuestionView.Create(kit)),
            new ComponentsConfig(ShopWindows.CreateProductContent(kit))).InstallBindings(bindings);
        bindings.Bind<GalleryMediator>().AsInterfaces();
    }
}
