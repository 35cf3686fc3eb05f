namespace Skyline.Missions.Flow;

/// <summary>The player gave up after a death: the mission starts anew.</summary>
public readonly record struct RevivePlayerFailSignal;
