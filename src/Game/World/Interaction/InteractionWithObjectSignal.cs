namespace Skyline.World.Interaction;

/// <summary>The player begins or completes an interaction.</summary>
public readonly record struct InteractionWithObjectSignal(IInteractableObject InteractableObject, InteractionState State);
