/*
 * Checks the angle, rotation and smoothing helpers against results worked out by other means, such
 * as quaternions multiplied by hand or a closed formula. Angles are in degrees, and forward is +Z
 * with Y up. Rotations are mostly compared by the angle between them or by where they turn +Z,
 * with a tolerance for float rounding.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Tests.Core.Numerics;

public sealed class MathsTests
{
    /// <summary>
    /// Heading 0 is +Z and 90 is +X. The last case has a height of 5, which must not change the
    /// heading.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 0)]
    [InlineData(1, 0, 0, 90)]
    [InlineData(0, 0, -1, 180)]
    [InlineData(-1, 5, 0, 270)]
    public void Headings_run_clockwise_from_above(float x, float y, float z, float heading)
    {
        Assert.Equal(heading, Maths.Heading(new(x, y, z)), 1e-4f);
        AssertNear(new Vector3(x, 0, z), Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, heading, 0)));
        Assert.Equal(Maths.DeltaAngle(0, heading), Maths.SignedAngle(Vector3.UnitZ, new(x, 0, z), Vector3.UnitY) % 360, 1e-3f);
    }

    /// <summary>
    /// The two lengths lie just either side of 1e-5, and both methods must draw the line at the
    /// same place.
    /// </summary>
    [Theory]
    [InlineData(0.9e-5f, true, true)]
    [InlineData(1.1e-5f, false, false)]
    public void Short_vectors_are_zero_and_have_no_direction(float length, bool isZero, bool hasNoDirection)
    {
        Assert.Equal(isZero, new Vector3(length, 0, 0).IsZero());
        Assert.Equal(hasNoDirection ? Vector3.Zero : Vector3.UnitX, new Vector3(length, 0, 0).Normalized());
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(350, 200, 340)]
    [InlineData(90, 45, 0)]
    [InlineData(90, 45, 30)]
    [InlineData(270, 45, 30)]
    public void Euler_angles_apply_roll_pitch_yaw_and_round_trip(float pitch, float yaw, float roll)
    {
        var rotation = Maths.Euler(pitch, yaw, roll);
        // The right-hand factor of a quaternion product applies first, so this rolls, then
        // pitches, then yaws.
        var byHand = Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * Maths.DegreesToRadians)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitX, pitch * Maths.DegreesToRadians)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, roll * Maths.DegreesToRadians);
        Assert.Equal(0, Maths.Angle(rotation, byHand), 0.01f);

        var read = Maths.ToEuler(rotation);
        // At a pitch of 90 or 270 yaw and roll turn about the same axis, so other angles can
        // describe the same rotation. Hence the rotations are compared, not the numbers.
        Assert.Equal(0, Maths.Angle(rotation, Maths.Euler(read)), 0.1f);
        Assert.True(read is { X: >= 0 and < 360, Y: >= 0 and < 360, Z: >= 0 and < 360 });
    }

    [Fact]
    public void Any_two_directions_give_a_look_rotation()
    {
        // Each vector serves as forward and as up, which covers parallel, opposite, almost
        // parallel and very long pairs.
        Vector3[] directions =
            [Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, -Vector3.UnitZ, new(1, 2, 3), new(0, 1, 1e-6f), new(-3e8f, 1, 0)];
        foreach (var forward in directions)
        {
            foreach (var up in directions)
            {
                AssertNear(forward.Normalized(), Vector3.Transform(Vector3.UnitZ, Maths.LookRotation(forward, up)));
            }
        }

        Assert.Equal(Quaternion.Identity, Maths.LookRotation(Vector3.Zero));
    }

    [Fact]
    public void Steps_toward_a_target_end_on_it()
    {
        Assert.Equal(3, Maths.MoveTowards(5f, 1f, 2f));
        Assert.Equal(1, Maths.MoveTowards(2f, 1f, 2f));
        AssertNear(new(3, 0, 0), Maths.MoveTowards(new Vector3(5, 0, 0), Vector3.Zero, 2f));
        Assert.Equal(Vector3.Zero, Maths.MoveTowards(Vector3.UnitX, Vector3.Zero, 2f));

        var (from, to) = (Maths.Euler(0, 350, 0), Maths.Euler(0, 20, 0));
        // From 350 to 20 the short way is 30 degrees through 0, so a step of 10 ends at 0 and one
        // of 31 lands exactly on the target.
        Assert.Equal(0, Maths.Angle(Maths.Euler(0, 0, 0), Maths.RotateTowards(from, to, 10)), 0.01f);
        Assert.Equal(to, Maths.RotateTowards(from, to, 31));
        // The cosine of so small an angle is almost 1, where a float has few digits left, so an
        // angle taken from it alone would be far off.
        Assert.Equal(0.05f, Maths.Angle(Maths.Euler(0, 0.05f, 0), Quaternion.Identity), 1e-3f);
    }

    [Theory]
    [InlineData(1f / 240f)]
    [InlineData(1f / 30f)]
    [InlineData(0.1f)]
    [InlineData(5f)]
    public void Smoothing_reaches_its_target_without_swinging_at_any_frame_time(float frame)
    {
        float value = 0f, velocity = 0f, time = 0f;
        while (time < 5f)
        {
            // The velocity is carried from call to call. With a smooth time of 0.3 the decay time
            // is 0.15, so after 0.1 seconds the value is 10 - 10 × 1.667 × 0.513, about 1.44.
            var next = Maths.SmoothDamp(value, 10f, ref velocity, 0.3f, frame);
            // Each value must lie between the last one and the target, so the motion neither turns
            // back nor overshoots, even with a single frame of 5 seconds.
            Assert.InRange(next, value, 10f);
            value = next;
            time += frame;
            // The same motion whatever the frame time.
            var exact = 10f - 10f * (1f + time / 0.15f) * MathF.Exp(-time / 0.15f);
            Assert.Equal(exact, value, 0.01f);
        }

        Assert.Equal(10f, value, 1e-3f);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-3f, $"expected {expected}, got {actual}");
}
