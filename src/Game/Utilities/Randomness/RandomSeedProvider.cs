using System.Buffers.Binary;
using Skyline.Engine.Core;

namespace Skyline.Utilities.Randomness;

/// <summary>The seed of all gameplay randomness; defaults to the running game's seed. Setting it restarts the sequence.</summary>
public static class RandomSeedProvider
{
    private static Guid _guid = Guid.NewGuid();
    private static Runtime? _game;

    public static Guid GuidSeed
    {
        get
        {
            FollowGame();
            return _guid;
        }

        set
        {
            _game = RunningGame;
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

    private static Runtime? RunningGame => Runtime.IsRunning ? Runtime.Current : null;

    /// <summary>Picks up the seed of a newly started game.</summary>
    internal static void FollowGame()
    {
        if (RunningGame is { } game && game != _game)
        {
            GuidSeed = game.Seed;
        }
    }
}
