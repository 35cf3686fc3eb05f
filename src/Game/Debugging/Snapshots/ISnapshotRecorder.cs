namespace Skyline.Debugging.Snapshots;

/// <summary>Restarts the mission and records the input until stopped, then saves it with the game as it was at the start.</summary>
public interface ISnapshotRecorder
{
    bool IsRecording { get; }

    void StartRecording();

    void StopRecording();
}
