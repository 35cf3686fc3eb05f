/*
 * Checks the pace of a transition, which its curve sets by the distance to an observed value; the
 * calls share state, so their order matters.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Transitions;

namespace Skyline.Tests.Utilities.Transitions;

public class FloatTransitionTests
{
    [Fact]
    public void The_pace_follows_the_curve_by_how_far_the_observed_value_is_ahead()
    {
        var flat = new FloatTransition(new(2f, 10f, Curve.Constant(0.5f)));
        // (1 + 0.5) * 2 = 3: the curve's value is added to 1 and scaled by the first setting.
        Assert.Equal(3f, flat.GetCurrentAcceleration(0.02f, 4f));

        var rising = new FloatTransition(new(2f, 10f, Curve.Linear((0f, 0f), (1f, 1f))));
        Assert.Equal(4f, rising.GetCurrentAcceleration(0.02f, -25f));
        // The 0.08 is the previous call's pace of 4 over its 0.02 s.
        Assert.Equal((1f + 1f - 0.08f) * 2f, rising.GetCurrentAcceleration(0.02f, 10f), 1e-5f);
    }
}
