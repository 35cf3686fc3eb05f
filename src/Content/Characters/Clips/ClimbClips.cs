using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Wall climbing. The wall is the clips' ground plane, with the head pointing in the direction of travel.</summary>
public static class ClimbClips
{
    /// <summary>The events that pin a limb to the wall and set it free again.</summary>
    private static ClipEvent Grab(float time, string limb) => new(time, "attach" + limb);

    private static ClipEvent Free(float time, string limb) => new(time, "free" + limb);

    public static KeyframeClip Cling => new("Cling", 2.4f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys = [Clinging(0f), new(1.2f) { Hips = new(0f, -0.70f, -0.02f), Waist = new(-12f, 2f, 0f), Look = new(-30f, 10f, 0f) }],
    };

    /// <summary>Opposite hand and foot reach together.</summary>
    public static KeyframeClip Crawl => new("Crawl", 0.8f)
    {
        Loops = true,
        Overlap = 0.02f,
        Ground = new(0f, 0f, 1.1f),
        Events =
        [
            Free(0.02f, "LeftHand"), Free(0.04f, "RightFoot"), Grab(0.36f, "LeftHand"), Grab(0.38f, "RightFoot"),
            Free(0.42f, "RightHand"), Free(0.44f, "LeftFoot"), Grab(0.76f, "RightHand"), Grab(0.78f, "LeftFoot"),
        ],
        Keys =
        [
            Clinging(0f) with
            {
                Pelvis = new(0f, -10f, 8f), Waist = new(-12f, 18f, 6f),
                LeftArm = Hand(-0.05f), RightArm = Hand(0.58f), LeftLeg = Foot(0.10f), RightLeg = Foot(-0.42f),
            },
            new(0.2f)
            {
                LeftArm = Hand(0.30f, 0.16f), RightArm = Hand(0.27f), LeftLeg = Foot(-0.16f), RightLeg = Foot(-0.12f, 0.14f),
                Hips = new(0.03f, -0.68f, 0f),
            },
            new(0.4f)
            {
                Pelvis = new(0f, 10f, -8f), Waist = new(-12f, -18f, -6f), Hips = new(0f, -0.70f, 0f),
                LeftArm = Hand(0.58f), RightArm = Hand(-0.05f), LeftLeg = Foot(-0.42f), RightLeg = Foot(0.10f),
            },
            new(0.6f)
            {
                LeftArm = Hand(0.27f), RightArm = Hand(0.30f, 0.16f), LeftLeg = Foot(-0.12f, 0.14f), RightLeg = Foot(-0.16f),
                Hips = new(-0.03f, -0.68f, 0f),
            },
        ],
    };

    /// <summary>Up over the edge: hands on top, a knee after them, then standing.</summary>
    public static KeyframeClip ClimbOver => new("ClimbOver", 0.95f)
    {
        InterruptibleFrom = 0.75f,
        Overlap = 0.02f,
        ClampsToGround = true,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.55f, -0.30f), Pelvis = new(10f, 0f, 0f), Waist = new(16f, 0f, 0f), Look = new(-20f, 0f, 0f),
                Arms = new(0.10f, 0.25f, 0.75f) { Grip = 0.2f }, Legs = Leg.Free(0.10f, -0.75f, 0.10f),
            },
            new(0.28f)
            {
                Hips = new(0f, -0.30f, -0.14f), Pelvis = new(30f, 0f, 0f), Waist = new(30f, 0f, 0f), Look = new(0f, 0f, 0f),
                Arms = new(0.15f, -0.85f, 0.30f) { Grip = 0f }, LeftLeg = Leg.Free(0.12f, -0.45f, 0.45f) with { Heel = 10f },
                RightLeg = Leg.Free(0.08f, -0.85f, -0.10f),
            },
            new(0.55f)
            {
                Hips = new(0f, -0.48f, 0f), Pelvis = new(24f, 0f, 0f), Waist = new(26f, 0f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.20f, -0.70f, 0.30f), RightArm = new(0.20f, -0.88f, 0.20f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.05f, 0.18f), RightLeg = Leg.Planted(0.06f, -0.20f) with { Heel = 45f },
            },
            new(0.95f)
            {
                Hips = new(0f, -0.03f, 0f), Pelvis = new(3f, 0f, 0f), Waist = new(3f, 0f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(0.18f, -0.92f, 0.05f), LeftLeg = Leg.Planted(0.03f, 0.06f), RightLeg = Leg.Planted(0.03f, -0.06f),
            },
        ],
    };

    /// <summary>By both hands from an edge, feet against the wall.</summary>
    public static KeyframeClip Hang => new("Hang", 2f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0f, -0.16f), BodyRotation = new(-8f, 0f, 0f), Waist = new(8f, 0f, 0f), Look = new(-26f, 0f, 0f),
                Arms = new(0.04f, 0.82f, 0.42f) { Elbow = new(1f, -0.2f, 0f), Grip = 0.7f },
                LeftLeg = Leg.Free(0.10f, -0.62f, 0.34f) with { Heel = 10f, Knee = 0.4f },
                RightLeg = Leg.Free(0.10f, -0.80f, 0.24f) with { Heel = 15f, Knee = 0.4f },
            },
            new(1f) { Hips = new(0f, -0.02f, -0.17f), Look = new(-20f, 20f, 0f) },
        ],
    };

    private static Leg Foot(float ahead, float up = 0f) =>
        Leg.Planted(0.24f, ahead - 0.30f, up) with { Heel = 30f, Turn = 40f, Knee = 1.1f };

    /// <summary>The climber lies on the wall: toward its head is where it goes, ahead of its chest is the wall.</summary>
    private static Arm Hand(float forward, float off = 0f) =>
        new(0.42f, forward, 0.52f - off) { Elbow = new(1f, 0.1f, -0.8f), Grip = 0.05f, Roll = 40f, Wrist = -45f };

    private static PoseKey Clinging(float time) => new(time)
    {
        Hips = new(0f, -0.71f, 0f),
        BodyRotation = new(80f, 0f, 0f),
        Waist = new(-10f, 0f, 0f),
        Look = new(-34f, 0f, 0f),
        LeftArm = Hand(0.45f),
        RightArm = Hand(0.20f),
        LeftLeg = Foot(-0.10f),
        RightLeg = Foot(-0.30f),
    };
}
