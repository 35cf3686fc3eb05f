if (args is ["frames"])
{
    Skyline.Benchmarks.Frames.PlayedFrames.Print();
    return;
}

if (args is ["street"])
{
    Skyline.Benchmarks.Frames.PlayedFrames.PrintStreet(isDrawn: false);
    Skyline.Benchmarks.Frames.PlayedFrames.PrintStreet(isDrawn: true);
    return;
}

BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
