namespace Skyline.World.Interaction;

/// <summary>An interactable object is about to be destroyed.</summary>
public readonly record struct OnBeginDestroyInteractableObjectSignal(IInteractableObject InteractableObject);
