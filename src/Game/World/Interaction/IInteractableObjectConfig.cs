/*
 * Ties a name to the asset and the spawn point of one interactable object, read-only through this
 * interface.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.World.Interaction;

/// <summary>An interactable object's template and position.</summary>
public interface IInteractableObjectConfig
{
    string Name { get; }

    GameObjectAssetId AssetId { get; }

    SpawnPointId SpawnPointId { get; }
}
