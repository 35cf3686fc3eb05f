namespace Skyline.World.Interaction;

/// <summary>The player has accepted the side mission that a quest giver offers.</summary>
public readonly record struct AcceptSideMissionSignal;
