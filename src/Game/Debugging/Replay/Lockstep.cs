using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Utilities.Randomness;
using Skyline.World.Streaming.Objects;

namespace Skyline.Debugging.Replay;

/// <summary>
/// Keeps a replay in step with its recording: time goes by frames alone, the streets stay empty, because no two runs have the same
/// traffic, and the random generators are seeded anew in every frame, so that one extra draw doesn't change all later ones.
/// </summary>
public sealed class Lockstep(Runtime runtime, IDynamicObjectsCheatService streets) : ITick, ILateTick, IDisposable
{
    /// <summary>No round duration is a whole number of these, which rounding would end a frame sooner in one run than in another.</summary>
    private const float RestartFrameTime = 0.01709f;

    private Guid? _seed;
    private long? _firstFrame;
    private bool _isFrameTimeFixed;
    private (bool IsOff, int Cars, int Pedestrians) _streetLife;

    /// <summary>Gives every frame the same seed, for loading, which takes any number of frames.</summary>
    public void Prepare(Guid seed)
    {
        _seed = seed;
        _firstFrame = null;
        _streetLife = (streets.DisableGridService, streets.CarsMaxAmount, streets.NPCMaxAmount);
        streets.DisableGridService = true;
        streets.CarsMaxAmount = 0;
        streets.NPCMaxAmount = 0;
        Reseed(0);
    }

    /// <summary>Gives every frame the same duration until <see cref="Start"/>.</summary>
    public void FixFrameTime()
    {
        _isFrameTimeFixed = true;
        runtime.Clock.BeginLockstep();
    }

    public void Start()
    {
        _firstFrame = runtime.Clock.Frame;
        _isFrameTimeFixed = false;

        // The hero steers by the camera, shake included.
        runtime.Scenes.FindAll<VirtualCamera>(includeInactive: true).ForEach(static camera => camera.Noise.Rewind());
    }

    public void Stop()
    {
        if (_seed is not null)
        {
            _seed = null;
            _isFrameTimeFixed = false;
            runtime.Clock.EndLockstep();
            (streets.DisableGridService, streets.CarsMaxAmount, streets.NPCMaxAmount) = _streetLife;
        }
    }

    public void Tick() => Reseed(0);

    public void LateTick()
    {
        Reseed(1);
        if (_isFrameTimeFixed)
        {
            runtime.Clock.NextFrameTime = RestartFrameTime;
        }
    }

    public void Dispose() => Stop();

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
