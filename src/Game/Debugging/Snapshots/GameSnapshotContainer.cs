namespace Skyline.Debugging.Snapshots;

/// <summary>The text of a snapshot that ships with the game.</summary>
public sealed record GameSnapshotContainer(string Key, string Text)
{
    /// <summary>Read anew each time, since a replay uses its snapshot up.</summary>
    public IGameSnapshot Snapshot => GameSnapshotConverter.Convert(Text, Key);
}
