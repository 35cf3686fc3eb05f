using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.App;
using Skyline.App.Installers;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Configuration;
using Skyline.Content.Controls;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Movement;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Services.Ads;
using Skyline.Services.Device;
using Skyline.Services.Scenes;
using Skyline.Tests.Metagame.Features;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Rewards.Ads;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Utilities;
using Skyline.World.Districts;
using Skyline.World.LootBoxes;

namespace Skyline.Tests.Combat;

/// <summary>An empty arena with the real units, rules and saved game; only the camera and webs are stubs.</summary>
internal sealed class FightFixture : IInstaller, IDisposable
{
    private const float FrameTime = 1f / 60f;

    private readonly Runtime _runtime = new();
    private readonly Container _container;

    public FightFixture()
    {
        Log.Written += OnLog;
        WorldLayers.NameAll(_runtime.Physics.Layers);
        var ground = new SceneObject("Ground")
        {
            Position = new Vector3(0f, -0.5f, 0f), Layer = _runtime.Physics.Layers[WorldLayers.Environment],
        };
        ground.Add(new BoxCollider { Size = new Vector3(200f, 1f, 200f) });
        var arena = new Bounds(new Vector3(-100f, 0f, -100f), new Vector3(100f, 0f, 100f));
        var navMesh = new NavMesh(arena);
        navMesh.AddSurface(arena, NavAreas.Walkable);
        ground.Add(new NavMeshSurface(navMesh));
        _runtime.Scenes.Add(ground);
        _container = Container.Start(_runtime, this);
        Get<IGameService>().CreateGame(new CreateGameData { Nickname = "Player", ClientVersion = "1" });
        Get<ICharacterSkinService>().RefreshSkinUnlockers();
        foreach (var service in _container.ResolveAll<INeedInitialize>())
        {
            service.Initialize();
        }
    }

    /// <summary>All errors that the game logged.</summary>
    public List<string> Errors { get; } = [];

    /// <summary>The brain of all spawned enemies. They act once their AI is enabled.</summary>
    public IBotsBrain Brain => field ??= TestBrain.Start(Get<IBotsBrainFactory>(), Get<IBotsBrainProvider>());

    public T Get<T>() where T : class => _container.Resolve<T>();

    public IUnit SpawnHero(string id = "Velkar", Vector3 position = default)
    {
        var hero = Get<IUnitFactory>().SpawnPlayer(PresetOf(id), position, Quaternion.Identity, 1f, 0f);
        hero.IsActive = true;
        Get<IBotTargetsStorage>().Add(hero);
        return hero;
    }

    public IUnit SpawnEnemy(string id, Vector3 position)
    {
        var enemy = Get<IUnitFactory>().SpawnEnemy(
            PresetOf(id), position, Quaternion.Identity, Brain.Id, new EnemyGroupId("Test"), activateGameObject: true);
        enemy.IsActive = true;
        return enemy;
    }

    public void Play(float seconds)
    {
        for (var t = 0f; t < seconds; t += FrameTime)
        {
            _runtime.Frame(FrameTime);
        }
    }

    /// <summary>Advances time until the condition holds; false on timeout.</summary>
    public bool PlayUntil(Func<bool> condition, float seconds = 10f)
    {
        for (var t = 0f; t < seconds && !condition(); t += FrameTime)
        {
            _runtime.Frame(FrameTime);
        }

        return condition();
    }

    public void InstallBindings(Bindings bindings)
    {
        // Enemies warn of their blows.
        bindings.BindInstance(_runtime.Scenes.Add(new SceneObject("HUD")).Add<Canvas>()).AsSelf();
        bindings.Bind<HudSpace>().AsInterfacesAndSelf();
        var assets = ConfigurationAssets.Create();
        SignalsBindingUtility.DeclareSignals(bindings.Signals);
        bindings.Bind<GameSignalBus>().AsInterfaces();
        bindings.BindConfigs(assets);
        bindings.BindAssets();
        bindings.BindInstance(Dummy.Of<IGameConfigProvider>((nameof(IGameConfigProvider.Get), assets.GameConfig)))
            .As<IGameConfigProvider>();
        bindings.BindInstance(_runtime).AsSelf();
        bindings.BindMetagame(_runtime);
        bindings.BindInstance(Dummy.Of<ICampaignMissionDataProvider>()).As<ICampaignMissionDataProvider>();
        bindings.BindInstance(Dummy.Of<ICurrentMissionInfoProvider>()).As<ICurrentMissionInfoProvider>();
        bindings.BindInstance(Dummy.Of<ISceneService>((nameof(ISceneService.CurrentSceneId), new SceneId("Stage")))).As<ISceneService>();
        bindings.BindInstance(Dummy.Of<IWebSpawner>()).As<IWebSpawner>();
        bindings.BindInstance(Dummy.Of<ICameraManager>(
            (nameof(ICameraManager.PlayerCamera), Dummy.Of<IThirdPersonCamera>()))).As<ICameraManager>();
        bindings.BindInstance(Dummy.Of<IRotationInput>()).As<IRotationInput>();
        bindings.Bind<IWindowModelsFactory, WindowModelsFactory>();
        bindings.BindInstance(Dummy.Of<IPopupProvider>((nameof(IPopupProvider.Get), new RespawnViewModel()))).As<IPopupProvider>();
        bindings.BindInstance(new RewardedAdProcessingUiWrapper(Dummy.Of<IAdsService>(), null!, Dummy.Of<INetwork>())).AsSelf();
        bindings.BindSlowDevice();
        bindings.BindHits(assets);
        var heroPools = HeroRoster.Create().SelectMany(static hero => hero.CreatePools());
        bindings.BindObject(GameEffects.CreatePools([
            .. Projectiles.CreatePools(), .. BossEffects.CreatePools(), .. ThreadPools.Create(), Loot.CreatePool(), .. heroPools]))
            .AsSelf();
        bindings.BindObject(Loot.CreateSpawner()).AsSelf();
        bindings.Bind<ILootBoxService, LootBoxService>();
        bindings.BindInstance(Dummy.Of<IDistrictIdProvider>()).As<IDistrictIdProvider>();
        bindings.BindUnitParts();
        bindings.BindHeroSquad();
        bindings.Bind<EnemiesCombatHighlighter>().AsInterfacesAndSelf();
        bindings.BindWebServices();
        bindings.BindPlayerInput(DefaultBindings.Create());
        bindings.BindLevelProviders(assets);
        bindings.BindUnitsServices(assets);
        bindings.BindBattleServices();
        bindings.Bind<PlayerUnitController>().AsInterfaces();
        bindings.Bind<PlayerDeathController>().AsInterfaces();
        bindings.Bind<ComboMeterController>().AsInterfaces();
        bindings.Bind<EnergeticShieldEffectController>().AsInterfaces();
        bindings.BindObject(GlobalInstaller.Alone("Units' movement", static () => new UnitsMovementManager())).AsSelf();
    }

    public void Dispose()
    {
        _container.Dispose();
        _runtime.Dispose();
        Log.Written -= OnLog;
    }

    private void OnLog(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
        {
            Errors.Add(line);
        }
    }

    public UnitPreset PresetOf(string id) => Get<IUnitsDatabase>().Get(new UnitId(id));
}
