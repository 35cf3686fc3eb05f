using Skyline.Debugging.Snapshots;
using Skyline.Engine.Storage;

namespace Skyline.Debugging;

/// <summary>Exists when the game runs with the developer tools, and outlives a restart of its services.</summary>
/// <param name="snapshots">Where snapshots are kept as files; null keeps none.</param>
public sealed class DebugSession(DataFolder? snapshots)
{
    public DataFolder? SnapshotFolder { get; } = snapshots;

    /// <summary>The loaded snapshot that the restarted game is to replay.</summary>
    public IGameSnapshot? PendingReplay { get; set; }

    /// <summary>The snapshot whose input is being recorded.</summary>
    public IGameSnapshot? Recording { get; set; }
}
