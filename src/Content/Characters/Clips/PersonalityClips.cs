using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Idles and gaits that give characters their personality.</summary>
public static class PersonalityClips
{
    /// <summary>A giant: slow breath, arms held off the body by their own muscles.</summary>
    public static KeyframeClip HeavyIdle => new("HeavyIdle", 5f)
    {
        Loops = true,
        Overlap = 0.15f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.02f, -0.05f, -0.03f), Pelvis = new(5f, 0f, 1f), Waist = new(12f, 0f, -1f), Look = new(4f, 0f, 0f),
                Arms = new(0.36f, -0.84f, 0.16f) { Grip = 0.6f, Roll = 40f },
                Legs = Leg.Planted(0.12f, 0f) with { Turn = 18f, Knee = 0.3f },
            },
            new(2.5f)
            {
                Hips = new(-0.02f, -0.03f, -0.03f), Waist = new(5f, 0f, 1f), Look = new(1f, 8f, 0f),
                Arms = new(0.42f, -0.83f, 0.10f) { Grip = 0.6f, Roll = 40f, Shrug = 0.4f },
            },
        ],
    };

    /// <summary>Each step falls, and the shoulders roll over it.</summary>
    public static GaitClip HeavyWalk => LocomotionClips.Walk with
    {
        Name = "HeavyWalk",
        Length = 1.24f,
        Velocity = new Vector3(0f, 0f, 1.3f),
        Width = 0.07f,
        Sink = 0.07f,
        Bob = 0.035f,
        Sway = 0.06f,
        HipDrop = 6f,
        Lean = 10f,
        ArmAhead = new Arm(0.30f, -0.78f, 0.38f) { Grip = 0.7f, Roll = 40f },
        ArmBack = new Arm(0.36f, -0.82f, -0.14f) { Grip = 0.7f, Roll = 40f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.62f)],
    };

    public static GaitClip HeavyRun => LocomotionClips.Run with
    {
        Name = "HeavyRun",
        Length = 0.78f,
        Velocity = new Vector3(0f, 0f, 5.4f),
        Contact = 0.27f,
        Lift = 0.34f,
        Width = 0.04f,
        Sink = 0.11f,
        Bob = 0.06f,
        Sway = 0.05f,
        HipDrop = 7f,
        Lean = 22f,
        ArmAhead = new Arm(0.12f, -0.25f, 0.58f) { Grip = 1f },
        ArmBack = new Arm(0.40f, -0.58f, -0.30f) { Elbow = new(0.6f, 0.1f, -1f), Grip = 1f },
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.39f)],
    };

    /// <summary>Feet wide, chest out, fists ready.</summary>
    public static KeyframeClip HeroicIdle => new("HeroicIdle", 3.6f)
    {
        Loops = true,
        Overlap = 0.1f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.02f, -0.04f, 0.01f), Pelvis = new(5f, 12f, 3f), Waist = new(-9f, -8f, -4f), Look = new(4f, -4f, 0f),
                LeftArm = new(0.36f, -0.80f, 0.10f) { Elbow = new(1f, 0f, -0.8f), Grip = 1f, Roll = 25f },
                RightArm = new(0.38f, -0.80f, -0.02f) { Elbow = new(1f, 0f, -0.8f), Grip = 1f, Roll = 25f },
                LeftLeg = Leg.Planted(0.16f, 0.10f) with { Turn = 14f, Knee = 0.25f },
                RightLeg = Leg.Planted(0.13f, -0.10f) with { Turn = 30f, Knee = 0.25f },
            },
            new(1.8f) { Hips = new(0f, -0.03f, 0.01f), Waist = new(-13f, -5f, -2f), Look = new(0f, 8f, 0f) },
        ],
    };

    /// <summary>A runner before the start: always on the toes.</summary>
    public static KeyframeClip SpringyIdle => new("SpringyIdle", 1.2f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.03f, -0.05f, 0f), Pelvis = new(4f, 4f, 0f), Waist = new(4f, -4f, 0f), Look = new(0f, 0f, 0f),
                LeftArm = new(0.18f, -0.72f, 0.26f) { Grip = 0.6f }, RightArm = new(0.22f, -0.80f, 0.10f) { Grip = 0.6f },
                LeftLeg = Leg.Planted(0.05f, 0.06f) with { Heel = 6f }, RightLeg = Leg.Planted(0.05f, -0.08f) with { Heel = 26f },
            },
            new(0.3f) { Hips = new(0f, -0.005f, 0f), Legs = Leg.Planted(0.05f, 0f) with { Heel = 20f } },
            new(0.6f)
            {
                Hips = new(-0.03f, -0.05f, 0f), Pelvis = new(4f, -4f, 0f), Waist = new(4f, 4f, 0f),
                LeftArm = new(0.22f, -0.80f, 0.10f) { Grip = 0.6f }, RightArm = new(0.18f, -0.72f, 0.26f) { Grip = 0.6f },
                LeftLeg = Leg.Planted(0.05f, -0.04f) with { Heel = 26f }, RightLeg = Leg.Planted(0.05f, 0.02f) with { Heel = 6f },
            },
            new(0.9f) { Hips = new(0f, -0.005f, 0f), Legs = Leg.Planted(0.05f, 0f) with { Heel = 20f } },
        ],
    };

    /// <summary>Fists on the hips, chest to the wind.</summary>
    public static KeyframeClip ProudIdle => new("ProudIdle", 5f)
    {
        Loops = true,
        Overlap = 0.12f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.01f, 0f), Waist = new(-6f, 0f, 0f), Look = new(-2f, -8f, 0f),
                Arms = new(0.34f, -0.70f, 0.06f) { Elbow = new(1f, 0.1f, -0.5f), Grip = 0.9f, Wrist = 30f },
                Legs = Leg.Planted(0.12f, 0f) with { Turn = 18f },
            },
            new(2.5f) { Hips = new(0f, -0.002f, 0f), Waist = new(-9f, 0f, 0f), Look = new(-5f, 10f, 0f) },
        ],
    };

    /// <summary>On the stage: one foot before the other, a hand that is never quite still.</summary>
    public static KeyframeClip GracefulIdle => new("GracefulIdle", 4.4f)
    {
        Loops = true,
        Overlap = 0.15f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.05f, -0.012f, 0f), Pelvis = new(0f, -10f, 6f), Waist = new(-4f, 10f, -8f), Look = new(2f, 4f, 5f),
                LeftArm = new(0.16f, -0.90f, 0.10f) { Grip = 0.15f },
                RightArm = new(0.24f, -0.46f, 0.40f) { Grip = 0.1f, Roll = -50f, Wrist = -20f },
                LeftLeg = Leg.Planted(-0.02f, 0.14f) with { Turn = 20f, Heel = 10f },
                RightLeg = Leg.Planted(-0.02f, -0.06f) with { Turn = 20f },
            },
            new(1.1f) { RightArm = new(0.30f, -0.38f, 0.38f) { Grip = 0f, Roll = -70f, Wrist = 10f }, Waist = new(-6f, 10f, -8f) },
            new(2.2f) { Look = new(0f, -10f, 2f), RightArm = new(0.20f, -0.40f, 0.46f) { Grip = 0.3f, Roll = -30f, Wrist = -30f } },
            new(3.3f) { RightArm = new(0.28f, -0.50f, 0.36f) { Grip = 0f, Roll = -60f, Wrist = 0f }, Waist = new(-6f, 8f, -7f) },
        ],
    };

    public static GaitClip GracefulWalk => LocomotionClips.Walk with
    {
        Name = "GracefulWalk",
        Width = -0.09f,
        Twist = 11f,
        HipDrop = 7f,
        Sway = 0.03f,
        Lean = -1f,
        ArmAhead = new Arm(0.14f, -0.90f, 0.26f) { Grip = 0.1f },
        ArmBack = new Arm(0.20f, -0.90f, -0.24f) { Grip = 0.1f },
    };

    /// <summary>In heavy armour: upright, and moving in parts.</summary>
    public static KeyframeClip ArmouredIdle => new("ArmouredIdle", 4f)
    {
        Loops = true,
        Overlap = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.03f, 0f), Waist = new(2f, 0f, 0f), Look = new(2f, -14f, 0f),
                Arms = new(0.32f, -0.86f, 0.10f) { Grip = 0.5f, Roll = 20f }, Legs = Leg.Planted(0.08f, 0f) with { Turn = 12f },
            },
            new(1.4f) { Look = new(2f, -14f, 0f), Waist = new(0f, 0f, 0f) },
            new(1.8f) { Look = new(2f, 16f, 0f), Waist = new(0f, 6f, 0f) },
            new(3.4f) { Look = new(2f, 16f, 0f), Waist = new(2f, 6f, 0f) },
            new(3.8f) { Look = new(2f, -14f, 0f), Waist = new(2f, 0f, 0f) },
        ],
    };
}
