/*
 * Checks values of curves and gradients at, between and beyond their keys.
 */
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Tests.Core.Numerics;

public sealed class CurveTests
{
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(1, 4)]
    [InlineData(2, 0)]
    [InlineData(9, 0)]
    public void Straight_lines_run_through_their_points_and_hold_the_end_values(float time, float value) =>
        Assert.Equal(value, Curve.Linear((0, 2), (1, 4), (2, 0)).Evaluate(time), 1e-5f);

    [Fact]
    public void Tangents_shape_a_curve_and_infinite_ones_make_a_step()
    {
        var eased = Curve.Smooth((0, 0), (1, 1));
        // Flat tangents at both ends give 3t² - 2t³, which at 0.25 is 0.1875 - 0.03125 = 0.15625.
        Assert.Equal(0.15625f, eased.Evaluate(0.25f), 1e-5f);
        // The infinite tangent leaving the first key holds its value of 1 right up to the second
        // key.
        var step = new Curve(new CurveKey(0, 1, 0, float.PositiveInfinity), new CurveKey(1, 5));
        Assert.Equal((1f, 5f), (step.Evaluate(0.99f), step.Evaluate(1f)));
        Assert.Equal(0f, new Curve().Evaluate(1f));
    }

    [Fact]
    public void A_gradient_blends_between_its_keys()
    {
        // The keys are given out of order on purpose; 0.25 must still fall halfway between Clear
        // at 0 and Black at 0.5.
        var gradient = new Gradient((0.5f, Color.Black), (1f, Color.White), (0f, Color.Clear));
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f), gradient.Evaluate(0.75f));
        Assert.Equal(new Color(0, 0, 0, 0.5f), gradient.Evaluate(0.25f));
        Assert.Equal(Color.White, gradient.Evaluate(2f));
    }
}
