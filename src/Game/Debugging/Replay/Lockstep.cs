using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Utilities.Randomness;
using Skyline.World.Streaming.Objects;

namespace Skyline.Debugging.Replay;

/// <summary>
/// Keeps a replay in step with its recording: the streets stay empty, because no two runs have the same traffic, and the random
/// generators are seeded anew in every frame, so that one extra draw for a sound doesn't change all of the hero's later jumps.
/// </summary>
public sealed class Lockstep(Runtime runtime, IDynamicObjectsCheatService streets) : ITick, ILateTick
{
    private Guid? _seed;
    private long? _firstFrame;
    private (bool IsOff, int Cars, int Pedestrians) _streetLife;

    /// <summary>Gives every frame the same seed, for loading, which takes any number of frames.</summary>
    public void Prepare(Guid seed)
    {
        (_seed, _firstFrame) = (seed, null);
        _streetLife = (streets.DisableGridService, streets.CarsMaxAmount, streets.NPCMaxAmount);
        (streets.DisableGridService, streets.CarsMaxAmount, streets.NPCMaxAmount) = (true, 0, 0);
        Reseed(0);
    }

    public void Start() => _firstFrame = runtime.Clock.Frame;

    public void Stop()
    {
        if (_seed is not null)
        {
            _seed = null;
            (streets.DisableGridService, streets.CarsMaxAmount, streets.NPCMaxAmount) = _streetLife;
        }
    }

    public void Tick() => Reseed(0);

    public void LateTick() => Reseed(1);

    /// <summary>Neighbouring seeds would give related numbers.</summary>
    private static int HashOf(long index) => (int)(unchecked((ulong)index * 0x9E3779B97F4A7C15) >> 32);

    private void Reseed(int half)
    {
        if (_seed is { } seed)
        {
            var bytes = seed.ToByteArray();
            BitConverter.TryWriteBytes(bytes, HashOf(2 * (runtime.Clock.Frame - _firstFrame ?? 0) + half));
            RandomSeedProvider.GuidSeed = new Guid(bytes);
        }
    }
}
