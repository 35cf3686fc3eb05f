using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>Side missions that are played one after another, and how the selection presents them.</summary>
public sealed class SideMissionChainDatabaseEntry : IMissionChainDatabaseEntry
{
    /// <summary>Saved games remember it.</summary>
    public required string Name { get; init; }

    public LocalizationId? LocalizedName { get; init; }

    public LocalizationId? LocalizedDescription { get; init; }

    /// <summary>In play order.</summary>
    public required IReadOnlyList<SideMissionDatabaseEntry> SideMissions { get; init; }

    /// <summary>The picture on the chain's card.</summary>
    public SpriteAssetId SideMissionSpriteId { get; init; } = new("");

    /// <summary>The icon of its kind of mission.</summary>
    public SpriteAssetId SideMissionTypeSpriteId { get; init; } = new("");

    /// <summary>The frame around the picture.</summary>
    public SpriteAssetId SideMissionBorderSpriteId { get; init; } = new("");

    public SideMissionChainId Id => new(Name);

    public string ChainId => Name;

    public int MissionCount => SideMissions.Count;
}
