using Skyline.Benchmarks.Strips;
using Skyline.Content.Clips;
using Skyline.Engine.Animation.Authoring;

if (args is ["strips", var path, .. var names])
{
    var plans = typeof(Walking).Assembly.GetTypes()
        .SelectMany(t => t.GetProperties())
        .Where(p => p.PropertyType.IsAssignableTo(typeof(IClipPlan)))
        .Select(p => (IClipPlan)p.GetValue(null)!)
        .ToDictionary(p => p.Name, StringComparer.OrdinalIgnoreCase);
    StripMaker.Draw(path, [.. names.Select(n => plans[n].Record())]);
    return;
}

if (args is ["frames"])
{
    Skyline.Benchmarks.PlayedFrames.Print();
    return;
}

BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
