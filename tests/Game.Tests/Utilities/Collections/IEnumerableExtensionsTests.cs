/*
 * Checks how elements are picked from collections: by level in a loop, at random, by weight, and
 * by changing lists in place. Draws use a service seeded with 7, which xUnit creates anew for each
 * test along with the class, so results repeat from run to run. Weights are judged by counts over
 * 4000 draws.
 */
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Utilities.Collections;

public class IEnumerableExtensionsTests
{
    private static readonly (string Name, LoopType Type)[] Missions =
        [("first", LoopType.Any), ("intro", LoopType.FirstPassOnly), ("hunt", LoopType.RepeatOnly), ("last", LoopType.Any)];

    private readonly IRandomService _random = RandomServiceProvider.Create(7);

    [Fact]
    public void Levels_run_through_the_first_pass_and_then_repeat()
    {
        // Levels count from 1. The first pass leaves out RepeatOnly and takes levels 1 to 3; later
        // passes leave out FirstPassOnly, so level 5 is hunt.
        var played = Enumerable.Range(1, 8).Select(static level => Missions.GetElementInLoop(level, static mission => mission.Type).Name);
        Assert.Equal(["first", "intro", "last", "first", "hunt", "last", "first", "hunt"], played);

        // The slice holds only intro, which is barred from repeats, so level 4 has nothing to
        // choose from.
        var error = Assert.Throws<InvalidOperationException>(
            static () => Missions[1..2].GetElementInLoop(4, static mission => mission.Type));
        Assert.Equal("Not found element in dataset 0 2", error.Message);
        Assert.Throws<InvalidOperationException>(static () => Missions.GetElementInLoop(0, static mission => mission.Type));
        // This index counts from 0 and ignores the loop types: 5 modulo 4 is 1, the second
        // mission.
        Assert.Equal("intro", Missions.GetLoopedElement(5).Name);
        Assert.Throws<InvalidOperationException>(static () => Array.Empty<int>().GetLoopedElement(0));
    }

    [Fact]
    public void Random_elements_are_different_and_repeatable()
    {
        var numbers = Enumerable.Range(0, 10).ToArray();
        var drawn = numbers.SelectRandom(_random, 4).ToArray();
        Assert.Equal(4, drawn.Distinct().Count());
        // A new service with the same seed repeats the draw, which works because _random had not
        // been used before.
        Assert.Equal(drawn, numbers.SelectRandom(RandomServiceProvider.Create(7), 4));
        // Asking for all ten returns the source array itself, so a change to the result would
        // change the source.
        Assert.Same(numbers, numbers.SelectRandom(_random, 10));
        Assert.Empty(numbers.SelectRandom(_random, -1));
        Assert.Equal(7, numbers.SelectRandom(static n => n == 7, _random));
        Assert.Null(Array.Empty<string>().SelectRandom(_random));

        var shuffled = numbers.Shuffle(_random);
        // Holds thanks to the fixed seed; a shuffle may by chance keep the order.
        Assert.NotEqual(numbers, shuffled);
        Assert.Equal(numbers, shuffled.Order());
    }

    [Fact]
    public void Elements_are_drawn_by_weight()
    {
        int[] weights = [0, 3, 0, 1];

        var drawn = Enumerable.Range(0, 4000).CountBy(_ => weights.SelectWeightedRandom(weight => weight, _random)).ToDictionary();

        Assert.Equal([1, 3], drawn.Keys.Order());
        // Weight 3 of a total of 4 should win about 3000 times, and the band leaves 200 either
        // way.
        Assert.InRange(drawn[3], 2800, 3200);
    }

    [Theory]
    [InlineData(new[] { 0, 0 }, "The total weight of items is 0")]
    [InlineData(new int[0], "The collection is empty")]
    public void Nothing_to_draw_is_an_error(int[] weights, string message) =>
        Assert.Equal(
            message,
            Assert.Throws<InvalidOperationException>(() => weights.SelectWeightedRandom(weight => weight, _random)).Message);

    [Fact]
    public void A_weighted_set_draws_nothing_twice_and_nothing_without_weight()
    {
        Assert.Equal([3, 1], new[] { 3, 0, 1 }.SelectWeightedRandom(static n => n, _random, 2));
        // Weight 4 of a total of 8 should come first in about half of the draws, near 2000.
        var firsts = Enumerable.Range(0, 4000).Count(_ => new[] { 1, 3, 4 }.SelectWeightedRandom(static n => n, _random, 2)[0] == 4);
        Assert.InRange(firsts, 1850, 2150);
    }

    [Fact]
    public void Lists_change_in_place()
    {
        var list = new List<string> { "P", "Q", "R" };
        // The last element wraps round to the front.
        ListUtility.MoveForward(list, 1);
        Assert.Equal(["R", "P", "Q"], list);
        // No random service is passed in, so only the contents can be checked, not the order.
        ListUtility.Shuffle(list);
        Assert.Equal(["P", "Q", "R"], list.Order());
        Assert.True(ListUtility.HasIndex(list, 2));
        Assert.False(ListUtility.HasIndex(list, 3) || ListUtility.HasIndex(list, -1));
    }
}
