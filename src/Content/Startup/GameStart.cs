using Skyline.App.Installers;
using Skyline.App.Startup;
using Skyline.Content.Cameras;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Configuration;
using Skyline.Content.Lighting;
using Skyline.Content.Phrases;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Content.Windows.Startup;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Startup;

/// <summary>Puts the game together from its content and starts it in a running engine.</summary>
public sealed class GameStart : IGameHost
{
    private readonly Runtime _runtime;
    private readonly DataFolder? _folder;
    private Container? _container;

    private GameStart(Runtime runtime, DataFolder? folder)
    {
        _runtime = runtime;
        _folder = folder;
        runtime.Quitting += () => _container?.Dispose();
    }

    /// <summary>The services of the game that runs now; none while it could not be put together.</summary>
    public Container? Services => _container;

    /// <summary>Starts the game.</summary>
    /// <param name="folder">The user's folder, in which remote values may lie.</param>
    public static GameStart Begin(Runtime runtime, DataFolder? folder = null)
    {
        var start = new GameStart(runtime, folder);
        start.Compose();
        return start;
    }

    public void Restart() => _runtime.Tasks.Run(RestartAfterFrame(), "Starting the game anew");

    private async Task RestartAfterFrame()
    {
        await _runtime.Tasks.EndOfFrame();
        _container?.Dispose();
        _container = null;
        _runtime.Scenes.Clear();
        Compose();
    }

    private void Compose()
    {
        var phrases = PhraseBook.Load();
        var kit = new WindowKit(phrases, new WindowIcons());
        var sounds = new SoundCatalogue();
        var windows = new GameWindows(kit);
        var plan = CityPlanner.Make();
        CityScene.Declare(_runtime, plan, new CityPalettes().Day);
        _container = Container.Start(
            _runtime,
            new ServicesInstaller(_folder),
            new GlobalInstaller(_runtime, ConfigurationAssets.Make(sounds))
            {
                LanguageController = Language(phrases),
                MusicManager = GameSounds.MusicManager(sounds),
                SoundManager = GameSounds.SoundsManager(),
                Cameras = GameCameras.Make(),
            },
            new UIInstaller(windows.Screens, windows.Popups, windows.Components),
            new ViewMediatorInstaller(),
            new CityInstaller(plan),
            new EntryPointInstaller(this, new StartFailureWindow(_runtime, kit)));
    }

    private static Template<LanguageController> Language(LocalizedFrasesDatabase phrases) => new("Language", () =>
    {
        var tree = new SceneObject("Language");
        tree.Add(new LanguageController { Databases = [phrases] });
        return tree;
    });
}
