/*
 * Reads the embedded library InterFonts as a PE file, without loading it as an assembly, and finds
 * the font files packed in one of its managed resources. Load has ReadArchive copy that resource
 * into a byte array, then walks the index at its front. The entries it returns share this array
 * and slice it only when their value is first asked for.
 */
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Skyline.Engine.Ui.Typography;

/// <summary>Loads the Inter fonts (Latin, Greek, Cyrillic) from the package assembly that ships them.</summary>
internal static class InterFonts
{
    private const string Resource = "!AvaloniaResources";

    /// <summary>All font files, by weight, such as "Regular" and "Bold"; each is read when it is first used.</summary>
    public static Dictionary<string, Lazy<FontFile>> Load()
    {
        var archive = ReadArchive();
        var fonts = new Dictionary<string, Lazy<FontFile>>();
        using var reader = new BinaryReader(new MemoryStream(archive));
        // The first number is the byte length of the index that follows it, and file offsets count
        // from the index's end: a length of 100 makes start 104.
        var start = reader.ReadInt32() + sizeof(int);
        reader.ReadInt32();
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var path = reader.ReadString();
            int offset = reader.ReadInt32(), size = reader.ReadInt32();
            if (Path.GetExtension(path) == ".ttf")
            {
                // "Inter-Bold.ttf" is stored under "Bold"; a second file with the same ending
                // would replace the first.
                var weight = Path.GetFileNameWithoutExtension(path).Split('-')[^1];
                fonts[weight] = new(() => new FontFile($"Inter {weight}", archive.AsMemory(start + offset, size)));
            }
        }

        return fonts;
    }

    private static byte[] ReadArchive()
    {
        using var library = typeof(InterFonts).Assembly.GetManifestResourceStream("InterFonts")!;
        using var file = new PEReader(library);
        var metadata = file.GetMetadataReader();
        var resource = metadata.ManifestResources.Select(metadata.GetManifestResource).First(r => metadata.GetString(r.Name) == Resource);
        var block = file.GetSectionData(file.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress);
        var reader = block.GetReader((int)resource.Offset, block.Length - (int)resource.Offset);
        // The resource begins with its own length. ReadBytes copies, so the result outlives the
        // disposed PE reader.
        return reader.ReadBytes(reader.ReadInt32());
    }
}
