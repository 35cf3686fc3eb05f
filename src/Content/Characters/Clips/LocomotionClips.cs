using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Idle, walk and run cycles.</summary>
public static class LocomotionClips
{
    private static readonly Arm PumpAhead = new(-0.02f, -0.22f, 0.46f) { Elbow = new(0.5f, -1f, -0.4f), Grip = 0.8f, Roll = 15f };
    private static readonly Arm PumpBack = new(0.24f, -0.60f, -0.22f) { Elbow = new(0.5f, 0.1f, -1f), Grip = 0.8f, Roll = 15f };

    /// <summary>Breathing, and the weight that wanders from one leg to the other.</summary>
    public static KeyframeClip Idle => new("Idle", 6f)
    {
        Loops = true,
        Overlap = 0.12f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.035f, -0.016f, -0.03f), Pelvis = new(3f, -4f, 3f), Waist = new(3f, 3f, -4f), Look = new(1f, -4f, 0f),
                LeftArm = new(0.18f, -0.93f, 0.08f) { Roll = 20f }, RightArm = new(0.21f, -0.93f, 0.05f) { Roll = 20f },
                LeftLeg = Leg.Planted(0.05f, 0.05f) with { Turn = 16f, Knee = 0.3f },
                RightLeg = Leg.Planted(0.02f, -0.05f) with { Turn = 12f },
            },
            new(1.5f) { Hips = new(0.030f, -0.010f, -0.03f), Waist = new(-1f, 3f, -4f) },
            new(3f)
            {
                Hips = new(-0.02f, -0.020f, -0.03f), Pelvis = new(3f, 2f, -2f), Waist = new(3f, -2f, 2.5f), Look = new(2f, 6f, 1f),
                LeftArm = new(0.21f, -0.93f, 0.05f) { Roll = 25f }, RightArm = new(0.17f, -0.93f, 0.10f) { Roll = 20f },
            },
            new(4.5f) { Hips = new(-0.01f, -0.012f, -0.03f), Waist = new(-1f, -1f, 2f) },
        ],
    };

    public static GaitClip Walk => new("Walk", 1.06f)
    {
        Velocity = new Vector3(0f, 0f, 1.5f),
        ArmAhead = new Arm(0.10f, -0.88f, 0.32f) { Roll = 15f },
        ArmBack = new Arm(0.14f, -0.88f, -0.30f) { Roll = 10f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.53f)],
    };

    public static GaitClip Jog => new("Jog", 0.74f)
    {
        Velocity = new Vector3(0f, 0f, 3.4f),
        Contact = 0.36f,
        Ahead = -0.06f,
        Lift = 0.24f,
        Strike = -4f,
        PushOff = 50f,
        Fold = 65f,
        Width = -0.06f,
        Sink = 0.05f,
        Bob = 0.035f,
        Twist = 9f,
        Lean = 7f,
        ArmAhead = PumpAhead with { Up = -0.4f },
        ArmBack = PumpBack,
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.37f)],
    };

    public static GaitClip Run => new("Run", 0.62f)
    {
        Velocity = new Vector3(0f, 0f, 7f),
        Contact = 0.23f,
        Ahead = -0.14f,
        Lift = 0.42f,
        Strike = 4f,
        PushOff = 58f,
        Fold = 88f,
        Width = -0.07f,
        Sink = 0.06f,
        Bob = 0.045f,
        Sway = 0.015f,
        Twist = 12f,
        Lean = 13f,
        ArmAhead = PumpAhead,
        ArmBack = PumpBack,
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.31f)],
    };

    public static GaitClip Sprint => new("Sprint", 0.52f)
    {
        Velocity = new Vector3(0f, 0f, 13f),
        Contact = 0.14f,
        Ahead = -0.12f,
        Lift = 0.42f,
        Strike = 14f,
        PushOff = 62f,
        Fold = 95f,
        Width = -0.08f,
        Sink = 0.09f,
        Bob = 0.05f,
        Sway = 0.01f,
        Twist = 15f,
        Lean = 24f,
        ArmAhead = PumpAhead with { Up = -0.05f, Ahead = 0.55f },
        ArmBack = PumpBack with { Up = -0.55f, Ahead = -0.36f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.26f)],
    };

    public static GaitClip WalkBack => new("WalkBack", 1f)
    {
        Velocity = new Vector3(0f, 0f, -1.3f),
        Strike = 30f,
        PushOff = -8f,
        Fold = 20f,
        Lift = 0.08f,
        Lean = -1f,
        Twist = -4f,
        Sink = 0.05f,
        ArmAhead = new Arm(0.14f, -0.86f, 0.24f),
        ArmBack = new Arm(0.14f, -0.88f, -0.16f),
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.5f)],
    };

    public static GaitClip RunBack => new("RunBack", 0.6f)
    {
        Velocity = new Vector3(0f, 0f, -4f),
        Contact = 0.4f,
        Ahead = -0.05f,
        Strike = 40f,
        PushOff = 5f,
        Fold = 35f,
        Lift = 0.16f,
        Lean = 2f,
        Twist = -6f,
        Sink = 0.10f,
        Bob = 0.03f,
        ArmAhead = PumpAhead with { Up = -0.5f },
        ArmBack = PumpBack with { Out = 0.25f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.3f)],
    };

    public static GaitClip StrafeRight => Strafe("StrafeRight", 1f);

    public static GaitClip StrafeLeft => Strafe("StrafeLeft", -1f);

    private static GaitClip Strafe(string name, float side) => new(name, 0.62f)
    {
        Velocity = new Vector3(2.8f * side, 0f, 0f),
        Contact = 0.34f,
        Strike = 12f,
        PushOff = 30f,
        Fold = 30f,
        Lift = 0.14f,
        Width = 0.10f,
        Lean = 5f,
        Twist = 3f,
        Sink = 0.09f,
        Bob = 0.03f,
        Facing = 22f * side,
        ArmAhead = PumpAhead with { Up = -0.45f, Out = 0.05f },
        ArmBack = PumpBack with { Out = 0.28f, Ahead = -0.05f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.31f)],
    };
}
