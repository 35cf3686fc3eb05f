using System.Buffers.Binary;

namespace Skyline.Utilities.Randomness;

/// <summary>The seed of all chance in the game's rules. Whoever sets it anew starts the same sequence again.</summary>
public static class RandomSeedProvider
{
    private static Guid? _guid;

    /// <summary>Made at random on first use.</summary>
    public static Guid GuidSeed
    {
        get
        {
            if (_guid is null)
            {
                GuidSeed = Guid.NewGuid();
            }

            return _guid.GetValueOrDefault();
        }

        set
        {
            _guid = value;
            RandomServiceProvider.RegenerateDefault();
        }
    }

    public static int Seed
    {
        get
        {
            Span<byte> bytes = stackalloc byte[16];
            GuidSeed.TryWriteBytes(bytes);
            var seed = 0;
            for (var i = 0; i < bytes.Length; i += sizeof(int))
            {
                seed ^= BinaryPrimitives.ReadInt32LittleEndian(bytes[i..]);
            }

            return seed;
        }
    }
}
