using System.Numerics;
using BenchmarkDotNet.Attributes;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.Benchmarks.Engine;

/// <summary>A crowd in motion: clocks, events, poses and skinning matrices of 200 bodies in one frame, 2 ms at most.</summary>
[MemoryDiagnoser]
public class AnimatorBenchmark
{
    private readonly List<Animator> _crowd = [];
    private Runtime _game = null!;
    private int _frame;

    [Params(200)]
    public int Bodies { get; set; }

    [GlobalSetup]
    public void Start()
    {
        _game = new Runtime(new ManualTimeSource());
        var set = new CommonAnimations(new ClipLibrary()).Set;
        for (var i = 0; i < Bodies; i++)
        {
            var body = new SceneObject($"Body {i}") { Position = new Vector3(i % 10, 0f, i * 0.1f) };
            var animator = body.Add(new Animator(new Skeleton(), set) { Culling = AnimatorCulling.Never });
            _game.Scenes.Add(body);
            animator.SetFloat("MovementSpeed", 1f);
            _crowd.Add(animator);
        }
    }

    [GlobalCleanup]
    public void End() => _game.Dispose();

    /// <summary>One matrix product for each bone: no body is posed for less.</summary>
    [Benchmark(Baseline = true)]
    public float BareMatrices()
    {
        var sum = 0f;
        foreach (var animator in _crowd)
        {
            var transform = animator.Object.WorldMatrix;
            foreach (var bone in animator.Palette)
            {
                sum += (bone * transform).M11;
            }
        }

        return sum;
    }

    /// <summary>All run at different speeds; every second one gets hit now and then.</summary>
    [Benchmark]
    public float Frame()
    {
        _frame++;
        for (var i = 0; i < _crowd.Count; i++)
        {
            _crowd[i].Object.Position += new Vector3(0f, 0f, (1f + i % 7) / 60f);
            if (i % 2 == 0 && (_frame + i) % 90 == 0)
            {
                _crowd[i].SetTrigger("Hit");
            }
        }

        _game.Frame(1f / 60f);
        var sum = 0f;
        foreach (var animator in _crowd)
        {
            sum += animator.Palette[0].M11;
        }

        return sum;
    }
}
