using Skyline.App;
using Skyline.App.Installers;
using Skyline.Content.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Utilities;

namespace Skyline.Tests.Metagame.Features;

/// <summary>The metagame's services over one configuration and one player's storage, wired as in the game.</summary>
internal sealed class MetagameFixture : IInstaller, IDisposable
{
    private readonly IGameConfigProvider _configuration;
    private readonly Runtime _runtime;
    private readonly Container _container;

    public MetagameFixture(IGameConfigProvider configuration, Preferences? preferences = null)
    {
        _configuration = configuration;
        _runtime = new Runtime(Time, preferences);
        _container = Container.Start(_runtime, this);
    }

    /// <summary>The services over the configuration that ships with the game.</summary>
    public static MetagameFixture Shipped(Preferences? preferences = null) => new(new ShippedConfiguration(), preferences);

    /// <summary>Begins at noon of the first of January 2030.</summary>
    public ManualTimeSource Time { get; } = new();

    /// <summary>The campaign mission that was played last.</summary>
    public PlayedMission Mission { get; } = new();

    public IGameStateStorage Storage => Get<IGameStateStorage>();

    public GameState Saved => Storage.Get();

    public SignalBus Signals => Get<SignalBus>();

    public T Get<T>() where T : class => _container.Resolve<T>();

    /// <summary>Makes a new game and readies it as the start of the program does.</summary>
    public Game NewGame()
    {
        var game = Get<IGameService>().CreateGame(new CreateGameData { Nickname = "Player", ClientVersion = "3.28.0" });
        var districts = Get<IDistrictService>();
        districts.RefreshDistricts();
        districts.RefreshProgressions();
        districts.RefreshProgressionCounters();
        Get<ICharacterSkinService>().RefreshSkinUnlockers();
        return game;
    }

    /// <summary>Starts the services that wait for the saved game.</summary>
    public void Begin()
    {
        foreach (var service in _container.ResolveAll<INeedInitialize>())
        {
            service.Initialize();
        }
    }

    public void InstallBindings(Bindings bindings)
    {
        SignalsBindingUtility.DeclareSignals(bindings.Signals);
        bindings.Bind<GameSignalBus>().AsInterfaces();
        bindings.BindInstance(_configuration).As<IGameConfigProvider>();
        bindings.BindMetagame(_runtime);
        bindings.BindInstance(Mission).As<ICampaignMissionDataProvider>();
    }

    public void Dispose()
    {
        _container.Dispose();
        _runtime.Dispose();
    }

    internal sealed class PlayedMission : ICampaignMissionDataProvider
    {
        public bool IsBoss { get; set; }

        public CompleteScreenType CompleteScreenType { get; set; }

        public bool HasCompleteScreen { get; set; } = true;

        public IContent[] Reward { get; set; } = [];

        public IReadOnlyList<IContent> GetReward(bool isMissionSuccess) => isMissionSuccess ? Reward : [];
    }

    private sealed class ShippedConfiguration : IGameConfigProvider
    {
        private readonly GameConfig _config = GameConfigDocument.Read();

        public GameConfig Get() => _config;
    }
}
