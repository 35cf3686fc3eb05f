using Skyline.Content.Configuration;
using Skyline.Debugging.Snapshots;

namespace Skyline.Content.Snapshots;

/// <summary>Offers every snapshot file of this folder on the debug panel.</summary>
internal static class ConfiguredSnapshots
{
    public static GameSnapshotConfiguration Create()
    {
        var documents = new EmbeddedDocuments(typeof(ConfiguredSnapshots).Assembly);
        return new GameSnapshotConfiguration(
        [
            .. documents.EndingWith(".txt")
                .Select(path => new GameSnapshotContainer(Path.GetFileNameWithoutExtension(path), documents.Read(path))),
        ]);
    }
}
