using Skyline.Content.Phrases;
using Skyline.Content.Sounds;
using Skyline.Engine.Composition;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Windows.Gallery;

/// <summary>A showcase of all UI widgets and styles on a few screens and popups.</summary>
public sealed class WindowGallery : IInstaller
{
    public const string Name = "Gallery";

    private readonly LocalizedFrasesDatabase _phrases = PhraseBook.Load();

    public static Container Open(Runtime runtime)
    {
        (runtime.Cameras.Output.Layers, runtime.Cameras.Output.Background) = (LayerMask.None, Palette.Ink);
        var container = Container.Start(runtime, new WindowGallery());
        container.Resolve<IPopupProvider>().Show<CornerViewModel>();
        container.Resolve<IUINavigator>().Show<HomeViewModel>();
        return container;
    }

    public void InstallBindings(Bindings bindings)
    {
        var kit = new WindowKit(_phrases, new WindowIcons());
        var sheet = HeroSheet.Make();
        var root = sheet.Object;
        root.Add(new ControlSounds(new SoundCatalogue()));
        root.Add(new LanguageController { Databases = [_phrases] });
        bindings.BindObject(new Template<LanguageController>(Name, () => root)).AsSelf();
        bindings.BindInstance(Runtime.Current).AsSelf();
        new UIInstaller(
            new ScreensConfig(HomeView.Create(kit, sheet), SquadView.Create(kit, sheet), SettingsView.Create(kit)),
            new PopupsConfig(CornerView.Create(kit), QuestionView.Create(kit)),
            new ComponentsConfig()).InstallBindings(bindings);
        bindings.Bind<GalleryMediator>().AsInterfaces();
    }
}
