if (args is ["frames"])
{
    Skyline.Benchmarks.Frames.PlayedFrames.Print();
    return 0;
}

if (args is ["street"])
{
    Skyline.Benchmarks.Frames.PlayedFrames.PrintStreet(isDrawn: false);
    Skyline.Benchmarks.Frames.PlayedFrames.PrintStreet(isDrawn: true);
    return 0;
}

if (args is ["campaign", .. var options])
{
    return Skyline.Benchmarks.Frames.CampaignFrames.Run(options);
}

BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
return 0;
