using System.Reflection;
using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>Disk cache for generated assets, invalidated when the generating assemblies change. Safe to delete.</summary>
public sealed class MadeFiles(DataFolder folder, params IEnumerable<Assembly> makers)
{
    private const string Extension = ".made";

    private readonly byte[] _build = [.. makers.SelectMany(static maker => maker.ManifestModule.ModuleVersionId.ToByteArray())];

    /// <summary>Returns the cached asset, or generates and caches it.</summary>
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
