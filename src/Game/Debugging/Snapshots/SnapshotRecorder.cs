/*
 * Records input from the start of a fresh game, in two halves joined by session.Recording.
 * StartRecording puts a snapshot with a new seed there and restarts the host; Initialize finds it,
 * restarts the mission and then starts the input recorder. StopRecording clears the field, adds
 * the recorded input to that snapshot and saves it.
 */
using Skyline.App.Startup;
using Skyline.Debugging.Replay;
using Skyline.Engine.Core.Tasks;
using Skyline.Utilities;

namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="ISnapshotRecorder"/>
public sealed class SnapshotRecorder(
    DebugSession session,
    IGameHost host,
    TaskPump tasks,
    IGameSnapshotLoader loader,
    IGameSnapshotIO files,
    MissionRestarter restarter,
    Lockstep lockstep,
    IInputRecorder inputRecorder) : ISnapshotRecorder, INeedInitialize
{
    public bool IsRecording => session.Recording is not null;

    public void Initialize()
    {
        if (session.Recording is { } snapshot)
        {
            tasks.Run(Record(snapshot), "Recording a snapshot");
        }
    }

    public void StartRecording()
    {
        if (!IsRecording)
        {
            session.Recording = loader.Download(regenerateSeed: true);
            // The replay will begin in a game that was started anew, so the recording must too.
            host.Restart();
        }
    }

    public void StopRecording()
    {
        if (session.Recording is { } snapshot)
        {
            session.Recording = null;
            inputRecorder.Stop();
            lockstep.Stop();
            snapshot.InputActions = new Queue<RawInputAction>(inputRecorder.RecordedActions);
            files.Save(snapshot);
        }
    }

    private async Task Record(IGameSnapshot snapshot)
    {
        await restarter.Restart(snapshot);
        // The recording may have been stopped, or another begun, during the wait. Comparing
        // references lets only the current snapshot start the input recorder.
        if (ReferenceEquals(snapshot, session.Recording))
        {
            inputRecorder.Start();
        }
    }
}
