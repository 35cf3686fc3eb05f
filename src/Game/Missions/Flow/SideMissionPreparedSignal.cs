namespace Skyline.Missions.Flow;

/// <summary>A side mission stands in the city.</summary>
public readonly record struct SideMissionPreparedSignal;
