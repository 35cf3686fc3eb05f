namespace Skyline.Units.Events;

/// <summary>The health that a hit removed from the unit.</summary>
public readonly record struct SubtractHealthSignal(int Health);
