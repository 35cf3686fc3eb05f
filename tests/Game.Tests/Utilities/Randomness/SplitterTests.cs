using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Utilities.Randomness;

public class SplitterTests
{
    private readonly ValuesStringSplitter _splitter = new() { Points = [0.2f, 0.7f], Values = ["wait", "circle", "charge"] };

    [Theory]
    [InlineData(0.1f, "wait")]
    [InlineData(0.2f, "wait")]
    [InlineData(0.5f, "circle")]
    [InlineData(0.95f, "charge")]
    [InlineData(1.5f, "wait")]
    public void A_number_chooses_the_value_of_its_band(float chance, string value) =>
        Assert.Equal(value, _splitter.GetValueOfChance(chance));

    [Fact]
    public void Random_values_come_as_often_as_their_bands_are_wide()
    {
        Assert.Equal(0.5f, _splitter.GetLength(1), 1e-6f);
        Assert.Equal(0f, _splitter.GetLength(3));
        Assert.InRange(Enumerable.Range(0, 4000).Count(_ => _splitter.GetRandomValue() == "circle"), 1850, 2150);
    }

    [Fact]
    public void New_cuts_share_the_last_band()
    {
        _splitter.UpdateSize(4);
        Assert.Equal("0.2:0.7:0.8:0.9", _splitter.SplitterValues);
        Assert.Equal(["wait", "circle", "charge", null, null], _splitter.Values);
        _splitter.UpdateSize(1);
        Assert.Equal(["wait", "circle"], _splitter.Values);

        var empty = new ValueIntSplitter { Points = [] };
        empty.UpdateSize(3);
        Assert.Equal([0.25f, 0.5f, 0.75f], empty.Points);
        var fresh = new ValueIntSplitter { SplitterValues = "0.25:0.5" };
        Assert.Equal([0.25f, 0.5f], fresh.Points);
        Assert.Equal(3, fresh.Values.Length);
    }

    [Fact]
    public void A_moved_cut_pushes_the_others()
    {
        _splitter.UpdatePointValue(0, 0.8f);
        Assert.Equal([0.8f, 0.8f], _splitter.Points);
        _splitter.UpdatePointValue(1, -1f);
        Assert.Equal([0f, 0f], _splitter.Points);
    }
}
