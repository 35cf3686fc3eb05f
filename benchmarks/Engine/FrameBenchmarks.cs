/*
 * Sets the cost of a runtime's frame beside bare loops over the same movers and routines, and
 * times a frame with nothing added. Each benchmark gets the setup that names it: StartEmpty makes
 * the movers and the routines but hands none to the runtime, while the other two setups call it
 * and then add one kind. A measured frame thus carries the objects or the coroutines, not both.
 */
using System.Collections;
using System.Numerics;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.Benchmarks.Engine;

/// <summary>What the engine adds to a frame, beside the same work done by a bare loop.</summary>
[MemoryDiagnoser]
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory)]
[CategoriesColumn]
public class FrameBenchmarks
{
    private const int Objects = 5_000;
    private const int Sequences = 2_000;
    private const float FrameTime = 1f / 60f;

    private readonly List<Mover> _movers = [];
    private readonly List<IEnumerator> _routines = [];
    private Runtime _game = null!;

    /// <summary>
    /// The bare loops work on objects and routines that the runtime was never given, so they can
    /// share the setup of the empty frame.
    /// </summary>
    [GlobalSetup(Targets = [nameof(BareMoves), nameof(BareRoutines), nameof(EmptyFrame)])]
    public void StartEmpty()
    {
        _game = new Runtime(new ManualTimeSource());
        _movers.AddRange(Enumerable.Range(0, Objects).Select(_ => new SceneObject("mover").Add<Mover>()));
        _routines.AddRange(Enumerable.Range(0, Sequences).Select(_ => Count()));
    }

    [GlobalSetup(Target = nameof(FrameWithObjects))]
    public void StartWithObjects()
    {
        StartEmpty();
        _movers.ForEach(mover => _game.Scenes.Add(mover.Object));
    }

    [GlobalSetup(Target = nameof(FrameWithCoroutines))]
    public void StartWithCoroutines()
    {
        StartEmpty();
        _routines.ForEach(routine => _game.Coroutines.Start(routine));
    }

    [GlobalCleanup]
    public void End() => _game.Dispose();

    [Benchmark]
    [BenchmarkCategory("empty")]
    public void EmptyFrame() => _game.Frame(FrameTime);

    [Benchmark(Baseline = true)]
    [BenchmarkCategory("5,000 objects")]
    public void BareMoves()
    {
        foreach (var mover in _movers)
        {
            mover.Move();
        }
    }

    [Benchmark]
    [BenchmarkCategory("5,000 objects")]
    public void FrameWithObjects() => _game.Frame(FrameTime);

    [Benchmark(Baseline = true)]
    [BenchmarkCategory("2,000 sequences")]
    public void BareRoutines()
    {
        foreach (var routine in _routines)
        {
            routine.MoveNext();
        }
    }

    [Benchmark]
    [BenchmarkCategory("2,000 sequences")]
    public void FrameWithCoroutines() => _game.Frame(FrameTime);

    /// <summary>
    /// Has no end, so that a routine still has a step to take however often the benchmark is run.
    /// </summary>
    private static IEnumerator Count()
    {
        for (var frame = 0L; ; frame++)
        {
            yield return null;
        }
    }

    private sealed class Mover : Component
    {
        public void Move() => Object.Position += new Vector3(0.01f, 0, 0);

        /// <summary>
        /// Runs the same Move as the bare loop, so the two differ in how the call arrives, not in
        /// what it does.
        /// </summary>
        protected override void OnFrame() => Move();
    }
}
