namespace Skyline.Units.Events;

/// <summary>Shows or hides the unit's props for one kind of cinematic.</summary>
public readonly record struct CinematicSetStateSignal(CinematicType Type, bool State);
