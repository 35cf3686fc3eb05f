namespace Skyline.World.Interaction;

/// <summary>An object was told whether it can be interacted with.</summary>
public readonly record struct InteractableObjectStateChangedSignal(IInteractableObject InteractableObject, bool IsInteractable);
