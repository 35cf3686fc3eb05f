namespace Skyline.Missions.Flow;

/// <summary>A mission's story goes on.</summary>
public readonly record struct ShowMissionNarrativeSignal;
