using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Utilities.Randomness;

public sealed class RandomServiceTests
{
    private readonly IRandomService _random = RandomServiceProvider.Create(42);

    [Fact]
    public void The_same_seed_gives_the_same_chance()
    {
        var seed = new Guid("00000001-0002-0000-0300-000000000400");
        RandomSeedProvider.GuidSeed = seed;
        var first = Draw();
        Assert.NotEqual(first, Draw());
        RandomSeedProvider.GuidSeed = seed;
        Assert.Equal(first, Draw());
        Assert.Equal(0x0004_0000 ^ 0x0000_0003 ^ 2 ^ 1, RandomSeedProvider.Seed);

        var other = RandomServiceProvider.Create(42);
        Assert.Equal(_random.InsideUnitSphere(), other.InsideUnitSphere());

        static int[] Draw()
        {
            RandomServiceProvider.GetGlobal().Range(0, 10);
            return [.. Enumerable.Range(0, 10).Select(static _ => RandomServiceProvider.GetDefault().Range(0, 1000))];
        }
    }

    [Fact]
    public void Games_of_one_seed_are_dealt_the_same_chance()
    {
        var seed = Guid.NewGuid();

        Assert.Equal(Deal(seed), Deal(seed));

        static int[] Deal(Guid seed)
        {
            using var game = new Runtime(seed: seed);
            return [.. Enumerable.Range(0, 10).Select(static _ => RandomServiceProvider.GetDefault().Range(0, 1000))];
        }
    }

    [Fact]
    public void Random_values_stay_within_bounds()
    {
        var drawn = Enumerable.Range(0, 1000).Select(_ => _random.Range(0, 5)).ToHashSet();
        Assert.Equal([0, 1, 2, 3, 4], drawn.Order());
        Assert.Equal(5, _random.Range(5, 5));
        Assert.Throws<ArgumentOutOfRangeException>(() => _random.Range(5, 4));
        for (var i = 0; i < 1000; i++)
        {
            Assert.False(_random.CheckChance(0) || _random.CheckChanceInPercents(0));
            Assert.True(_random.CheckChance(1) && _random.CheckChanceInPercents(100));
            Assert.InRange(_random.Range(-2f, 3f), -2f, 3f);
        }

        Assert.Contains(Enumerable.Range(0, 100), _ => _random.InsideUnitCircle().Length() > 1.1f);
    }

    [Fact]
    public void Picks_follow_their_weights()
    {
        var picks = Enumerable.Range(0, 4000).Select(static _ => RandomUtility.GetWeightedRandomIndex([1f, 0f, 3f]))
            .ToLookup(static i => i);
        Assert.Empty(picks[1]);
        Assert.InRange(picks[2].Count(), 2800, 3200);
    }

    [Fact]
    public void A_set_has_different_entries()
    {
        Assert.Equal([1, 2, 3], RandomUtility.GetRandomSet([1, 2, 2, 3], 3).Order());
        Assert.ThrowsAny<ArgumentOutOfRangeException>(static () => RandomUtility.GetRandomSet([1, 1], 2));
        Assert.ThrowsAny<ArgumentOutOfRangeException>(static () => RandomUtility.GetRandom(Array.Empty<int>()));
        Assert.InRange(RandomUtility.GetRandom(new Vector2(2f, 3f)), 2f, 3f);
    }
}
