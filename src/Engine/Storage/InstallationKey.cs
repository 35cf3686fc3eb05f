using System.Security.Cryptography;
using System.Text;

namespace Skyline.Engine.Storage;

/// <summary>Protects texts with a key that is made once for each installation and never leaves its data folder.</summary>
internal sealed class InstallationKey
{
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    // Kept twice: without it, neither the saved game nor its last good copy can be read.
    private static readonly string[] FileNames = ["installation.key", "installation.copy.key"];

    private readonly byte[] _key;

    private InstallationKey(byte[] key) => _key = key;

    /// <exception cref="IOException">Both files of the key are missing or damaged.</exception>
    public static InstallationKey Read(DataFolder folder) => new(Find(folder) ?? throw new IOException(
        $"'{folder.PathOf(FileNames[0])}' is missing or damaged, and nothing that was saved can be read without it."));

    /// <summary>Reads the folder's key and mends a file of it that is missing or damaged; makes a new one only where both are.</summary>
    public static InstallationKey ReadOrMake(DataFolder folder)
    {
        var key = Find(folder) ?? RandomNumberGenerator.GetBytes(KeySize);
        foreach (var name in FileNames.Where(name => ReadSound(folder, name) is null))
        {
            folder.SetAside(name);
            folder.Write(name, key);
        }

        return new InstallationKey(key);
    }

    /// <summary>The protected form of a value; it can only be read back under the same name.</summary>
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
    public byte[] Reveal(string name, ReadOnlySpan<byte> value)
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

    private static byte[]? Find(DataFolder folder) =>
        FileNames.Select(name => ReadSound(folder, name)).FirstOrDefault(static key => key is not null);

    private static byte[]? ReadSound(DataFolder folder, string name) =>
        folder.Has(name) && folder.ReadBytes(name) is { Length: KeySize } key && key.AsSpan().ContainsAnyExcept((byte)0) ? key : null;
}
