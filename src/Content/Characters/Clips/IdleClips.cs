using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Idle variations and emotes.</summary>
public static class IdleClips
{
    private static readonly Arm AtEase = new(0.18f, -0.93f, 0.06f) { Roll = 20f };

    /// <summary>Shoulders back, neck left and right, ready again.</summary>
    public static KeyframeClip LoosenUp => new("LoosenUp", 3.4f)
    {
        Overlap = 0.08f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f) { Arms = AtEase },
            new(0.5f) { Look = new(4f, 0f, 24f), Waist = new(-4f, 0f, 4f), Arms = AtEase with { Shrug = 0.7f, Ahead = -0.05f } },
            new(1.0f) { Look = new(6f, 0f, -24f), Waist = new(-4f, 0f, -4f) },
            new(1.5f)
            {
                Hips = new(0f, -0.02f, 0f), Look = new(0f, 0f, 0f), Waist = new(-10f, 0f, 0f),
                Arms = new(-0.30f, 0.05f, 0.62f) { Elbow = new(1f, 0.2f, 0f), Grip = 1f },
            },
            new(2.1f)
            {
                Waist = new(-16f, 0f, 0f), Look = new(-10f, 0f, 0f),
                Arms = new(0.62f, 0.12f, -0.20f) { Elbow = new(1f, -0.3f, -0.6f), Grip = 0.9f },
            },
            new(2.7f) { Waist = new(2f, 0f, 0f), Look = new(2f, 0f, 0f), Arms = AtEase with { Out = 0.24f } },
            new(3.4f) { Hips = new(0f, 0f, 0f), Waist = new(0f, 0f, 0f), Arms = AtEase },
        ],
    };

    /// <summary>A hand over the eyes, a look along the street.</summary>
    public static KeyframeClip LookOut => new("LookOut", 3.2f)
    {
        Overlap = 0.06f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f) { Arms = AtEase },
            new(0.6f)
            {
                Hips = new(0.04f, -0.03f, 0.02f), Waist = new(6f, 14f, 0f), Look = new(0f, 34f, 0f),
                RightArm = new(-0.04f, 0.34f, 0.34f) { Elbow = new(1f, -0.2f, 0.2f), Grip = 0.1f, Roll = 90f },
            },
            new(1.2f) { Look = new(2f, 40f, 0f) },
            new(1.9f) { Hips = new(-0.03f, -0.02f, 0.02f), Waist = new(6f, -16f, 0f), Look = new(0f, -36f, 0f) },
            new(2.5f)
            {
                Look = new(2f, -30f, 0f), RightArm = new(-0.04f, 0.34f, 0.34f) { Elbow = new(1f, -0.2f, 0.2f), Grip = 0.1f, Roll = 90f },
            },
            new(3.2f) { Hips = new(0f, 0f, 0f), Waist = new(0f, 0f, 0f), Look = new(0f, 0f, 0f), Arms = AtEase },
        ],
    };

    /// <summary>Arms folded, weight on one leg.</summary>
    public static KeyframeClip ArmsFolded => new("ArmsFolded", 4f)
    {
        Loops = true,
        Overlap = 0.1f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.05f, -0.02f, -0.02f), Pelvis = new(0f, -4f, 5f), Waist = new(-4f, 4f, -6f), Look = new(4f, 0f, 4f),
                LeftArm = new(-0.36f, -0.42f, 0.30f) { Elbow = new(1f, -0.8f, 0.1f), Roll = 40f },
                RightArm = new(-0.34f, -0.36f, 0.36f) { Elbow = new(1f, -0.8f, 0.1f), Roll = 40f },
                LeftLeg = Leg.Planted(0.09f, 0.07f) with { Turn = 22f, Knee = 0.4f }, RightLeg = Leg.Planted(0.02f, -0.03f),
            },
            new(2f) { Waist = new(-7f, 4f, -6f), Look = new(2f, 14f, 2f) },
        ],
    };

    /// <summary>Down on the heels, forearms on the knees.</summary>
    public static KeyframeClip Squat => new("Squat", 3.6f)
    {
        Loops = true,
        Overlap = 0.08f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.46f, -0.10f), Pelvis = new(16f, 0f, 0f), Waist = new(22f, 0f, 0f), Look = new(-20f, -16f, 0f),
                Arms = new(0.04f, -0.48f, 0.56f) { Grip = 0.3f }, Legs = Leg.Planted(0.13f, 0f) with { Turn = 30f },
            },
            new(1.2f) { Waist = new(19f, 4f, 0f), Look = new(-18f, 22f, 4f) },
            new(2.4f) { Waist = new(24f, 0f, 0f), Look = new(6f, 4f, 0f) },
        ],
    };

    /// <summary>Tells a long story with both hands.</summary>
    public static KeyframeClip Chat => new("Chat", 3.2f)
    {
        Loops = true,
        Overlap = 0.08f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.04f, -0.02f, 0f), Waist = new(-2f, 6f, -3f), Look = new(0f, 12f, 4f), LeftArm = AtEase,
                RightArm = new(0.16f, -0.34f, 0.46f) { Grip = 0f, Roll = 60f },
                LeftLeg = Leg.Planted(0.06f, 0.05f) with { Turn = 18f }, RightLeg = Leg.Planted(0.04f, -0.03f),
            },
            new(0.5f) { RightArm = new(0.34f, -0.12f, 0.46f) { Grip = 0f, Roll = 60f }, Look = new(-4f, 12f, -4f) },
            new(1.0f) { RightArm = new(0.12f, -0.36f, 0.44f) { Grip = 0f, Roll = 60f }, Look = new(6f, 4f, 0f) },
            new(1.6f)
            {
                Hips = new(-0.03f, -0.02f, 0f), Waist = new(2f, -8f, 3f), Look = new(-2f, -14f, -4f),
                Arms = new(0.36f, -0.20f, 0.42f) { Grip = 0f, Roll = 60f },
            },
            new(2.3f) { Arms = new(0.20f, -0.42f, 0.40f) { Grip = 0.2f, Roll = 40f }, Look = new(8f, -8f, 0f) },
        ],
    };

    public static KeyframeClip Stunned => new("Stunned", 1.8f)
    {
        Loops = true,
        Overlap = 0.12f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.06f, -0.14f, 0f), Pelvis = new(6f, 0f, -4f), Waist = new(20f, 8f, -8f), Look = new(34f, 0f, -18f),
                LeftArm = new(0.16f, -0.88f, 0.26f), RightArm = new(0.22f, -0.90f, 0.10f),
                LeftLeg = Leg.Planted(0.10f, 0.08f), RightLeg = Leg.Planted(0.12f, -0.06f) with { Turn = 24f },
            },
            new(0.45f) { Hips = new(0f, -0.17f, 0.05f), Waist = new(28f, 0f, 0f), Look = new(44f, 0f, 0f) },
            new(0.9f)
            {
                Hips = new(-0.06f, -0.14f, 0f), Pelvis = new(6f, 0f, 4f), Waist = new(20f, -8f, 8f), Look = new(32f, 0f, 18f),
                LeftArm = new(0.24f, -0.90f, 0.08f), RightArm = new(0.14f, -0.88f, 0.28f),
            },
            new(1.35f) { Hips = new(0f, -0.12f, -0.05f), Waist = new(8f, 0f, 0f), Look = new(14f, 0f, 0f) },
        ],
    };

    public static KeyframeClip Greet => new("Greet", 1.8f)
    {
        InterruptibleFrom = 0.8f,
        Keys =
        [
            new(0f) { Arms = AtEase },
            new(0.3f)
            {
                Waist = new(-2f, 0f, 4f), Look = new(-4f, 0f, 0f),
                RightArm = new(0.40f, 0.62f, 0.20f) { Elbow = new(1f, -0.4f, 0f), Grip = 0f, Roll = 60f },
            },
            new(0.52f) { RightArm = new(0.14f, 0.72f, 0.20f) { Elbow = new(1f, -0.4f, 0f), Grip = 0f, Roll = 60f } },
            new(0.74f) { RightArm = new(0.46f, 0.60f, 0.20f) { Elbow = new(1f, -0.4f, 0f), Grip = 0f, Roll = 60f } },
            new(0.96f) { RightArm = new(0.14f, 0.72f, 0.20f) { Elbow = new(1f, -0.4f, 0f), Grip = 0f, Roll = 60f } },
            new(1.2f)
            {
                Look = new(-2f, 0f, 0f), RightArm = new(0.42f, 0.60f, 0.20f) { Elbow = new(1f, -0.4f, 0f), Grip = 0f, Roll = 60f },
            },
            new(1.8f) { Waist = new(0f, 0f, 0f), Look = new(0f, 0f, 0f), RightArm = AtEase },
        ],
    };

    /// <summary>Both fists up, a hop for joy.</summary>
    public static KeyframeClip Cheer => new("Cheer", 0.9f)
    {
        Loops = true,
        Overlap = 0.03f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.14f, 0f), Pelvis = new(6f, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(-6f, 0f, 0f),
                Arms = new(0.20f, -0.10f, 0.40f) { Grip = 1f }, Legs = Leg.Planted(0.03f, 0f),
            },
            new(0.25f)
            {
                Hips = new(0f, 0.12f, 0f), Waist = new(-12f, 0f, 0f), Look = new(-18f, 0f, 0f),
                Arms = new(0.30f, 0.92f, 0.10f) { Grip = 1f }, Legs = Leg.Planted(0.04f, 0f, 0.10f) with { Heel = 40f },
            },
            new(0.5f)
            {
                Hips = new(0f, -0.16f, 0f), Waist = new(12f, 0f, 0f), Arms = new(0.24f, 0.30f, 0.34f) { Grip = 1f },
                Legs = Leg.Planted(0.03f, 0f),
            },
        ],
    };

    /// <summary>Sees a fight: a hand to the mouth, up on the toes, a finger that points, both hands on the head.</summary>
    public static KeyframeClip Spectate => new("Spectate", 4.4f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.02f, -0.03f, 0f), Waist = new(8f, 4f, 0f), Look = new(-4f, 4f, 0f), LeftArm = AtEase,
                RightArm = new(-0.14f, 0.16f, 0.30f) { Elbow = new(1f, -0.9f, 0.2f), Grip = 0.2f, Roll = 40f },
                LeftLeg = Leg.Planted(0.03f, 0.06f), RightLeg = Leg.Planted(0.03f, -0.06f),
            },
            new(1.2f)
            {
                Hips = new(-0.02f, 0.05f, 0.02f), Waist = new(2f, -10f, 0f), Look = new(-8f, -12f, 0f),
                LeftLeg = Leg.Planted(0.03f, 0.06f) with { Heel = 28f }, RightLeg = Leg.Planted(0.03f, -0.06f) with { Heel = 28f },
            },
            new(1.9f)
            {
                Hips = new(0f, -0.04f, 0.03f), Waist = new(10f, -14f, 0f), Look = new(0f, 0f, 0f),
                RightArm = new(0.04f, 0.04f, 0.95f) { Grip = 0.8f }, LeftLeg = Leg.Planted(0.03f, 0.06f),
                RightLeg = Leg.Planted(0.03f, -0.06f),
            },
            new(2.4f) { RightArm = new(0.08f, 0.12f, 0.92f) { Grip = 0.8f } },
            new(3.0f)
            {
                Hips = new(0f, -0.05f, -0.03f), Waist = new(-8f, 0f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(-0.02f, 0.42f, 0.14f) { Elbow = new(1f, 0f, 0.2f), Grip = 0.1f },
            },
            new(3.7f) { Waist = new(-2f, 8f, 0f), Look = new(6f, 8f, 5f) },
        ],
    };

    /// <summary>Sits on something knee-high, and eats what is in the right hand.</summary>
    public static KeyframeClip Lunch => new("Lunch", 4.4f)
    {
        Loops = true,
        Overlap = 0.08f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.44f, -0.1f), Pelvis = new(4f, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.1f, -0.62f, 0.44f) { Grip = 0.4f }, RightArm = new(-0.05f, -0.36f, 0.5f) { Grip = 0.9f },
                Legs = Leg.Planted(0.16f, 0.34f) with { Turn = 26f },
            },
            new(0.7f) { RightArm = new(-0.14f, 0.1f, 0.36f) { Grip = 0.9f }, Waist = new(14f, 0f, 0f), Look = new(10f, 0f, 0f) },
            new(1.1f) { RightArm = new(-0.1f, 0.06f, 0.42f) { Grip = 0.9f }, Look = new(-6f, 0f, 0f) },
            new(1.8f) { RightArm = new(-0.05f, -0.36f, 0.5f) { Grip = 0.9f }, Waist = new(6f, 6f, 0f), Look = new(2f, 28f, 3f) },
            new(2.2f) { Look = new(8f, 26f, 3f) },
            new(2.6f) { Look = new(2f, 20f, 0f) },
            new(3.4f) { Waist = new(6f, -6f, 0f), Look = new(4f, -24f, -3f) },
        ],
    };

    /// <summary>Hands over the ears, shaking the head.</summary>
    public static KeyframeClip CoverEars => new("CoverEars", 1.6f)
    {
        Loops = true,
        Overlap = 0.06f,
        InterruptibleFrom = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.12f, -0.02f), Pelvis = new(6f, 0f, 0f), Waist = new(20f, 0f, 4f), Look = new(24f, -14f, 4f),
                Arms = new(0.02f, 0.26f, 0.06f) { Elbow = new(1f, 0.2f, 0.3f), Grip = 0.1f },
                Legs = Leg.Planted(0.05f, 0f) with { Turn = 10f },
            },
            new(0.8f) { Waist = new(22f, 0f, -4f), Look = new(22f, 14f, -4f) },
        ],
    };
}
