namespace Skyline.Missions.Flow;

/// <summary>The mission starts anew.</summary>
public readonly record struct MissionRestartSignal;
