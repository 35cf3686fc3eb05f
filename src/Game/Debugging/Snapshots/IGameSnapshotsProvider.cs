namespace Skyline.Debugging.Snapshots;

/// <summary>Offers the configured snapshots, then those in files. A configured one hides a file of the same name.</summary>
public interface IGameSnapshotsProvider
{
    /// <summary>As of the last <see cref="Refresh"/>.</summary>
    IReadOnlyList<string> Keys { get; }

    /// <summary>Null when the key is not listed or its file can't be read.</summary>
    IGameSnapshot? Get(string key);

    void Refresh();
}
