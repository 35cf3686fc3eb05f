namespace Skyline.Missions.Flow;

/// <summary>A completed side mission is counted: the next one may begin.</summary>
public readonly record struct SideMissionSequenceFinishedSignal;
