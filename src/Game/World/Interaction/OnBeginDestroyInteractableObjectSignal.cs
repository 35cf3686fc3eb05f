namespace Skyline.World.Interaction;

/// <summary>An interactable object is about to go.</summary>
public readonly record struct OnBeginDestroyInteractableObjectSignal(IInteractableObject InteractableObject);
