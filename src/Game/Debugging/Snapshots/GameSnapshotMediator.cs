/*
 * Carries out the debug panel's snapshot commands through the loader, the file store, the recorder
 * and the replay service. Loading spans a restart: SetState uploads the snapshot, leaves it in
 * session.PendingReplay if it has input, and restarts the host; Initialize then picks it up and
 * plays it. This rests on the session keeping its value across the restart.
 */
using Newtonsoft.Json;
using Skyline.Ai;
using Skyline.App.Startup;
using Skyline.Debugging.Replay;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="IGameSnapshotMediator"/>
public sealed class GameSnapshotMediator(
    DebugSession session,
    DebugPanel panel,
    IGameHost host,
    IGameSnapshotLoader loader,
    IGameSnapshotIO files,
    ISnapshotRecorder recorder,
    IReplayService replay,
    IPlayerProvider players,
    IActiveEnemyProvider enemies) : IGameSnapshotMediator, INeedInitialize
{
    public bool IsRecording => recorder.IsRecording;

    public void Initialize()
    {
        if (session.PendingReplay is { } snapshot)
        {
            // Cleared before playing, so that the next start doesn't replay the same snapshot
            // again.
            session.PendingReplay = null;
            replay.Play(snapshot);
        }
    }

    public void SetState(IGameSnapshot snapshot)
    {
        // Loading would replace the saved game and restart the host in the middle of the
        // recording.
        if (IsRecording)
        {
            return;
        }

        try
        {
            loader.Upload(snapshot);
        }
        catch (Exception error)
        {
            Log.Error($"The snapshot '{snapshot.Name}' was not loaded: {error.Message}");
            return;
        }

        panel.IsVisible = false;
        // Must be set before the restart, since Initialize reads it. Null for a snapshot without
        // input also drops an earlier replay that is still pending.
        session.PendingReplay = snapshot.InputActions.Count > 0 ? snapshot : null;
        // The squad, the skills and the mission were all made from the old saved game.
        host.Restart();
    }

    public void SaveCurrentGameState()
    {
        // The seed stays, because a new one would change the game that is running.
        var snapshot = loader.Download(regenerateSeed: false);
        snapshot.PlayerState = players.Player is { IsExist: true } player ? Describe(player) : null;
        snapshot.EnemyState.AddRange(enemies.ActiveEnemy.Select(static enemy => Describe(enemy.Unit)));
        files.Save(snapshot);
    }

    public void StartRecording()
    {
        recorder.StartRecording();
        panel.IsVisible = false;
    }

    public void StopRecording() => recorder.StopRecording();

    private static string Describe(IUnit unit) => JsonConvert.SerializeObject(unit.GetInfo());
}
