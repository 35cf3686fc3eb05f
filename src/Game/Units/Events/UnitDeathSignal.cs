namespace Skyline.Units.Events;

/// <summary>The unit died.</summary>
public readonly record struct UnitDeathSignal(IUnit Unit);
