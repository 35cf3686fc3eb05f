using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Time;
using Skyline.Showroom.Gallery;

namespace Skyline.Benchmarks.Game;

/// <summary>What a frame of the HUD costs without drawing: 20 moving bars, 20 flying messages, markers and counters.</summary>
[MemoryDiagnoser]
public class HudBenchmark
{
    private const float FrameTime = 1f / 60f;

    private Runtime _runtime = null!;
    private Container _gallery = null!;

    [GlobalSetup]
    public void Begin()
    {
        _runtime = new Runtime(new ManualTimeSource());
        _gallery = HudGallery.Open(_runtime);
    }

    [Benchmark]
    public void Frame() => _runtime.Frame(FrameTime);

    [GlobalCleanup]
    public void End()
    {
        _gallery.Dispose();
        _runtime.Dispose();
    }
}
