using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Services.Scenes;

/// <inheritdoc cref="ISceneService"/>
public sealed class SceneService(
    SignalBus signalBus, ICampaignLevelProvider campaignLevelProvider, LevelsGeneratorConfig levelsGeneratorConfig,
    ICampaignLevelsDatabaseInfoProvider levelsDatabaseInfoProvider, ISideMissionDatabase sideMissionDatabase,
    IGameStateStorage gameStateStorage)
    : ISceneService, IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public SceneId CurrentSceneId { get; private set; } = new();

    /// <summary>All side missions are played in one scene.</summary>
    public SceneId CurrentMissionSceneId => gameStateStorage.Get().MissionChainState is { IsSideMissionChainActive: true }
        ? sideMissionDatabase.DefaultScene
        : GetCampaignMissionSceneId(campaignLevelProvider.CurrentLevel);

    public bool IsNeedReload(int nextCampaignLevel) => GetCampaignMissionSceneId(nextCampaignLevel) != CurrentSceneId;

    public SceneId GetCampaignMissionSceneId(int campaignLevel) =>
        levelsGeneratorConfig.GetLevels(levelsDatabaseInfoProvider.DatabaseId).GetSceneId(campaignLevel);

    public void Initialize() => signalBus.Subscribe<SceneLoadedSignal>(OnSceneLoaded).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    private void OnSceneLoaded(SceneLoadedSignal signal) => CurrentSceneId = new SceneId(signal.SceneName);
}
