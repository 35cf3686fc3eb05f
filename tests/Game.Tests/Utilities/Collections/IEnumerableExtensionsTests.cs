using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Utilities.Collections;

public class IEnumerableExtensionsTests
{
    private static readonly IRandomService Dice = RandomServiceProvider.Create(1);

    [Fact]
    public void Elements_are_drawn_by_weight()
    {
        int[] weights = [0, 3, 0, 1];

        var drawn = Enumerable.Range(0, 4000).CountBy(_ => weights.SelectWeightedRandom(weight => weight, Dice)).ToDictionary();

        Assert.Equal([1, 3], drawn.Keys.Order());
        Assert.InRange(drawn[3], 2800, 3200);
    }

    [Theory]
    [InlineData(new[] { 0, 0 }, "The total weight of items is 0")]
    [InlineData(new int[0], "The collection is empty")]
    public void Nothing_to_draw_is_an_error(int[] weights, string message) =>
        Assert.Equal(
            message,
            Assert.Throws<InvalidOperationException>(() => weights.SelectWeightedRandom(weight => weight, Dice)).Message);
}
