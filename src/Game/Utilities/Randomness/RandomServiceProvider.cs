namespace Skyline.Utilities.Randomness;

/// <summary>Provides the shared random generators and creates separately seeded ones.</summary>
public static class RandomServiceProvider
{
    private static IRandomService? _defaultService;
    private static IRandomService? _globalService;

    /// <summary>The gameplay generator.</summary>
    public static IRandomService GetDefault() => Ready(ref _defaultService);

    /// <summary>A second generator with the same seed, whose use never affects gameplay's sequence.</summary>
    public static IRandomService GetGlobal() => Ready(ref _globalService);

    /// <summary>Starts both shared sequences from the beginning.</summary>
    public static void RegenerateDefault()
    {
        var seed = RandomSeedProvider.Seed;
        _defaultService = new DefaultRandomService(seed);
        _globalService = new DefaultRandomService(~seed);
    }

    public static IRandomService Create(int seed) => new DefaultRandomService(seed);

    private static IRandomService Ready(ref IRandomService? service)
    {
        RandomSeedProvider.FollowGame();
        if (service is null)
        {
            RegenerateDefault();
        }

        return service!;
    }
}
