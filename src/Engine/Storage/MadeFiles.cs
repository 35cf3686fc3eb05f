using System.Reflection;
using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>
/// Keeps what took long to make, so that later starts only read it, as long as the code that makes it is the same.
/// Losing it costs time, nothing else.
/// </summary>
public sealed class MadeFiles(DataFolder folder, params IEnumerable<Assembly> makers)
{
    private const string Extension = ".made";

    private readonly byte[] _build = [.. makers.SelectMany(static maker => maker.ManifestModule.ModuleVersionId.ToByteArray())];

    /// <summary>What was kept under a name, else what is made now.</summary>
    public T Get<T>(string name, Func<T> make, Func<T, byte[]> write, Func<ReadOnlyMemory<byte>, T> read)
    {
        var file = name + Extension;
        try
        {
            if (folder.Has(file) && folder.ReadBytes(file) is var kept && kept.AsSpan().StartsWith(_build))
            {
                return read(kept.AsMemory(_build.Length));
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Warning($"'{file}' can't be read and is made anew: {error.Message}");
        }

        var made = make();
        Keep(file, write(made));
        return made;
    }

    private void Keep(string file, byte[] made)
    {
        try
        {
            folder.Write(file, [.. _build, .. made]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{file}' can't be kept for the next start: {error.Message}");
        }
    }
}
