using Skyline.Ui.Hud;
using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>The player has accepted a task that is offered in a dialogue within a mission.</summary>
public readonly record struct AcceptMissionInDialogueSignal;

/// <summary>The player has accepted the side mission that a quest giver offers.</summary>
public readonly record struct AcceptSideMissionSignal;

/// <summary>An object was told whether it can be interacted with.</summary>
public readonly record struct InteractableObjectStateChangedSignal(IInteractableObject InteractableObject, bool IsInteractable);

/// <summary>The player begins or completes an interaction.</summary>
public readonly record struct InteractionWithObjectSignal(IInteractableObject InteractableObject, InteractionState State);

/// <summary>An interactable object is about to be destroyed.</summary>
public readonly record struct OnBeginDestroyInteractableObjectSignal(IInteractableObject InteractableObject);

/// <summary>An interactable object was spawned.</summary>
public readonly record struct OnSpawnedInteractableObjectSignal(IInteractableObject InteractableObject, IndicatorType IndicatorType);

/// <summary>A unit has come near enough to an object to interact with it.</summary>
public readonly record struct UnitEnterToInteractionZoneSignal(IUnit Unit, IInteractableObject InteractableObject);

/// <summary>A unit is no longer near enough to an object to interact with it.</summary>
public readonly record struct UnitLeaveInteractionZoneSignal(IUnit Unit, IInteractableObject InteractableObject);
