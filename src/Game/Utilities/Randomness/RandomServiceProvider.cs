namespace Skyline.Utilities.Randomness;

/// <summary>Hands out the sources of chance that the whole game shares, and separate ones with a seed of their own.</summary>
public static class RandomServiceProvider
{
    private static IRandomService? _defaultService;
    private static IRandomService? _globalService;

    /// <summary>The source of the game's rules.</summary>
    public static IRandomService GetDefault() => Ready(ref _defaultService);

    /// <summary>A second source from the same seed: what draws from it never shifts the sequence of the rules.</summary>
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
