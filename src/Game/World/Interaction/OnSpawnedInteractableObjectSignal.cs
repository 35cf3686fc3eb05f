using Skyline.Ui.Hud;

namespace Skyline.World.Interaction;

/// <summary>An interactable object has come into the city.</summary>
public readonly record struct OnSpawnedInteractableObjectSignal(IInteractableObject InteractableObject, IndicatorType IndicatorType);
