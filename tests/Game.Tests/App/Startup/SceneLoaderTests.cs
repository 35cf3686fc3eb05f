using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Services.Device;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.Utilities.Collections;

namespace Skyline.Tests.App.Startup;

public sealed class SceneLoaderTests : GameTest
{
    private delegate bool FindFallback(SceneId main, out SceneId? fallback);

    private readonly SignalBus _signals = new();
    private readonly GameState _saved = new() { LevelsDatabaseId = "Second" };
    private readonly IQualitySettingsConfiguration _quality = Dummy.Of<IQualitySettingsConfiguration>();
    private readonly SceneLoader _loader;
    private readonly SceneService _service;

    public SceneLoaderTests()
    {
        _signals.Declare<SceneLoadedSignal>();
        _loader = new SceneLoader(Game.Scenes, _signals, _quality, Dummy.Of<IPerformanceService>());
        _service = new SceneService(
            _signals, Dummy.Of<ICampaignLevelProvider>((nameof(ICampaignLevelProvider.CurrentLevel), 4)),
            new LevelsGeneratorConfig
            {
                LevelsSet =
                [
                    CampaignIn("First", new SceneId("Old")), CampaignIn("Second", new SceneId("New")),
                ],
                SideMissions = new SideMissionDatabase { DefaultScene = new SceneId("Side") },
            },
            new CampaignLevelsDatabaseInfoProvider(Storage()), new SideMissionDatabase { DefaultScene = new SceneId("Side") }, Storage());
        _service.Initialize();
        Game.Scenes.Register("New", () => Built("New"));
        Game.Scenes.Register("Light", () => Built("Light"));
    }

    [Fact]
    public void A_scene_is_loaded_again_only_when_that_is_wanted_and_known_by_the_id_asked_for()
    {
        Load(reload: false);
        Load(reload: false);
        Assert.Equal(("New", "New"), (Told(), _service.CurrentSceneId.ToString()));
        Load(reload: true);
        Assert.Equal("New", Told());

        Dummy.Set(_quality, nameof(IQualitySettingsConfiguration.IsLowQualitySceneFallbackEnabled), true);
        Dummy.Set(_quality, nameof(IQualitySettingsConfiguration.TryGetLowQualitySceneFallback), (FindFallback)FindLight);
        Load(reload: true);
        Assert.Equal(("Light", "New"), (Told(), _service.CurrentSceneId.ToString()));
    }

    [Fact]
    public void The_saved_campaign_or_the_side_missions_say_where_to_play()
    {
        Assert.Equal("New", _service.CurrentMissionSceneId.ToString());
        Assert.True(_service.IsNeedReload(5));
        Load(reload: false);
        Assert.False(_service.IsNeedReload(5));
        _saved.LevelsDatabaseId = "Gone";
        Assert.Equal("Old", _service.CurrentMissionSceneId.ToString());
        _saved.MissionChainState.IsSideMissionChainActive = true;
        Assert.Equal("Side", _service.CurrentMissionSceneId.ToString());
    }

    private static bool FindLight(SceneId main, out SceneId? fallback)
    {
        fallback = new SceneId("Light");
        return true;
    }

    private IGameStateStorage Storage() => Dummy.Of<IGameStateStorage>((nameof(IGameStateStorage.Get), _saved));

    private Skyline.Engine.Scenes.SceneObject[] Built(string name)
    {
        Story.Add(name);
        return [];
    }

    private static CampaignMissionDatabase CampaignIn(string id, SceneId scene)
    {
        var mission = new MissionDatabaseEntry { Name = "Only", LoopType = LoopType.Any, MissionPrefabs = [], MissionPoints = [] };
        return new CampaignMissionDatabase(id, new([new("Only", LoopType.Any, [new(scene, [mission])])]));
    }

    private void Load(bool reload)
    {
        Game.Tasks.Run(_loader.Load(new SceneId("New"), reload), "load");
        Frames(2);
    }
}
