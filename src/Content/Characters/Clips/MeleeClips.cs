using Skyline.Content.Audio;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>
/// Punches and kicks from the guard. The camera is behind them, so each has its own height and throws its limbs out to the sides.
/// </summary>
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

    /// <summary>Low: a fencer's lunge behind the left fist, the other arm flung back.</summary>
    public static KeyframeClip Jab => new("Jab", 0.42f)
    {
        Events = HitEvents(0.15f),
        InterruptibleFrom = 0.28f,
        Keys =
        [
            InGuard(0f),
            new(0.07f)
            {
                Hips = new(0.06f, -0.14f, -0.12f), Pelvis = new(-4f, 4f, 0f), Waist = new(0f, -30f, -8f),
                LeftArm = new(0.42f, -0.12f, 0.12f) { Elbow = new(1f, -0.3f, -0.6f), Grip = 1f }, LeftLeg = Leg.Planted(0.08f, 0.3f, 0.14f),
            },
            new(0.15f)
            {
                IsSharp = true, Hips = new(-0.06f, -0.40f, 0.02f), Pelvis = new(16f, 52f, 14f), Waist = new(10f, 26f, 14f),
                Look = new(-6f, 0f, 0f),
                LeftArm = new(-0.04f, 0.24f, 0.99f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 85f },
                RightArm = new(0.72f, 0.22f, -0.62f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f },
                LeftLeg = Leg.Planted(0.10f, 0.42f), RightLeg = Leg.Planted(0.34f, -0.58f) with { Turn = 60f, Heel = 20f },
            },
            new(0.26f)
            {
                Hips = new(-0.06f, -0.42f, 0.03f), Pelvis = new(16f, 56f, 14f), Waist = new(12f, 30f, 16f),
                LeftArm = new(-0.08f, 0.20f, 0.96f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 85f },
                RightArm = new(0.70f, 0.34f, -0.60f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f },
                RightLeg = Leg.Planted(0.34f, -0.58f) with { Turn = 60f, Heel = 20f },
            },
            InGuard(0.42f),
        ],
    };

    /// <summary>High: a leap, and the right fist comes down with the rear leg kicked back.</summary>
    public static KeyframeClip Cross => new("Cross", 0.5f)
    {
        Events = HitEvents(0.18f),
        InterruptibleFrom = 0.34f,
        Keys =
        [
            InGuard(0f),
            new(0.10f)
            {
                Hips = new(0.05f, 0.14f, -0.10f), Pelvis = new(-6f, 40f, -8f), Waist = new(-16f, 30f, -14f),
                RightArm = new(0.58f, 0.52f, -0.36f) { Elbow = new(1f, -0.4f, -0.4f), Grip = 1f },
                LeftArm = new(0.20f, 0.16f, 0.86f) { Grip = 0.2f },
                LeftLeg = Leg.Free(0.10f, -0.80f, 0.05f), RightLeg = Leg.Free(0.24f, -0.42f, 0.34f) with { Knee = 0.5f },
            },
            new(0.18f)
            {
                IsSharp = true, Hips = new(0.06f, 0.22f, 0.08f), Pelvis = new(26f, -30f, 16f), Waist = new(14f, -34f, 14f),
                Look = new(10f, 0f, 0f),
                RightArm = new(0.12f, -0.14f, 1f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Roll = 90f },
                LeftArm = new(0.62f, -0.18f, -0.58f) { Elbow = new(0.6f, 1f, -0.2f), Grip = 1f },
                LeftLeg = Leg.Free(0.16f, -0.46f, 0.14f) with { Heel = 40f },
                RightLeg = Leg.Free(0.52f, -0.42f, -0.72f) with { Heel = 55f },
            },
            new(0.31f)
            {
                Hips = new(-0.08f, -0.22f, 0f), Pelvis = new(24f, -36f, 12f), Waist = new(24f, -40f, 12f),
                RightArm = new(-0.42f, -0.52f, 0.62f) { Elbow = new(1f, -0.2f, 0f), Grip = 1f, Roll = 80f },
                LeftArm = new(0.70f, 0.10f, -0.56f) { Elbow = new(1f, 1f, -1f), Grip = 1f },
                LeftLeg = LeadFoot, RightLeg = Leg.Free(0.44f, -0.60f, -0.56f) with { Heel = 50f },
            },
            InGuard(0.5f),
        ],
    };

    /// <summary>Wide: the left arm goes all the way out, and the whole body follows it across.</summary>
    public static KeyframeClip Hook => new("Hook", 0.56f)
    {
        Events = HitEvents(0.21f),
        InterruptibleFrom = 0.38f,
        Keys =
        [
            InGuard(0f),
            new(0.12f)
            {
                Hips = new(-0.20f, -0.28f, -0.06f), Pelvis = new(6f, -24f, 12f), Waist = new(8f, -44f, 22f), Look = new(0f, 0f, 8f),
                LeftArm = new(0.90f, 0.02f, -0.36f) { Elbow = new(0.3f, -0.4f, -1f), Grip = 1f, Roll = 40f },
                RightArm = new(0.5f, -0.3f, 0f) { Elbow = new(1f, 0.2f, -0.6f), Grip = 1f },
                LeftLeg = Leg.Planted(0.26f, 0.24f) with { Turn = 25f }, RightLeg = Leg.Planted(0.26f, -0.12f) with { Turn = 30f },
            },
            new(0.21f)
            {
                IsSharp = true, Hips = new(0f, -0.14f, 0.2f), Pelvis = new(6f, 36f, -14f), Waist = new(6f, 28f, -14f),
                LeftArm = new(0.24f, 0.1f, 0.88f) { Elbow = new(1f, 0.25f, -0.1f), Grip = 1f, Roll = 70f },
                RightArm = new(0.56f, -0.34f, -0.30f) { Elbow = new(1f, 0.2f, -0.6f), Grip = 1f },
                LeftLeg = Leg.Planted(0.30f, 0.02f) with { Turn = -35f, Heel = 44f },
                RightLeg = Leg.Planted(0.22f, -0.14f) with { Turn = 50f },
            },
            new(0.34f)
            {
                Hips = new(0.22f, -0.24f, 0.02f), Pelvis = new(12f, 70f, -18f), Waist = new(14f, 50f, -16f), Look = new(6f, 30f, -10f),
                LeftArm = new(-0.84f, -0.12f, 0.34f) { Elbow = new(0.2f, 0.2f, 1f), Grip = 1f, Roll = 70f },
                RightArm = new(0.30f, -0.10f, -0.72f) { Elbow = new(0.6f, 0.6f, -0.6f), Grip = 1f },
                LeftLeg = Leg.Planted(0.36f, -0.04f, 0.10f) with { Turn = -50f, Heel = 55f },
            },
            InGuard(0.56f),
        ],
    };

    /// <summary>A jumping roundhouse with the right leg that ends a combo.</summary>
    public static KeyframeClip TurningKick => new("TurningKick", 0.8f)
    {
        Events = HitEvents(0.33f),
        InterruptibleFrom = 0.58f,
        Keys =
        [
            InGuard(0f),
            new(0.13f)
            {
                Hips = new(0.04f, -0.34f, -0.04f), Pelvis = new(12f, 52f, 0f), Waist = new(20f, 30f, 0f),
                LeftArm = new(-0.40f, -0.30f, 0.40f) { Grip = 1f }, RightArm = new(0.62f, -0.30f, -0.56f) { Grip = 1f },
                LeftLeg = LeadFoot with { Turn = 30f }, RightLeg = Leg.Planted(0.16f, -0.20f) with { Heel = 40f, Turn = 30f },
            },
            new(0.25f)
            {
                Hips = new(-0.06f, 0.26f, -0.06f), Pelvis = new(-4f, -10f, 36f), Waist = new(6f, 10f, 8f),
                LeftArm = new(0.80f, -0.10f, 0.20f) { Grip = 1f }, RightArm = new(0.30f, 0.30f, 0.40f) { Grip = 1f },
                LeftLeg = Leg.Free(0.04f, -0.72f, -0.10f) with { Heel = 45f }, RightLeg = Leg.Free(0.86f, 0.02f, 0.10f) with { Heel = 45f },
            },
            new(0.33f)
            {
                IsSharp = true, Hips = new(-0.10f, 0.36f, 0f), Pelvis = new(-10f, -62f, 52f), Waist = new(2f, -10f, 8f),
                Look = new(0f, -6f, 20f),
                LeftArm = new(0.74f, -0.42f, -0.20f) { Grip = 1f }, RightArm = new(0.70f, 0.12f, -0.60f) { Grip = 1f },
                LeftLeg = Leg.Free(-0.08f, -0.48f, -0.04f) with { Heel = 45f },
                RightLeg = Leg.Free(0.04f, 0.16f, 0.99f) with { Heel = 45f },
            },
            new(0.44f)
            {
                Hips = new(-0.08f, 0.20f, 0f), Pelvis = new(-6f, -96f, 30f),
                LeftLeg = Leg.Free(-0.10f, -0.80f, -0.20f), RightLeg = Leg.Free(-0.60f, -0.12f, 0.70f) with { Heel = 40f },
            },
            new(0.58f)
            {
                Hips = new(-0.04f, -0.36f, 0f), Pelvis = new(14f, -24f, 4f), Waist = new(22f, -12f, 0f), Look = new(0f, 0f, 0f),
                Arms = new(0.66f, -0.52f, 0f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.16f, 0.1f) with { Turn = 40f }, RightLeg = Leg.Planted(0.14f, -0.05f) with { Heel = 20f },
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
                IsSharp = true, Hips = new(-0.02f, -0.04f, 0.26f), Pelvis = new(-8f, -24f, 0f), Waist = new(-16f, -26f, 4f),
                Look = new(-22f, 0f, 0f),
                RightArm = new(-0.10f, 0.20f, 0.92f) { Elbow = new(0.3f, -0.6f, 1f), Grip = 1f, Roll = -60f },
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
