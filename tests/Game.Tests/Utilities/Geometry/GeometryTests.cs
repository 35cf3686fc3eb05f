using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Utilities.Geometry;

public class GeometryTests
{
    [Fact]
    public void Ranges_take_their_bounds_in_either_order()
    {
        var range = new Vector2(5f, 1f);
        Assert.True(range.IsBetween(3f) && 5f.IsBetween(range) && 1f.IsBetween(range));
        Assert.False(range.IsBetween(5.1f));
        Assert.Equal(3f, range.MedianPosition());
        Assert.Equal(4f, new Vector2(2f, 4f).MathLerp(1.5f));
        Assert.Equal(2f, new Vector2(2f, 4f).MathLerp(-1f));
        Assert.Equal(3f, new Vector2(2f, 4f).MathLerp(9f, Curve.Constant(0.5f)));
    }

    [Theory]
    [InlineData(0f, 0f, 25f)]
    [InlineData(45f, 50f, 25f)]
    [InlineData(90f, 50f, 0f)]
    [InlineData(-90f, -50f, 0f)]
    [InlineData(180f, 0f, -25f)]
    [InlineData(210f, -28.8675f, -25f)]
    public void A_direction_meets_the_edge_of_a_rectangle(float angle, float x, float y) =>
        AssertNear(new Vector2(x, y), Vector2Utility.GetPointOnRect(new Rect(70f, 80f, 100f, 50f), angle));

    /// <summary>The camera looks along +x.</summary>
    [Theory]
    [InlineData(0f, 1f, 1f, 0f)]
    [InlineData(0.5f, 0f, 0f, -1f)]
    [InlineData(-1f, 0f, 0f, 1f)]
    [InlineData(0f, -1f, -1f, 0f)]
    [InlineData(0f, 0f, 0f, 0f)]
    public void A_stick_means_directions_as_the_camera_sees_them(float x, float y, float groundX, float groundZ) =>
        AssertNear(new Vector2(groundX, groundZ), CameraUtility.ConvertToCameraDirection(new Vector2(x, y), Vector2.UnitX));

    [Fact]
    public void A_position_is_in_view_when_it_projects_onto_the_screen()
    {
        var camera = new Camera();
        Assert.True(CameraUtility.InCameraView(camera, new Vector3(1f, 1f, 10f)));
        Assert.False(CameraUtility.InCameraView(camera, new Vector3(20f, 0f, 10f)));
    }

    [Theory]
    [InlineData(10f, 5f, 0f, 7.5f, 0.75f)]
    [InlineData(10f, 5f, 0f, 2.5f, 0.25f)]
    [InlineData(10f, 5f, 0f, 20f, 1f)]
    [InlineData(5f, 5f, 0f, 9f, 0.5f)]
    [InlineData(5f, 0f, 0f, -1f, 0f)]
    public void Inverse_lerp_works_across_three_values(float max, float med, float min, float value, float expected) =>
        Assert.Equal(expected, MathUtilities.InverseLerp(max, med, min, value));

    [Fact]
    public void Ellipses_and_eases_follow_their_formulas()
    {
        AssertNear(new Vector2(3f, 0f), MathUtilities.GetEllipsePoint(3f, 2f, 90f).AsVector2());
        AssertNear(Vector2.UnitY, MathUtilities.GetEllipseNormal(new Vector2(3f, 2f), new Vector2(0f, 2f)));
        Assert.Equal(8.535534f, MathUtilities.Sinerp(5f, 10f, 0.5f), 1e-4f);
        Assert.Equal(6.464466f, MathUtilities.Coserp(5f, 10f, 0.5f), 1e-4f);
        Assert.Equal(5.78125f, MathUtilities.CoSinLerp(5f, 10f, 0.25f), 1e-4f);
    }

    [Fact]
    public void Vectors_keep_to_segments_and_lengths()
    {
        Assert.Equal(new Vector3(4f, 0f, 0f), VectorUtility.GetClosestPointOnLine(new(9f, 5f, 0f), Vector3.Zero, new(4f, 0f, 0f)));
        Assert.Equal(new Vector3(2f, 0f, 0f), VectorUtility.GetClosestPointOnLine(new(2f, 5f, 0f), Vector3.Zero, new(4f, 0f, 0f)));
        Assert.Equal(Vector3.Zero, VectorUtility.ClampMagnitude(Vector3.Zero, 1f, 2f));
        Assert.Equal(new Vector3(0f, 1f, 0f), VectorUtility.ClampMagnitude(new(0f, 0.5f, 0f), 1f, 2f));
        Assert.Equal(new Vector3(0f, 2f, 0f), VectorUtility.ClampMagnitude(new(0f, 9f, 0f), 1f, 2f));
    }

    [Fact]
    public void A_random_point_keeps_the_right_distance_from_two_centres()
    {
        var (near, far) = (new Ring(Vector3.Zero, new(4f, 6f)), new Ring(new Vector3(8f, 0f, 0f), new(4f, 5f)));
        for (var i = 0; i < 100; i++)
        {
            Assert.True(CircleAreasUtility.TryFindRandomPointInIntersectionOfRings(near, far, out var point, 1000));
            Assert.InRange(Vector3.Distance(near.Center, point), 4f, 6f);
            Assert.InRange(Vector3.Distance(far.Center, point), 3.999f, 5.001f);
        }

        RandomSeedProvider.GuidSeed = Guid.Empty;
        var next = RandomServiceProvider.GetDefault().Range(0, int.MaxValue);
        RandomSeedProvider.GuidSeed = Guid.Empty;
        Assert.False(CircleAreasUtility.TryFindRandomPointInIntersectionOfRings(near, far with { Center = new(11f, 0f, 0f) }, out _, 9));
        Assert.Equal(next, RandomServiceProvider.GetDefault().Range(0, int.MaxValue));
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-3f, $"Expected {expected}, got {actual}");
}
