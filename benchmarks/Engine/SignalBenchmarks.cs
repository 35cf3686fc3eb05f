/*
 * Sends the same 10,000 hits in three ways: through a delegate that holds Take three times, on a
 * bus with three subscriptions, and on a second bus built over the first. That second bus has no
 * subscription of its own, so a hit fired there finds its handlers on its parent.
 */
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core.Signals;

namespace Skyline.Benchmarks.Engine;

/// <summary>A busy frame's 10,000 signals with three handlers each, beside the bare calls of the same handlers.</summary>
[MemoryDiagnoser]
public class SignalBenchmarks
{
    private readonly record struct Hit(int Damage, float Time);

    private const int SignalsPerFrame = 10_000;

    private readonly SignalBus _game = new();
    private readonly SignalBus _unit;
    private readonly Action<Hit> _bare;
    /// <summary>
    /// Grows from call to call, since one pass adds 149,985,000. Returning it makes the handlers'
    /// work a used result, which the JIT can't drop.
    /// </summary>
    private int _sum;

    public SignalBenchmarks()
    {
        _game.Declare<Hit>();
        _unit = new SignalBus(_game);
        _bare = Take;
        _bare += Take;
        _bare += Take;
        for (var i = 0; i < 3; i++)
        {
            _game.Subscribe<Hit>(Take);
        }
    }

    [Benchmark(Baseline = true)]
    public int BareCalls()
    {
        for (var i = 0; i < SignalsPerFrame; i++)
        {
            _bare(new Hit(i, 0f));
        }

        return _sum;
    }

    [Benchmark]
    public int OnTheGamesBus()
    {
        for (var i = 0; i < SignalsPerFrame; i++)
        {
            _game.Fire(new Hit(i, 0f));
        }

        return _sum;
    }

    [Benchmark]
    public int ThroughAUnitsBus()
    {
        for (var i = 0; i < SignalsPerFrame; i++)
        {
            _unit.Fire(new Hit(i, 0f));
        }

        return _sum;
    }

    private void Take(Hit hit) => _sum += hit.Damage;
}
