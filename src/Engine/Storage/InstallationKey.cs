using System.Security.Cryptography;
using System.Text;

namespace Skyline.Engine.Storage;

/// <summary>Protects texts with a key that is made once for each installation and never leaves its data folder.</summary>
internal sealed class InstallationKey
{
    private const string FileName = "installation.key";
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    private readonly byte[] _key;

    private InstallationKey(byte[] key) => _key = key;

    /// <exception cref="IOException">The folder has no key, or a damaged one.</exception>
    public static InstallationKey Read(DataFolder folder) => Find(folder)
        ?? throw new IOException($"'{folder.PathOf(FileName)}' is missing or damaged, and nothing that was saved can be read without it.");

    /// <summary>Reads the folder's key, or makes it where there is none or only a damaged one.</summary>
    public static InstallationKey ReadOrMake(DataFolder folder)
    {
        if (Find(folder) is { } stored)
        {
            return stored;
        }

        var made = RandomNumberGenerator.GetBytes(KeySize);
        folder.Write(FileName, made);
        return new InstallationKey(made);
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

    private static InstallationKey? Find(DataFolder folder) =>
        folder.Has(FileName) && folder.ReadBytes(FileName) is { Length: KeySize } stored ? new InstallationKey(stored) : null;
}
