namespace Skyline.Debugging;

/// <summary>So many enemies of one kind, as a developer asks for them.</summary>
public sealed record DebugMissionUnitGroup(string UnitId, int Count);
