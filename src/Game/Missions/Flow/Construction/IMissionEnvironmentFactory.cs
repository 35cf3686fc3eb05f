using System.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;

namespace Skyline.Missions.Flow.Construction;

/// <summary>Instantiates a random one of a mission's templates at a spawn point.</summary>
public interface IMissionEnvironmentFactory
{
    /// <summary>The rotation is in Euler degrees.</summary>
    MissionEnvironment Create(SpawnPointId spawnPointId, Vector3 prefabRotation, IReadOnlyList<GameObjectAssetId> missionAssetIdSet);
}
