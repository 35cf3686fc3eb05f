namespace Skyline.Debugging;

/// <summary>A developer completes the running side mission.</summary>
public readonly record struct SideMissionCompleteCheatSignal;
