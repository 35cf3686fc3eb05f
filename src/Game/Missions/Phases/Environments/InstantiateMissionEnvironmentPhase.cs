using System.Collections;
using Skyline.Configuration.Assets;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases.Travel;
using Skyline.Units.Creation;
using Skyline.World.Registry;

namespace Skyline.Missions.Phases.Environments;

/// <summary>An extra environment and the spawn point it stands on.</summary>
public sealed record InstantiateMissionEnvironmentPhaseConfig(GameObjectTransformConfig MissionEnvironmentPrefab, SpawnPointId MissionPoint)
    : IPhaseConfig;

/// <summary>Keeps an extra environment in the city and in the registry, from the phase's construction until it is cleared.</summary>
public sealed class InstantiateMissionEnvironmentPhase : FunctionPhase<InstantiateMissionEnvironmentPhaseConfig>
{
    private readonly IGameObjectRegistry _registry;
    private readonly SceneObject _environment;

    public InstantiateMissionEnvironmentPhase(
        InstantiateMissionEnvironmentPhaseConfig config,
        IAssetDatabase assetDatabase,
        IGameObjectFactory gameObjectFactory,
        ISpawnPointsProvider spawnPoints,
        IGameObjectRegistry registry) : base(config)
    {
        var position = spawnPoints.Get(config.MissionPoint).Position;
        var template = assetDatabase.GetGameObject(config.MissionEnvironmentPrefab.GameObjectAssetId);
        _environment = gameObjectFactory.Instantiate(template, injectDependencies: true);
        _environment.Position = position;
        _registry = registry;
        _registry.RegisterGameObject(Tag, _environment);
    }

    private string Tag => $"{Config.MissionPoint}_MissionEnvironment";

    public override IEnumerator Clear()
    {
        yield return null;
        _registry.UnregisterGameObject(Tag, _environment);
        _environment.Destroy();
        yield return base.Clear();
    }

    protected override void OnEnter() => CompletePhase();
}
