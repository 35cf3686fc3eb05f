/*
 * Describes the walk and run cycles as gait plans, and each read of a property builds a new plan.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Clips;

/// <summary>How people stand, walk and run.</summary>
public static class Walking
{
    /// <summary>
    /// The second step event sits at half the cycle, 0.53 of 1.06, when the other foot lands. Move
    /// it along with the length, or the footsteps drift from the feet.
    /// </summary>
    public static IClipPlan Walk => new GaitPlan("Walk", 1.06f)
    {
        Velocity = new Vector3(0f, 0f, 1.5f),
        ArmAhead = new Arm(0.10f, -0.88f, 0.32f) { Roll = 15f },
        ArmBack = new Arm(0.14f, -0.88f, -0.30f) { Roll = 10f },
        Events = [new(0f, "step"), new(0.53f, "step")],
    };

    /// <summary>
    /// The same rule gives 0.33 of 0.66 here.
    /// </summary>
    public static IClipPlan Run => new GaitPlan("Run", 0.66f)
    {
        Velocity = new Vector3(0f, 0f, 6f),
        Contact = 0.30f,
        Ahead = -0.12f,
        Lift = 0.42f,
        Strike = 4f,
        PushOff = 55f,
        Fold = 85f,
        Width = -0.07f,
        Sink = 0.05f,
        Bob = 0.04f,
        Sway = 0.015f,
        Twist = 12f,
        Lean = 13f,
        ArmAhead = new Arm(-0.12f, -0.28f, 0.50f) { Grip = 0.8f, Roll = 20f },
        ArmBack = new Arm(0.26f, -0.50f, -0.42f) { Grip = 0.8f, Roll = 20f },
        Events = [new(0f, "step"), new(0.33f, "step")],
    };
}
