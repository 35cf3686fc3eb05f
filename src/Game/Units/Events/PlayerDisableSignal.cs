namespace Skyline.Units.Events;

/// <summary>The player is about to be disabled at the end of a mission.</summary>
public readonly record struct PlayerDisableSignal;
