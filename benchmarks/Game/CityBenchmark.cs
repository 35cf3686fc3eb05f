/*
 * Compares generating the city plan alone, the baseline, with declaring the city scene and loading
 * it to the end in a new runtime. Loading runs beside a loop of frames, which goes on until the
 * task has completed.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;

namespace Skyline.Benchmarks.Game;

/// <summary>Building the city in a fresh process, as at the game's start. Budget: 2 s.</summary>
[SimpleJob(RunStrategy.ColdStart, launchCount: 5, warmupCount: 0, iterationCount: 1)]
public class CityBenchmark
{
    [Benchmark(Baseline = true)]
    public CityPlan PlanOnly() => CityPlanner.Generate();

    [Benchmark]
    public void PlanCollidersAndVisuals()
    {
        using var runtime = new Runtime();
        CityScene.Declare(runtime, static () => CityPlanner.Generate(), new CityPalettes().Day);
        var loading = runtime.Scenes.LoadAsync(CityScene.Name);
        while (!loading.IsCompleted)
        {
            runtime.Frame(1f / 60f);
        }

        // Rethrows the exception of a failed load, which would otherwise pass for a quick one.
        loading.GetAwaiter().GetResult();
    }
}
