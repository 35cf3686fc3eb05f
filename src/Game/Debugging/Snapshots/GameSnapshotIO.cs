/*
 * Stores each snapshot as one text file in the session's snapshot folder, with
 * GameSnapshotConverter turning it to text and back. CacheKeys lists the folder and Get answers
 * only for names in that list, so a file saved since then can't be loaded until CacheKeys runs
 * again. Save and Get turn the file errors they expect into log entries.
 */
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Storage;

namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="IGameSnapshotIO"/>
public sealed class GameSnapshotIO(DebugSession session) : IGameSnapshotIO
{
    private const string SnapshotType = ".txt";

    public IReadOnlyList<string> Keys { get; private set; } = [];

    /// <summary>
    /// An IOException, so that Save and Get log a missing folder like any other file error.
    /// CacheKeys asks the session directly and gets an empty list instead.
    /// </summary>
    private DataFolder Folder => session.SnapshotFolder ?? throw new IOException("The game runs without a data folder.");

    public void Save(IGameSnapshot snapshot)
    {
        try
        {
            if (!Folder.Exists(snapshot.Name + SnapshotType))
            {
                Folder.Write(snapshot.Name + SnapshotType, GameSnapshotConverter.Convert(snapshot));
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"The snapshot '{snapshot.Name}' was not saved: {error.Message}");
        }
    }

    public IGameSnapshot? Get(string key)
    {
        try
        {
            return Keys.Contains(key) ? GameSnapshotConverter.Convert(Folder.ReadText(key + SnapshotType), key) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            Log.Error($"The snapshot '{key}' was not loaded: {error.Message}");
            return null;
        }
    }

    public void CacheKeys() =>
        Keys = [.. (session.SnapshotFolder?.List(SnapshotType) ?? []).Select(static file => file[..^SnapshotType.Length])];
}
