using System.Reflection;
using System.Security.Cryptography;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>Disk cache for generated assets, invalidated when the generating assemblies change. Safe to delete.</summary>
public sealed class AssetCache(DataFolder folder, params IEnumerable<Assembly> makers)
{
    private const string Extension = ".made";
    private const int HashSize = SHA256.HashSizeInBytes;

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

    /// <summary>Like <see cref="GetOrCreate"/>, but for what is long and read in pieces: it stays on the disk if possible.</summary>
    public AssetBytes OpenOrCreate(string name, Func<byte[]> make)
    {
        var file = name + Extension;
        if (TryOpen(file) is { } kept)
        {
            return kept;
        }

        var created = make();
        Store(file, created);
        return TryOpen(file) ?? new AssetBytes(created);
    }

    private AssetBytes? TryOpen(string file)
    {
        try
        {
            if (!folder.Exists(file))
            {
                return null;
            }

            var path = folder.PathOf(file);
            var start = new byte[_buildId.Length + HashSize];
            using (var content = File.OpenRead(path))
            {
                content.ReadExactly(start);
                if (!start.AsSpan().StartsWith(_buildId) || !start.AsSpan(_buildId.Length).SequenceEqual(SHA256.HashData(content)))
                {
                    return null;
                }
            }

            return new AssetBytes(File.OpenHandle(path), start.Length);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{file}' can't be read and is made anew: {error.Message}");
            return null;
        }
    }

    /// <summary>Native code reads these bytes without bounds checks, so a truncated or altered file must never get through.</summary>
    private static ReadOnlyMemory<byte> Verify(ReadOnlyMemory<byte> hashed) =>
        hashed.Length >= HashSize && hashed.Span.StartsWith(SHA256.HashData(hashed.Span[HashSize..]))
            ? hashed[HashSize..]
            : throw new InvalidDataException("Its checksum is wrong.");

    private void Store(string file, byte[] created)
    {
        try
        {
            // An earlier build's asset would take up room for nothing.
            folder.Delete(file);
            if (folder.HasRoomToSpare(created.Length))
            {
                folder.Write(file, [.. _buildId, .. SHA256.HashData(created), .. created]);
            }
            else
            {
                Log.Warning($"'{file}' isn't kept for the next start, as the disk is nearly full");
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{file}' can't be kept for the next start: {error.Message}");
        }
    }
}
