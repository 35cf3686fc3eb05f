using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow.Encounters.Database;

/// <summary>One authored encounter.</summary>
public sealed class EncounterMissionDatabaseEntity
{
    public required string Name { get; init; }

    public IReadOnlyList<IContent> Reward { get; init; } = [];

    /// <summary>The template of its environment.</summary>
    public required GameObjectAssetId MissionPrefab { get; init; }

    /// <summary>Where it can appear.</summary>
    public required IReadOnlyList<EncounterPoint> MissionPointSet { get; init; }
}
