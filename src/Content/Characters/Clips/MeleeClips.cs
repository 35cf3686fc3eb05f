using Skyline.Content.Audio;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Punches and kicks. Each starts in the end pose of the previous one, so that they chain into combos.</summary>
public static class MeleeClips
{
    private static readonly Arm LeadGuard = new(-0.04f, -0.08f, 0.50f) { Elbow = new(0.4f, -1f, 0f), Grip = 1f, Roll = 20f };
    private static readonly Arm RearGuard = new(-0.06f, -0.06f, 0.34f) { Elbow = new(0.45f, -1f, 0f), Grip = 1f, Roll = 20f };
    private static readonly Leg LeadFoot = Leg.Planted(0.05f, 0.24f) with { Turn = 5f };
    private static readonly Leg RearFoot = Leg.Planted(0.08f, -0.26f) with { Turn = 45f, Heel = 14f };

    /// <summary>Light on the feet, the left side ahead.</summary>
    public static KeyframeClip Guard => new("Guard", 1.1f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys =
        [
            InGuard(0f) with { Hips = new(0f, -0.10f, 0f) },
            new(0.28f) { Hips = new(0.01f, -0.075f, 0.01f), Waist = new(9f, -8f, 0f), LeftArm = LeadGuard with { Up = -0.05f } },
            new(0.55f) { Hips = new(0f, -0.105f, 0.02f), Waist = new(12f, -12f, 1f), RightArm = RearGuard with { Up = -0.09f } },
            new(0.83f)
            {
                Hips = new(-0.01f, -0.075f, 0.01f), Waist = new(9f, -9f, 0f), LeftArm = LeadGuard with { Up = -0.06f, Ahead = 0.47f },
            },
        ],
    };

    /// <summary>A straight with the left hand, out of the hips.</summary>
    public static KeyframeClip Jab => new("Jab", 0.42f)
    {
        Events = HitEvents(0.15f),
        InterruptibleFrom = 0.28f,
        Keys =
        [
            InGuard(0f),
            new(0.07f)
            {
                Hips = new(0f, -0.13f, -0.05f), Pelvis = new(2f, 18f, 0f), Waist = new(6f, -22f, 0f),
                LeftArm = LeadGuard with { Ahead = 0.34f, Up = -0.12f },
            },
            new(0.15f)
            {
                IsSharp = true, Hips = new(0f, -0.14f, 0.16f), Pelvis = new(8f, 42f, 0f), Waist = new(10f, 22f, -4f),
                Look = new(4f, 0f, 0f),
                LeftArm = new(-0.12f, 0.02f, 0.99f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 85f },
                RightArm = RearGuard with { Ahead = 0.28f, Up = 0f },
                LeftLeg = Leg.Planted(0.05f, 0.46f) with { Turn = 3f }, RightLeg = RearFoot with { Heel = 30f },
            },
            new(0.22f) { LeftArm = new(-0.10f, -0.01f, 0.93f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 80f } },
            InGuard(0.42f) with
            {
                Hips = new(0f, -0.10f, 0.14f), LeftLeg = Leg.Planted(0.05f, 0.44f),
                RightLeg = Leg.Planted(0.08f, -0.06f) with { Turn = 45f, Heel = 14f },
            },
        ],
    };

    /// <summary>The right hand follows with the whole body behind it.</summary>
    public static KeyframeClip Cross => new("Cross", 0.5f)
    {
        Events = HitEvents(0.18f),
        InterruptibleFrom = 0.34f,
        Keys =
        [
            InGuard(0f),
            new(0.09f)
            {
                Hips = new(0.04f, -0.15f, -0.06f), Pelvis = new(4f, 44f, 0f), Waist = new(8f, 14f, 4f),
                RightArm = new(0.22f, -0.14f, 0.10f) { Elbow = new(0.8f, -0.6f, -0.6f), Grip = 1f, Roll = 30f },
            },
            new(0.18f)
            {
                IsSharp = true, Hips = new(-0.03f, -0.15f, 0.18f), Pelvis = new(10f, -26f, 0f), Waist = new(12f, -34f, 6f),
                Look = new(4f, 0f, 0f),
                RightArm = new(-0.16f, 0.04f, 1f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 90f },
                LeftArm = LeadGuard with { Ahead = 0.22f, Up = 0.02f },
                LeftLeg = LeadFoot, RightLeg = Leg.Planted(0.04f, -0.20f) with { Turn = -8f, Heel = 52f },
            },
            new(0.27f)
            {
                RightArm = new(-0.20f, -0.06f, 0.92f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 80f }, Waist = new(14f, -40f, 6f),
            },
            InGuard(0.5f),
        ],
    };

    /// <summary>The left arm swings round from the side at the height of the head.</summary>
    public static KeyframeClip Hook => new("Hook", 0.56f)
    {
        Events = HitEvents(0.21f),
        InterruptibleFrom = 0.38f,
        Keys =
        [
            InGuard(0f),
            new(0.11f)
            {
                Hips = new(-0.06f, -0.18f, 0f), Pelvis = new(4f, 2f, 0f), Waist = new(10f, -42f, -8f),
                LeftArm = new(0.55f, -0.15f, 0.10f) { Elbow = new(0.8f, -0.4f, -0.6f), Grip = 1f, Roll = 40f },
            },
            new(0.21f)
            {
                IsSharp = true, Hips = new(0.03f, -0.11f, 0.10f), Pelvis = new(6f, 52f, 0f), Waist = new(6f, 40f, 4f),
                LeftArm = new(-0.16f, 0.10f, 0.66f) { Elbow = new(1f, 0.25f, -0.1f), Grip = 1f, Roll = 70f },
                RightArm = RearGuard with { Ahead = 0.24f },
                LeftLeg = LeadFoot with { Turn = -35f, Heel = 34f }, RightLeg = RearFoot with { Heel = 0f },
            },
            new(0.31f)
            {
                LeftArm = new(-0.50f, 0.02f, 0.40f) { Elbow = new(1f, 0.1f, 0.2f), Grip = 1f, Roll = 70f }, Waist = new(6f, 50f, 4f),
            },
            InGuard(0.56f),
        ],
    };

    /// <summary>A turning kick with the right leg that ends a combination.</summary>
    public static KeyframeClip TurningKick => new("TurningKick", 0.8f)
    {
        Events = HitEvents(0.33f),
        InterruptibleFrom = 0.58f,
        Keys =
        [
            InGuard(0f),
            new(0.14f)
            {
                Hips = new(0f, -0.17f, 0.04f), Pelvis = new(4f, 40f, 0f), Waist = new(14f, 18f, 0f),
                LeftArm = LeadGuard with { Out = 0.2f, Up = -0.2f }, RightArm = RearGuard,
                LeftLeg = LeadFoot with { Turn = 30f }, RightLeg = Leg.Planted(0.06f, -0.24f) with { Heel = 40f, Turn = 20f },
            },
            new(0.24f)
            {
                Hips = new(-0.05f, -0.03f, 0.16f), Pelvis = new(-6f, -20f, 22f), Waist = new(6f, 4f, -4f),
                LeftLeg = LeadFoot with { Turn = 65f, Heel = 12f },
                RightLeg = Leg.Free(0.55f, -0.05f, 0.35f) with { Heel = 30f, Knee = 0.3f },
            },
            new(0.33f)
            {
                IsSharp = true, Hips = new(-0.06f, 0.01f, 0.20f), Pelvis = new(-12f, -62f, 34f), Waist = new(2f, -10f, 6f),
                Look = new(0f, -6f, 6f),
                LeftArm = new(0.30f, -0.25f, 0.35f) { Grip = 1f }, RightArm = new(0.35f, -0.75f, -0.35f) { Grip = 1f },
                LeftLeg = LeadFoot with { Turn = 95f, Heel = 16f },
                RightLeg = Leg.Free(-0.02f, 0.22f, 0.95f) with { Heel = 45f },
            },
            new(0.43f) { Pelvis = new(-10f, -84f, 26f), RightLeg = Leg.Free(-0.30f, 0.02f, 0.72f) with { Heel = 40f } },
            new(0.58f)
            {
                Hips = new(0f, -0.12f, 0.14f), Pelvis = new(4f, -20f, 4f), Waist = new(12f, -12f, 0f),
                LeftLeg = LeadFoot with { Turn = 50f }, RightLeg = Leg.Free(0.1f, -0.75f, 0.15f) with { Heel = 20f },
            },
            InGuard(0.8f),
        ],
    };

    /// <summary>From deep knees up under the chin, to throw an enemy into the air.</summary>
    public static KeyframeClip Uppercut => new("Uppercut", 0.72f)
    {
        Events = HitEvents(0.27f),
        InterruptibleFrom = 0.52f,
        Keys =
        [
            InGuard(0f),
            new(0.16f)
            {
                Hips = new(0.04f, -0.34f, 0f), Pelvis = new(14f, 46f, 0f), Waist = new(22f, 16f, 6f), Look = new(-4f, 0f, 0f),
                RightArm = new(0.20f, -0.72f, -0.18f) { Elbow = new(0.6f, 0f, -1f), Grip = 1f },
                LeftArm = LeadGuard with { Up = 0f },
                RightLeg = RearFoot with { Heel = 34f },
            },
            new(0.27f)
            {
                IsSharp = true, Hips = new(-0.02f, 0.06f, 0.20f), Pelvis = new(-8f, -24f, 0f), Waist = new(-16f, -26f, 4f),
                Look = new(-22f, 0f, 0f),
                RightArm = new(-0.10f, 0.72f, 0.48f) { Elbow = new(0.3f, -0.6f, 1f), Grip = 1f, Roll = -60f },
                LeftArm = new(0.25f, -0.70f, -0.1f) { Grip = 1f },
                LeftLeg = LeadFoot with { Heel = 38f }, RightLeg = Leg.Planted(0.02f, -0.12f, 0.06f) with { Heel = 62f, Turn = 0f },
            },
            new(0.40f)
            {
                Hips = new(-0.02f, 0.05f, 0.20f), Waist = new(-20f, -34f, 4f),
                RightArm = new(-0.14f, 0.92f, 0.20f) { Elbow = new(0.3f, -0.6f, 1f), Grip = 1f, Roll = -60f },
            },
            InGuard(0.72f),
        ],
    };

    /// <summary>A hit event, preceded by a swish sound.</summary>
    internal static ClipEvent[] HitEvents(float time) => [Sounds.Swish.At(time - 0.12f), new(time, "check4Hit")];

    private static PoseKey InGuard(float time) => new(time)
    {
        Hips = new(0f, -0.10f, 0f),
        Pelvis = new(4f, 26f, 0f),
        Waist = new(10f, -10f, 0f),
        Look = new(3f, 0f, 0f),
        LeftArm = LeadGuard,
        RightArm = RearGuard,
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
