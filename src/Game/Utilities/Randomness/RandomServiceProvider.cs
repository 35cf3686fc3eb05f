namespace Skyline.Utilities.Randomness;

/// <summary>Holds the random service from which all rules of the game draw, so that a game can be replayed from its seed.</summary>
public static class RandomServiceProvider
{
    private static IRandomService? _defaultService;

    public static IRandomService GetDefault() => _defaultService ??= Create(RandomSeedProvider.Seed);

    /// <summary>Starts the default sequence anew.</summary>
    public static void RegenerateDefault() => _defaultService = Create(RandomSeedProvider.Seed);

    public static IRandomService Create(int seed) => new DefaultRandomService(seed);
}
