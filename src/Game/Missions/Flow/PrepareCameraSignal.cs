namespace Skyline.Missions.Flow;

/// <summary>The camera is to look where the next mission begins.</summary>
public readonly record struct PrepareCameraSignal;
