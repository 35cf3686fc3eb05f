/*
 * Merges two sources under one set of keys: Union yields each name once, and Get asks the files
 * only if no configured entry supplies a snapshot for the key.
 */
namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="IGameSnapshotsProvider"/>
public sealed class GameSnapshotsProvider(GameSnapshotConfiguration configuration, IGameSnapshotIO files) : IGameSnapshotsProvider
{
    public IReadOnlyList<string> Keys => [.. configuration.Snapshots.Select(static snapshot => snapshot.Key).Union(files.Keys)];

    public IGameSnapshot? Get(string key) =>
        configuration.Snapshots.FirstOrDefault(snapshot => snapshot.Key == key)?.Snapshot ?? files.Get(key);

    public void Refresh() => files.CacheKeys();
}
