/*
 * Compares a pooled Rocket with one that is instantiated and destroyed, and also times starting
 * one short coroutine. Each of these benchmarks ends with a frame, and EmptyFrame measures that
 * frame alone, so its time can be subtracted from the others. All share the runtime, container and
 * pool that Start creates.
 */
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Pools;

namespace Skyline.Benchmarks.Game;

/// <summary>Taking a thing from a pool and giving it back, beside making and destroying it; and one delayed call by a sequence.</summary>
[MemoryDiagnoser]
public class PoolBenchmarks
{
    private sealed class Rocket : PoolableElement;

    private readonly Template<Rocket> _template = new("Rocket", static () =>
    {
        var tree = new SceneObject("");
        tree.Add<Rocket>();
        return tree;
    });

    private Runtime _runtime = null!;
    private Container _container = null!;
    private PoolContainer _pool = null!;
    private CoroutineContainer _sequences = null!;

    [GlobalSetup]
    public void Start()
    {
        _runtime = new Runtime();
        _container = Container.Start(_runtime);
        _pool = new PoolContainer("Rockets", _container, keepsWorldPlace: false);
        _pool.AddElementPrefab(_template);
        _sequences = new CoroutineContainer();
    }

    [GlobalCleanup]
    public void Stop()
    {
        // The container was started on the runtime, so it goes first.
        _container.Dispose();
        _runtime.Dispose();
    }

    [Benchmark(Baseline = true)]
    public void MakeAndDestroy()
    {
        _container.InstantiateTemplate(_template).Object.Destroy();
        // The frame belongs to the measurement, so work that the destruction leaves for the frame
        // is counted too.
        _runtime.Frame(0f);
    }

    [Benchmark]
    public void RetrieveAndReturn()
    {
        _pool.RetrieveElement<Rocket>().ReturnElement();
        _runtime.Frame(0f);
    }

    [Benchmark]
    public void DelayOneCall()
    {
        _sequences.Start(CoroutineExtention.WaitAndStart(0f, null));
        // With a delay of 0 and no callback, what remains is the cost of the sequence itself.
        _runtime.Frame(0f);
    }

    [Benchmark]
    public void EmptyFrame() => _runtime.Frame(0f);
}
