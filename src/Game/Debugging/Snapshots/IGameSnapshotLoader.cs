namespace Skyline.Debugging.Snapshots;

/// <summary>Moves the saved game into a snapshot and back.</summary>
public interface IGameSnapshotLoader
{
    IGameSnapshot Download(bool regenerateSeed);

    /// <summary>Replaces the saved game; throws and changes nothing when the snapshot's is damaged.</summary>
    void Upload(IGameSnapshot snapshot);
}
