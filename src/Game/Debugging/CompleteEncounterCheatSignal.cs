namespace Skyline.Debugging;

/// <summary>A developer completes the running encounter.</summary>
public readonly record struct CompleteEncounterCheatSignal;
