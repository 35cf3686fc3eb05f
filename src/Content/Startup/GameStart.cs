using Skyline.App.Diagnostics;
using Skyline.App.Installers;
using Skyline.App.Startup;
using Skyline.Content.Audio;
using Skyline.Content.Cameras;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Configuration;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Snapshots;
using Skyline.Content.Ui.Heroes;
using Skyline.Content.Ui.Startup;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Rendering;
using Skyline.Engine.Storage;
using Skyline.Localization;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Progression.Screen;
using Skyline.Units.Player;

namespace Skyline.Content.Startup;

/// <summary>Assembles the game from its content and starts it in a running engine.</summary>
public sealed class GameStart : IGameHost
{
    private readonly Runtime _runtime;
    private readonly DataFolder? _folder;
    private readonly bool _hasWindow;
    private readonly StorageCheck _storage;
    private Lazy<GameContent> _content = null!;
    private Lazy<Task> _meshWarmup = null!;

    /// <summary>Starts generating content on worker threads, so that the window can open meanwhile.</summary>
    /// <param name="runtime">The engine that the game runs in.</param>
    /// <param name="folder">The user data folder, which holds remote config overrides and the asset cache.</param>
    /// <param name="isSeen">False when headless: meshes and sounds are then not generated ahead of time.</param>
    public GameStart(Runtime runtime, DataFolder? folder = null, bool isSeen = false)
    {
        TechFunnelLogger.WriteEvent("AfterAssembliesLoaded");
        _runtime = runtime;
        _folder = folder;
        DebugConfigurationsUtility.LoadConfig(ConfigurationAssets.CreateDebugging());
        _hasWindow = isSeen;
        _storage = new StorageCheck(runtime.Preferences, folder, this);
        Prepare();
        TechFunnelLogger.WriteEvent("BeforeSplashScreen");
    }

    /// <summary>The container of the current game session.</summary>
    public Container? Services { get; private set; }

    /// <summary>Switches the developer tools on.</summary>
    public DebugSession? Debug { get; init; }

    /// <summary>Generates all unit meshes in the background, once the loading screen has closed or when first asked for.</summary>
    public Task MeshWarmup => _meshWarmup.Value;

    /// <summary>Opens the loading screen and starts the game behind it.</summary>
    public void Begin()
    {
        var failureWindow = new StartFailureWindow(_runtime);
        if (!_storage.Passes(failureWindow))
        {
            return;
        }

        try
        {
            TechFunnelLogger.WriteEventOnes("BeforeSceneLoad");
            Services = StartServices(_content.Value, failureWindow);
        }
        catch (Exception error)
        {
            Log.Error("The game's services could not start", error);
            failureWindow.Show("startup.failed", error, new StartFailureChoice("startup.failed.again", Restart));
            return;
        }

        // Subscribed last, so that the services handle quitting before they are disposed.
        _runtime.Quitting -= End;
        _runtime.Quitting += End;

        // Deferred so that the loading screen appears quickly on slow computers too.
        if (_hasWindow)
        {
            _runtime.Tasks.Run(Task.Run(_content.Value.GenerateStartupAssets), "Growing the hero and composing sounds");
            Services.Resolve<SignalBus>().Subscribe<LoginCompleteSignal>(FinishLoading);
        }
    }

    public void Restart() => _runtime.Tasks.Run(RestartAfterFrame(), "Starting the game anew");

    private Container StartServices(GameContent content, StartFailureWindow failureWindow) => Container.Start(
        _runtime,
        new ServicesInstaller(_folder),
        new GlobalInstaller(_runtime, content.Configuration)
        {
            LanguageController = GlobalInstaller.Alone("Language", () => new LanguageController { Databases = [content.Phrases] }),
            MusicManager = GameSounds.MusicManager(content.Sounds),
            SoundManager = GameSounds.SoundsManager(),
            Cameras = GameCameras.Create(content.Configuration.CameraConfig),
            Strands = WebTemplates.CreateSpawner(),
            Pools = GameEffects.CreatePools(
                [
                    .. Projectiles.CreatePools(), .. BossEffects.CreatePools(), .. ThreadPools.Create(), Loot.CreatePool(), TakenRing.CreatePool(),
                    .. content.CreateCharacterPools(),
                ]),
            UnitStand = StandTemplates.CreateUnitStand(),
            CharacterStandProgression = StandTemplates.CreateProgressionStand(),
            HasDeveloperTools = Debug is not null,
        },
        new DebugInstaller(Debug, ConfiguredSnapshots.Create),
        new UIInstaller(content.Windows.Screens, content.Windows.Popups, content.Windows.Components),
        new ViewMediatorInstaller(),
        new ContentInstaller(content),
        new EntryPointInstaller(this, failureWindow));

    private void Prepare()
    {
        var content = _content = new Lazy<GameContent>(() => new GameContent(
            _folder is null ? null : new AssetCache(_folder.Subfolder("made"), typeof(GameContent).Assembly, typeof(Runtime).Assembly)));
        CityScene.Declare(
            _runtime, static () => CityPlanner.Generate(), new CityPalettes().Day, () => content.Value.Sounds, () => content.Value.Cast);
        _meshWarmup = new Lazy<Task>(() => Task.Run(content.Value.GenerateAllMeshes));
        _runtime.Tasks.Run(Task.Run(() => _ = content.Value), "Making the game's content");
    }

    private void FinishLoading()
    {
        // Other units may appear a moment later; the hero must be ready when the loading screen closes.
        foreach (var skin in Services!.Resolve<IPlayerProvider>().Player!.Animator.SelectedSkins)
        {
            _ = skin.Lods.Finest;
            skin.Material.Values.GetTexture(MaterialValues.MainTexture)?.Generate();
        }

        Services.Resolve<SkillsScreenViewMediator>().Preload();
        Services.Resolve<DistrictProgressionViewMediator>().Preload();

        _runtime.Tasks.Run(WarmUp(Services), "Preparing the play");
    }

    /// <summary>Keeps all cores busy for seconds, and so waits until the loading is over.</summary>
    private async Task WarmUp(Container services)
    {
        var (opening, signals) = (services.Resolve<GameOpening>(), services.Resolve<SignalBus>());
        await _runtime.Tasks.Until(() => opening.IsOver);
        var content = _content.Value;
        _runtime.Tasks.Run(MeshWarmup, "Growing bodies");
        _runtime.Tasks.Run(Task.Run(() => content.PrejitGameplay(signals)), "Compiling the first moves and attacks");
    }

    private async Task RestartAfterFrame()
    {
        await _runtime.Tasks.EndOfFrame();
        End();
        _runtime.Scenes.Clear();

        // Last, as what ends may still wake code that then waits for something else.
        _runtime.Tasks.StopAll();

        // The window that paused the old game will never close.
        _runtime.Clock.TimeScale = 1f;
        Prepare();
        Begin();
    }

    private void End()
    {
        Services?.Dispose();
        Services = null;
    }
}
