using Skyline.Ui.Hud;

namespace Skyline.World.Interaction;

/// <summary>An interactable object was spawned.</summary>
public readonly record struct OnSpawnedInteractableObjectSignal(IInteractableObject InteractableObject, IndicatorType IndicatorType);
