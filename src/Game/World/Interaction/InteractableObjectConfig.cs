using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.World.Interaction;

/// <summary>What to spawn and where. The service tells configs apart by identity, not by value.</summary>
public sealed class InteractableObjectConfig(string name, GameObjectAssetId assetId, SpawnPointId spawnPointId) : IInteractableObjectConfig
{
    public string Name { get; } = name;

    public GameObjectAssetId AssetId { get; } = assetId;

    public SpawnPointId SpawnPointId { get; } = spawnPointId;
}
