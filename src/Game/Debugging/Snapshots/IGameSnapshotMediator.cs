namespace Skyline.Debugging.Snapshots;

/// <summary>What the debug panel does with snapshots.</summary>
public interface IGameSnapshotMediator : ISnapshotRecorder
{
    /// <summary>Loads the snapshot and replays its input. Refused while recording; a damaged one is logged and changes nothing.</summary>
    void SetState(IGameSnapshot snapshot);

    /// <summary>Saves a snapshot that also describes the hero and the enemies.</summary>
    void SaveCurrentGameState();
}
