using Skyline.App.Diagnostics;
using Skyline.App.Installers;
using Skyline.App.Startup;
using Skyline.Content.Cameras;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Configuration;
using Skyline.Content.Effects;
using Skyline.Content.Lighting;
using Skyline.Content.Sounds;
using Skyline.Content.Webs;
using Skyline.Content.Windows.Startup;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.Localization;
using Skyline.Services.Audio;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Startup;

/// <summary>Puts the game together from its content and starts it in a running engine.</summary>
public sealed class GameStart : IGameHost
{
    private readonly Runtime _runtime;
    private readonly DataFolder? _folder;
    private Lazy<GameContent> _content = null!;

    /// <summary>Begins to make the content on other threads, so that the window can open meanwhile.</summary>
    /// <param name="folder">The user's folder, in which remote values may lie.</param>
    public GameStart(Runtime runtime, DataFolder? folder = null)
    {
        _runtime = runtime;
        _folder = folder;
        runtime.Quitting += () => Services?.Dispose();
        DebugConfigurationsUtility.LoadConfig(ConfigurationAssets.MakeDebugging());
        Prepare();
    }

    /// <summary>The services of the game that runs now.</summary>
    public Container? Services { get; private set; }

    /// <summary>Opens the loading window, behind which the game starts.</summary>
    public void Begin()
    {
        var content = _content.Value;
        if (_runtime.Sound.Device is not null)
        {
            _runtime.Tasks.Run(content.Sounds.ComposeAsync(), "Composing sounds");
        }

        Services = Container.Start(
            _runtime,
            new ServicesInstaller(_folder),
            new GlobalInstaller(_runtime, content.Configuration)
            {
                LanguageController = Language(content.Phrases),
                MusicManager = GameSounds.MusicManager(content.Sounds),
                SoundManager = GameSounds.SoundsManager(),
                Cameras = GameCameras.Make(),
                Strands = Strands.MakeSpawner(),
                Pools = GameEffects.MakePools(),
            },
            new UIInstaller(content.Windows.Screens, content.Windows.Popups, content.Windows.Components),
            new ViewMediatorInstaller(),
            new CityInstaller(),
            new ContentInstaller(content.Sounds),
            new EntryPointInstaller(this, new StartFailureWindow(_runtime, content.Kit)));
    }

    public void Restart() => _runtime.Tasks.Run(RestartAfterFrame(), "Starting the game anew");

    private static Template<LanguageController> Language(LocalizedFrasesDatabase phrases) => new("Language", () =>
    {
        var tree = new SceneObject("Language");
        tree.Add(new LanguageController { Databases = [phrases] });
        return tree;
    });

    private void Prepare()
    {
        CityScene.Declare(_runtime, static () => CityPlanner.Make(), new CityPalettes().Day);
        var content = _content = new Lazy<GameContent>(static () => new GameContent());
        _runtime.Tasks.Run(Task.Run(() => _ = content.Value), "Making the game's content");
    }

    private async Task RestartAfterFrame()
    {
        await _runtime.Tasks.EndOfFrame();
        Services?.Dispose();
        Services = null;
        _runtime.Scenes.Clear();
        Prepare();
        Begin();
    }
}
