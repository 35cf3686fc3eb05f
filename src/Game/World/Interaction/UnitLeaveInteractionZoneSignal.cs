using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>A unit is no longer near enough to an object to interact with it.</summary>
public readonly record struct UnitLeaveInteractionZoneSignal(IUnit Unit, IInteractableObject InteractableObject);
