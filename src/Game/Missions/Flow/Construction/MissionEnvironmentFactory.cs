using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Units.Creation;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Flow.Construction;

/// <inheritdoc cref="IMissionEnvironmentFactory"/>
public sealed class MissionEnvironmentFactory(
    IAssetDatabase assetDatabase, IGameObjectFactory gameObjectFactory, ISpawnPointsProvider spawnPointsProvider)
    : IMissionEnvironmentFactory
{
    public MissionEnvironment Create(SpawnPointId spawnPointId, Vector3 prefabRotation, IReadOnlyList<GameObjectAssetId> missionAssetIdSet)
    {
        var position = spawnPointsProvider.Get(spawnPointId).Position;
        var templateId = missionAssetIdSet.SelectRandom(RandomServiceProvider.GetDefault())
            ?? throw new InvalidOperationException($"The mission at '{spawnPointId}' has no template.");
        var rotation = Maths.Euler(prefabRotation.X, prefabRotation.Y, prefabRotation.Z);
        var instance = gameObjectFactory.Instantiate(assetDatabase.GetGameObject(templateId), rotation, injectDependencies: true);
        instance.Position = position;
        DevLogs.Log(
            $"{nameof(MissionEnvironmentFactory)}: Instantiated mission environment name = {instance.Name} at point = {spawnPointId}");
        return instance.Require<MissionEnvironment>();
    }
}
