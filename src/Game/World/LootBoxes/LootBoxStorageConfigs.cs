using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.LootBoxes;

/// <summary>One box's reward.</summary>
/// <param name="LootBoxId">The box's id in its scene.</param>
/// <param name="Cash">What it pays.</param>
/// <param name="HasAdvertise">Whether it asks for a bulletin once the free boxes are used up.</param>
public sealed record LootBoxObjectConfig(int LootBoxId, int Cash, bool HasAdvertise);

/// <summary>The boxes of one scene.</summary>
public sealed record LootBoxStorageConfig(
    SceneId SceneId, IReadOnlyList<LootBoxObjectConfig> Chests, IReadOnlyList<LootBoxObjectConfig> Graffities);

/// <summary>The boxes of all scenes.</summary>
public sealed record LootBoxStorageConfigs(params IReadOnlyList<LootBoxStorageConfig> StorageConfigs);
