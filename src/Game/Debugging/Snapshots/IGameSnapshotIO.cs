namespace Skyline.Debugging.Snapshots;

/// <summary>Keeps snapshots as text files. Failures are logged.</summary>
public interface IGameSnapshotIO
{
    /// <summary>The files' names without their extension, as of the last <see cref="CacheKeys"/>.</summary>
    IReadOnlyList<string> Keys { get; }

    /// <summary>Never replaces a file.</summary>
    void Save(IGameSnapshot snapshot);

    /// <summary>Null when the key is not listed or its file can't be read.</summary>
    IGameSnapshot? Get(string key);

    void CacheKeys();
}
