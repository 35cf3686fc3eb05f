namespace Skyline.Debugging.Missions;

/// <summary>An enemy type and count for a debug fight.</summary>
public sealed record DebugMissionUnitGroup(string UnitId, int Count);
