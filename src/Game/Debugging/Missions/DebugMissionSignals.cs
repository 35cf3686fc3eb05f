namespace Skyline.Debugging.Missions;

/// <summary>A developer wants to fight these enemies at once.</summary>
public readonly record struct CreateDebugMissionCheatSignal(IReadOnlyList<DebugMissionUnitGroup> UnitGroups);

/// <summary>A developer ends the fight that they asked for.</summary>
public readonly record struct DestroyDebugMissionCheatSignal;
