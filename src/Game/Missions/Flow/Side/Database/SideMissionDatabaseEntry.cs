using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Hud;
using Skyline.World.Interaction;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>One authored mission of a chain of side missions.</summary>
public sealed class SideMissionDatabaseEntry
{
    public required SceneId Scene { get; init; }

    public required string Name { get; init; }

    public List<IContent> Reward { get; init; } = [];

    /// <summary>The quest giver; without one the mission starts at once.</summary>
    public IInteractableObjectConfig? InteractableObjectConfig { get; init; }

    /// <summary>What is shown once it is completed.</summary>
    public CompleteScreenType MetaGameType { get; init; }

    /// <summary>The templates of its environment.</summary>
    public List<GameObjectAssetId> MissionPrefabs { get; init; } = [];

    /// <summary>At least one.</summary>
    public required List<SideMissionPoint> MissionPoints { get; init; }

    public IndicatorType IndicatorType { get; init; }
}
