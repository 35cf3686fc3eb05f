if (args is ["frames"])
{
    Skyline.Benchmarks.Frames.PlayedFrames.Print();
    return;
}

BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
