using System.Security.Cryptography;
using System.Text;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>Encrypts values with a key that is generated once per installation and stays in its data folder.</summary>
internal sealed class InstallationKey
{
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    // Stored twice: without the key neither the saved game nor its backup can be read.
    private static readonly string[] FileNames = ["installation.key", "installation.copy.key"];

    private readonly byte[] _key;

    private InstallationKey(byte[] key) => _key = key;

    /// <summary>The stored key that decrypts a value. The two files can differ, when a bit of one has flipped.</summary>
    /// <exception cref="IOException">Both files of the key are missing or damaged.</exception>
    public static InstallationKey FindFor(DataFolder folder, string name, byte[] value)
    {
        var keys = ReadAll(folder);
        if (keys.Count == 0)
        {
            // If the system refuses the files, its own reason is the one to tell.
            _ = FileNames.Where(folder.Exists).Select(folder.ReadBytes).ToArray();
            throw new IOException(
                $"'{folder.PathOf(FileNames[0])}' is missing or damaged, and nothing that was saved can be read without it.");
        }

        return keys.Find(key => key.Decrypts(name, value)) ?? keys[0];
    }

    /// <summary>Generates a new key only if both files are lost.</summary>
    public static InstallationKey ReadOrCreate(DataFolder folder) =>
        ReadAll(folder).FirstOrDefault() ?? new InstallationKey(RandomNumberGenerator.GetBytes(KeySize));

    /// <summary>Whether the folder has a key, but not this one: its files were written by another installation.</summary>
    public bool IsReplacedIn(DataFolder folder) =>
        ReadAll(folder) is [_, ..] keys && !keys.Exists(key => key._key.AsSpan().SequenceEqual(_key));

    /// <summary>Makes both files hold this key; one that holds anything else is set aside.</summary>
    public void Store(DataFolder folder)
    {
        foreach (var name in FileNames.Where(name => !ReadIfValid(folder, name).AsSpan().SequenceEqual(_key)))
        {
            folder.SetAside(name);
            folder.Write(name, _key);
        }
    }

    /// <summary>Encrypts a value; it can only be decrypted under the same name.</summary>
    public byte[] Protect(string name, ReadOnlySpan<byte> value)
    {
        var result = new byte[NonceSize + TagSize + value.Length];
        var nonce = result.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(_key, TagSize);
        cipher.Encrypt(
            nonce, value, result.AsSpan(NonceSize + TagSize), result.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(name));
        return result;
    }

    /// <exception cref="CryptographicException">The value is damaged, or was protected elsewhere.</exception>
    public byte[] Unprotect(string name, ReadOnlySpan<byte> value)
    {
        if (value.Length < NonceSize + TagSize)
        {
            throw new CryptographicException($"The protected value '{name}' is cut off.");
        }

        var revealed = new byte[value.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(_key, TagSize);
        cipher.Decrypt(
            value[..NonceSize], value[(NonceSize + TagSize)..], value.Slice(NonceSize, TagSize), revealed, Encoding.UTF8.GetBytes(name));
        return revealed;
    }

    private bool Decrypts(string name, byte[] value)
    {
        try
        {
            Unprotect(name, value);
            return true;
        }
        catch (CryptographicException)
        {
            return false;
        }
    }

    private static List<InstallationKey> ReadAll(DataFolder folder) =>
        [.. FileNames.Select(name => ReadIfValid(folder, name)).OfType<byte[]>().Select(static key => new InstallationKey(key))];

    private static byte[]? ReadIfValid(DataFolder folder, string name)
    {
        try
        {
            return folder.Exists(name) && folder.ReadBytes(name) is { Length: KeySize } key && key.AsSpan().ContainsAnyExcept((byte)0)
                ? key
                : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("A copy of the key can't be read", error);
            return null;
        }
    }
}
