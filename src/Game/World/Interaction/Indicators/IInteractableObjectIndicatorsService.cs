using Skyline.Ui.Hud;

namespace Skyline.World.Interaction.Indicators;

/// <summary>Marks interactable objects in the world, and one of them at a time on the HUD.</summary>
public interface IInteractableObjectIndicatorsService
{
    void SpawnWorldSpaceIndicator(IInteractableObject interactableObject, IndicatorType indicatorType);

    void DestroyWorldSpaceIndicator(IInteractableObject interactableObject);

    void ShowViewportIndicator(IInteractableObject interactableObject, IndicatorType indicatorType);

    void HideViewportIndicator();

    void SetActiveWorldSpaceIndicator(IInteractableObject interactableObject, bool isInteractable);

    /// <summary>Hides every world marker until its object's state changes again.</summary>
    void HideAll();

    void DestroyAll();
}
