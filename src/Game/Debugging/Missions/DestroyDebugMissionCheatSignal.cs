namespace Skyline.Debugging.Missions;

/// <summary>A developer ends the fight that they asked for.</summary>
public readonly record struct DestroyDebugMissionCheatSignal;
