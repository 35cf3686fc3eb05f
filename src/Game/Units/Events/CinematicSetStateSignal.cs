namespace Skyline.Units.Events;

/// <summary>Switches the unit's things for one kind of cinematic.</summary>
public readonly record struct CinematicSetStateSignal(CinematicType Type, bool State);
