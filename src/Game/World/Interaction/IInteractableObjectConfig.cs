using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.World.Interaction;

/// <summary>Which interactable object is to stand where.</summary>
public interface IInteractableObjectConfig
{
    string Name { get; }

    GameObjectAssetId AssetId { get; }

    SpawnPointId SpawnPointId { get; }
}
