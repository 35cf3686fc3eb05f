using System.Security.Cryptography;
using System.Text;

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

    /// <exception cref="IOException">Both files of the key are missing or damaged.</exception>
    public static InstallationKey Read(DataFolder folder) => new(Find(folder) ?? throw new IOException(
        $"'{folder.PathOf(FileNames[0])}' is missing or damaged, and nothing that was saved can be read without it."));

    /// <summary>Reads the key and repairs a missing or corrupt copy; generates a new key only if both copies are lost.</summary>
    public static InstallationKey ReadOrCreate(DataFolder folder)
    {
        var key = Find(folder) ?? RandomNumberGenerator.GetBytes(KeySize);
        foreach (var name in FileNames.Where(name => ReadIfValid(folder, name) is null))
        {
            folder.SetAside(name);
            folder.Write(name, key);
        }

        return new InstallationKey(key);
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

    private static byte[]? Find(DataFolder folder) =>
        FileNames.Select(name => ReadIfValid(folder, name)).FirstOrDefault(static key => key is not null);

    private static byte[]? ReadIfValid(DataFolder folder, string name) =>
        folder.Exists(name) && folder.ReadBytes(name) is { Length: KeySize } key && key.AsSpan().ContainsAnyExcept((byte)0) ? key : null;
}
