using System.Numerics;
using Skyline.Movement;

namespace Skyline.Tests.Movement;

public sealed class BezierCurvePathUtilityTests
{
    [Theory]
    [InlineData(0, 0f)]
    [InlineData(1, 0f)]
    [InlineData(2, 9f)]
    [InlineData(30, 9f)]
    public void A_straight_way_is_as_long_as_it_is(int pieces, float length)
    {
        var offset = Vector3.UnitX * 3f;
        Assert.Equal(length, BezierCurvePathUtility.GetPathLength(Vector3.Zero, offset, offset * 2f, offset * 3f, pieces), 4);
        Assert.Equal(offset * 3f, BezierCurvePathUtility.CalculatePathPoint(Vector3.Zero, offset, offset * 2f, offset * 3f, 1f));
    }
}
