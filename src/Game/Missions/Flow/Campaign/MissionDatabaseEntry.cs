using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Collections;

namespace Skyline.Missions.Flow.Campaign;

/// <summary>One mission of the campaign.</summary>
public sealed class MissionDatabaseEntry
{
    public required string Name { get; init; }

    /// <summary>Whether it is played on the first pass, when the campaign loops, or both.</summary>
    public LoopType LoopType { get; init; }

    /// <summary>Paid while dynamic rewards are off.</summary>
    public IReadOnlyList<IContent> RegularReward { get; init; } = [];

    /// <summary>The screen that follows the mission.</summary>
    public CompleteScreenType MetaGameType { get; init; }

    /// <summary>Templates, of which a random one is placed.</summary>
    public required IReadOnlyList<GameObjectAssetId> MissionPrefabs { get; init; }

    /// <summary>Start points, of which a random one is used.</summary>
    public required IReadOnlyList<SpawnPointId> MissionPoints { get; init; }

    /// <summary>The appearance of the mission's indicator.</summary>
    public IndicatorType IndicatorType { get; init; }
}
