namespace Skyline.Units.Events;

/// <summary>The player is about to be switched off at the end of a mission.</summary>
public readonly record struct PlayerDisableSignal;
