namespace Skyline.Missions.Flow;

/// <summary>The player is in the game.</summary>
public readonly record struct LoginCompleteSignal;
