namespace Skyline.Units.Events;

/// <summary>A hit took so much health from the unit.</summary>
public readonly record struct SubtractHealthSignal(int Health);
