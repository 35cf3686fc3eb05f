namespace Skyline.Missions.Flow;

/// <summary>A mission's messages may be shown.</summary>
public readonly record struct ShowMissionMessageSignal;
