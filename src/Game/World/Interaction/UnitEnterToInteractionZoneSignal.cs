using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>A unit has come near enough to an object to interact with it.</summary>
public readonly record struct UnitEnterToInteractionZoneSignal(IUnit Unit, IInteractableObject InteractableObject);
