using System.Reflection;
using System.Security.Cryptography;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>Disk cache for generated assets, invalidated when the generating assemblies change. Safe to delete.</summary>
public sealed class AssetCache(DataFolder folder, params IEnumerable<Assembly> makers)
{
    private const string Extension = ".made";

    private readonly byte[] _buildId = [.. makers.SelectMany(static maker => maker.ManifestModule.ModuleVersionId.ToByteArray())];

    /// <summary>Returns the cached asset, or generates and caches it.</summary>
    public T GetOrCreate<T>(string name, Func<T> make, Func<T, byte[]> write, Func<ReadOnlyMemory<byte>, T> read)
    {
        var file = name + Extension;
        try
        {
            if (folder.Exists(file) && folder.ReadBytes(file) is var kept && kept.AsSpan().StartsWith(_buildId))
            {
                return read(Verify(kept.AsMemory(_buildId.Length)));
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or InvalidDataException)
        {
            Log.Warning($"'{file}' can't be read and is made anew: {error.Message}");
        }

        var created = make();
        Store(file, write(created));
        return created;
    }

    /// <summary>Native code reads these bytes without bounds checks, so a truncated or altered file must never get through.</summary>
    private static ReadOnlyMemory<byte> Verify(ReadOnlyMemory<byte> hashed)
    {
        const int HashSize = SHA256.HashSizeInBytes;
        return hashed.Length >= HashSize && hashed.Span.StartsWith(SHA256.HashData(hashed.Span[HashSize..]))
            ? hashed[HashSize..]
            : throw new InvalidDataException("Its checksum is wrong.");
    }

    private void Store(string file, byte[] created)
    {
        try
        {
            folder.Write(file, [.. _buildId, .. SHA256.HashData(created), .. created]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{file}' can't be kept for the next start: {error.Message}");
        }
    }
}
