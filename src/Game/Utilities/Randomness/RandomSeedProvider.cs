using System.Runtime.InteropServices;

namespace Skyline.Utilities.Randomness;

/// <summary>Holds the seed of this run: drawn at its first use, or set to that of an earlier run.</summary>
public static class RandomSeedProvider
{
    private static Guid? _guidForSession;

    public static Guid GuidSeed
    {
        get => _guidForSession ??= Guid.NewGuid();

        set
        {
            _guidForSession = value;
            RandomServiceProvider.RegenerateDefault();
        }
    }

    public static int Seed
    {
        get
        {
            var words = MemoryMarshal.Cast<byte, int>(GuidSeed.ToByteArray());
            return words[0] ^ words[1] ^ words[2] ^ words[3];
        }
    }
}
