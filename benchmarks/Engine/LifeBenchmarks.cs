/*
 * Measures making, switching and destroying Count children of one parent in a running game. The
 * runtime and the parent are made once; around the iterations, Fill gives Switch and Destroy a
 * fresh set of objects, and Empty clears away what is left. Make gets no filling, since that is
 * what it measures.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.Benchmarks.Engine;

/// <summary>Many siblings made, switched and destroyed one by one: each must cost the same however many there are.</summary>
[SimpleJob(RunStrategy.Monitoring, launchCount: 1, warmupCount: 5, iterationCount: 20)]
public class LifeBenchmarks
{
    private readonly List<SceneObject> _objects = [];
    private Runtime _game = null!;
    private SceneObject _parent = null!;

    [Params(1_000, 10_000)]
    public int Count { get; set; }

    [GlobalSetup]
    public void Start()
    {
        _game = new Runtime(new ManualTimeSource());
        _parent = _game.Scenes.Add(new SceneObject("parent"));
    }

    [GlobalCleanup]
    public void End() => _game.Dispose();

    [IterationSetup(Targets = [nameof(Switch), nameof(Destroy)])]
    public void Fill() => Make();

    [IterationCleanup]
    public void Empty()
    {
        // Has to stand a second call: after the Destroy benchmark the list still holds objects
        // that were destroyed already.
        _objects.ForEach(static thing => thing.Destroy());
        _objects.Clear();
        _game.Frame(0f);
    }

    [Benchmark]
    public void Make()
    {
        for (var i = 0; i < Count; i++)
        {
            var created = new SceneObject("thing", _parent);
            created.Add<Thing>();
            _objects.Add(_game.Scenes.Add(created));
        }
    }

    [Benchmark]
    public void Switch()
    {
        _objects.ForEach(static thing => thing.IsActive = false);
        _objects.ForEach(static thing => thing.IsActive = true);
    }

    [Benchmark]
    public void Destroy()
    {
        _objects.ForEach(static thing => thing.Destroy());
        // The frame belongs to the measured work, so whatever destruction leaves to the next frame
        // is paid for here.
        _game.Frame(0f);
    }

    private sealed class Thing : Component
    {
        protected override void OnFrame()
        {
        }
    }
}
