using System.Numerics;
using Skyline.Ui.Hud;

namespace Skyline.World.Interaction;

/// <summary>Spawns and destroys interactable objects, at most one for each config.</summary>
public interface IInteractableObjectsService
{
    /// <summary>The object is not interactable until it is told so.</summary>
    IInteractableObject Spawn(IInteractableObjectConfig config, IndicatorType indicatorType);

    void Destroy(IInteractableObjectConfig config);

    void DestroyAll();

    IInteractableObject? FindClosest(Vector3 position);
}
