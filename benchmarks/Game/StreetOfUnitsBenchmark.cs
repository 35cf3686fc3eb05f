using BenchmarkDotNet.Attributes;

namespace Skyline.Benchmarks.Game;

/// <summary>One frame with units that stand in the street; 200 may cost 4 ms.</summary>
[MemoryDiagnoser]
public class StreetOfUnitsBenchmark
{
    private CrowdedStreet _street = null!;

    [Params(0, 200)]
    public int Units { get; set; }

    [GlobalSetup]
    public void Fill() => _street = new CrowdedStreet(Units);

    [GlobalCleanup]
    public void Leave() => _street.Dispose();

    [Benchmark]
    public void Frame() => _street.Play(1);
}
