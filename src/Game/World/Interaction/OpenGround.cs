using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>Finds the room that people need to come up to each other.</summary>
public static class OpenGround
{
    /// <summary>Less than a hero's, who may lean against a wall: a cast passes through whatever it begins in.</summary>
    private const float BodyRadius = 0.3f;

    private const float Step = 0.5f;

    /// <summary>Down to the ground beside a crate.</summary>
    private const float GroundReach = 2.5f;

    /// <summary>
    /// Degrees from the way in which the player looks. Nearer to it, the hero would have the other between himself and the player's camera.
    /// </summary>
    private const float BehindOther = 60f;

    /// <summary>All ways around somebody, in degrees off the wished one, the least first.</summary>
    public static readonly IReadOnlyList<float> Turns = [0f, 30f, -30f, 60f, -60f, 90f, -90f, 120f, -120f, 150f, -150f, 180f];

    /// <summary>
    /// Where a hero can stand to talk to somebody: the free spot nearest to a wished direction at which neither hides the other for long;
    /// null if there is none.
    /// </summary>
    /// <param name="view">The heading of the player's camera, which is back behind the hero after the talk.</param>
    public static Vector3? FindMark(Vector3 other, Vector3 wished, float distance, float view)
    {
        var heading = Maths.Heading(wished);
        var aside = Maths.DeltaAngle(view, heading);
        heading = MathF.Abs(aside) < BehindOther ? view + MathF.CopySign(BehindOther, aside) : heading;
        foreach (var turn in Turns)
        {
            var direction = Vector3.Transform(Maths.Forward, Maths.Euler(0f, heading + turn, 0f));
            if (MeasureFreeDistance(other, direction, distance) >= distance)
            {
                return other + direction * distance;
            }
        }

        return null;
    }

    /// <summary>How far one can walk in a direction, on ground and past no obstacle, up to a given length.</summary>
    public static float MeasureFreeDistance(Vector3 from, Vector3 direction, float length)
    {
        var (physics, obstacles, start) = (Runtime.Current.Physics, Runtime.Current.Cameras.ObstacleLayers, from + Maths.Up);
        if (physics.SphereCast(start, BodyRadius, direction, length, obstacles, out var hit, withTriggers: false))
        {
            length = hit.Distance;
        }

        for (var distance = MathF.Min(Step, length); ; distance = MathF.Min(distance + Step, length))
        {
            if (!physics.Raycast(start + direction * distance, -Maths.Up, GroundReach, UnitUtils.EnvironmentLayers, out _,
                withTriggers: false))
            {
                return MathF.Max(distance - Step, 0f);
            }

            if (distance >= length)
            {
                return length;
            }
        }
    }
}
