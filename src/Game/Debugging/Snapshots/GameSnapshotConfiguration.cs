namespace Skyline.Debugging.Snapshots;

/// <summary>The snapshots that ship with the game.</summary>
public sealed record GameSnapshotConfiguration(IReadOnlyList<GameSnapshotContainer> Snapshots);
