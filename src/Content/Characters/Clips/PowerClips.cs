using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>The heroes' special moves.</summary>
public static class PowerClips
{
    private const string Hit = "check4Hit";

    private static readonly Leg LeadFoot = Leg.Planted(0.06f, 0.22f);
    private static readonly Leg RearFoot = Leg.Planted(0.08f, -0.26f) with { Turn = 42f, Heel = 10f };

    /// <summary>Up into the air and down with both fists: the street breaks.</summary>
    public static KeyframeClip GroundSlam => new("GroundSlam", 1.3f)
    {
        Events = [new(0.12f, "startJump"), new(0.62f, Hit)],
        InterruptibleFrom = 1.0f,
        ClampsToGround = true,
        Keys =
        [
            Ready(0f),
            new(0.12f)
            {
                Hips = new(0f, -0.36f, 0f), Pelvis = new(20f, 0f, 0f), Waist = new(24f, 0f, 0f), Look = new(-10f, 0f, 0f),
                Arms = new(0.30f, -0.60f, -0.60f) { Grip = 1f }, Legs = Leg.Planted(0.06f, 0f) with { Heel = 16f },
            },
            new(0.36f)
            {
                Hips = new(0f, 0.55f, 0.10f), Pelvis = new(-4f, 0f, 0f), Waist = new(-34f, 0f, 0f), Look = new(10f, 0f, 0f),
                Arms = new(-0.06f, 0.72f, -0.42f) { Elbow = new(1f, 0.2f, 0.4f), Grip = 1f },
                LeftLeg = Leg.Free(0.10f, -0.70f, -0.50f), RightLeg = Leg.Free(0.10f, -0.60f, -0.58f),
            },
            new(0.48f)
            {
                Hips = new(0f, 0.50f, 0.14f), Waist = new(-38f, 0f, 0f), Look = new(24f, 0f, 0f),
                Arms = new(-0.06f, 0.80f, -0.20f) { Elbow = new(1f, 0.2f, 0.4f), Grip = 1f },
            },
            new(0.56f) { Arms = new(-0.06f, 0.30f, 0.92f) { Grip = 1f } },
            new(0.62f)
            {
                IsSharp = true, Hips = new(0f, -0.58f, 0.10f), Pelvis = new(34f, 0f, 0f), Waist = new(52f, 0f, 0f), Look = new(34f, 0f, 0f),
                Arms = new(-0.06f, -0.88f, 0.42f) { Grip = 1f }, LeftLeg = Leg.Planted(0.14f, 0.24f),
                RightLeg = Leg.Planted(0.12f, -0.18f) with { Heel = 46f },
            },
            new(0.90f) { Hips = new(0f, -0.54f, 0.09f), Waist = new(46f, 0f, 0f), Look = new(6f, 0f, 0f) },
            Ready(1.3f),
        ],
    };

    /// <summary>The shoulder first, the whole weight behind it.</summary>
    public static KeyframeClip ShoulderCharge => new("ShoulderCharge", 0.85f)
    {
        Events = [new(0.30f, Hit)],
        InterruptibleFrom = 0.6f,
        Keys =
        [
            Ready(0f),
            new(0.16f)
            {
                Hips = new(0f, -0.22f, -0.14f), Pelvis = new(8f, 30f, 0f), Waist = new(14f, 20f, 0f), Look = new(0f, 0f, 0f),
                LeftArm = new(-0.20f, -0.20f, 0.30f) { Grip = 1f }, RightArm = new(0.30f, -0.55f, -0.20f) { Grip = 1f },
                RightLeg = RearFoot,
            },
            new(0.30f)
            {
                IsSharp = true, Hips = new(0f, -0.26f, 0.28f), Pelvis = new(24f, 60f, 0f), Waist = new(16f, 26f, -10f),
                Look = new(8f, 4f, 0f),
                LeftArm = new(-0.26f, -0.30f, 0.26f) { Elbow = new(1f, 0f, 0.6f), Grip = 1f },
                RightArm = new(0.40f, -0.70f, -0.30f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.06f, 0.56f) with { Turn = 10f },
                RightLeg = Leg.Planted(0.06f, -0.24f) with { Heel = 50f, Turn = 20f },
            },
            new(0.46f) { Hips = new(0f, -0.24f, 0.30f), Waist = new(20f, 20f, -10f) },
            Ready(0.85f),
        ],
    };

    /// <summary>A flat throw out of a full turn of the shoulders, as with a discus.</summary>
    public static KeyframeClip ThrowShield => new("ThrowShield", 0.8f)
    {
        Events = [new(0.34f, "shieldStartMove"), new(0.34f, "throw")],
        InterruptibleFrom = 0.55f,
        Overlap = 0.04f,
        Keys =
        [
            Ready(0f),
            new(0.20f)
            {
                Hips = new(-0.04f, -0.20f, -0.06f), Pelvis = new(6f, -30f, 0f), Waist = new(16f, -56f, 0f), Look = new(4f, -4f, 0f),
                RightArm = new(-0.74f, -0.18f, 0.26f) { Grip = 0.9f, Roll = 60f }, LeftArm = new(0.45f, -0.40f, -0.35f) { Grip = 0.4f },
                RightLeg = Leg.Planted(0f, 0.20f), LeftLeg = Leg.Planted(0.10f, -0.18f) with { Heel = 20f, Turn = 30f },
            },
            new(0.34f)
            {
                IsSharp = true, Hips = new(0.06f, -0.16f, 0.10f), Pelvis = new(4f, 24f, 0f), Waist = new(4f, 40f, 0f),
                Look = new(2f, 0f, 0f),
                RightArm = new(0.40f, 0.02f, 0.90f) { Grip = 0f, Roll = 80f }, LeftArm = new(0.40f, -0.70f, 0.10f),
                RightLeg = Leg.Planted(0.04f, 0.42f), LeftLeg = Leg.Planted(0.10f, -0.18f) with { Heel = 44f, Turn = 20f },
            },
            new(0.46f) { Waist = new(2f, 56f, 0f), RightArm = new(0.94f, -0.08f, 0.20f) { Grip = 0f, Roll = 80f } },
            Ready(0.8f),
        ],
    };

    /// <summary>Both palms push something unseen ahead.</summary>
    public static KeyframeClip Cast => new("Cast", 0.85f)
    {
        Events = [new(0.36f, Hit), new(0.36f, "shoot")],
        InterruptibleFrom = 0.62f,
        Overlap = 0.04f,
        Keys =
        [
            Ready(0f),
            new(0.24f)
            {
                Hips = new(0f, -0.14f, -0.10f), Pelvis = new(0f, 26f, 0f), Waist = new(-6f, 22f, 0f), Look = new(0f, 0f, 0f),
                LeftArm = new(-0.24f, -0.26f, 0.22f) { Grip = 0.1f, Wrist = -50f },
                RightArm = new(0.18f, -0.16f, -0.14f) { Elbow = new(0.5f, 1f, -1f), Grip = 0.1f, Wrist = -50f },
            },
            new(0.36f)
            {
                IsSharp = true, Hips = new(0f, -0.18f, 0.16f), Pelvis = new(8f, 0f, 0f), Waist = new(14f, -4f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(-0.04f, 0.04f, 0.96f) { Grip = 0f, Wrist = -80f }, LeftLeg = Leg.Planted(0.06f, 0.44f),
                RightLeg = RearFoot with { Heel = 30f },
            },
            new(0.56f) { Arms = new(0.04f, 0.06f, 0.92f) { Grip = 0f, Wrist = -80f }, Waist = new(8f, 0f, 0f) },
            Ready(0.85f),
        ],
    };

    /// <summary>Strands fly out, catch, and the arms tear back what they hold.</summary>
    public static KeyframeClip Yank => new("Yank", 0.95f)
    {
        Events = [new(0.16f, "spawnWeb"), new(0.46f, Hit), new(0.60f, "despawnWeb")],
        InterruptibleFrom = 0.72f,
        Keys =
        [
            Ready(0f),
            new(0.16f)
            {
                IsSharp = true, Hips = new(0f, -0.12f, 0.10f), Pelvis = new(6f, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(-0.04f, 0.08f, 0.96f) { Grip = 0.1f, Wrist = -35f, Roll = 60f },
            },
            new(0.32f) { Arms = new(-0.02f, 0f, 0.90f) { Grip = 1f, Roll = 30f }, Hips = new(0f, -0.20f, 0.06f) },
            new(0.46f)
            {
                IsSharp = true, Hips = new(0.03f, -0.28f, -0.18f), Pelvis = new(-4f, 40f, 0f), Waist = new(-8f, 34f, 0f),
                Look = new(4f, 0f, 0f),
                LeftArm = new(-0.10f, -0.30f, 0.40f) { Grip = 1f },
                RightArm = new(0.35f, -0.45f, -0.40f) { Elbow = new(0.6f, 0.2f, -1f), Grip = 1f },
                LeftLeg = Leg.Planted(0.06f, 0.30f) with { Heel = -8f }, RightLeg = Leg.Planted(0.12f, -0.34f) with { Turn = 50f },
            },
            new(0.62f) { Waist = new(-4f, 42f, 0f), Hips = new(0.03f, -0.24f, -0.16f) },
            Ready(0.95f),
        ],
    };

    /// <summary>Round and round with something heavy on a strand, then let go.</summary>
    public static KeyframeClip HammerThrow => new("HammerThrow", 1.3f)
    {
        Events = [new(0.10f, "spawnWeb"), new(0.86f, "throw"), new(0.86f, Hit), new(0.90f, "despawnWeb")],
        InterruptibleFrom = 1.1f,
        Overlap = 0.02f,
        Keys =
        [
            Ready(0f) with { BodyRotation = new(0f, 0f, 0f) },
            new(0.14f)
            {
                Hips = new(0f, -0.24f, -0.10f), BodyRotation = new(-8f, 0f, 0f), Pelvis = new(-4f, 0f, 0f), Waist = new(4f, 20f, 0f),
                Arms = new(-0.16f, -0.16f, 0.94f) { Grip = 1f }, LeftLeg = Circling(0.05f), RightLeg = Circling(-0.05f),
            },
            new(0.50f)
            {
                Hips = new(0f, -0.22f, 0f), BodyRotation = new(-12f, 190f, 0f), LeftLeg = Circling(-0.10f), RightLeg = Circling(0.12f),
            },
            new(0.86f)
            {
                IsSharp = true, Hips = new(0f, -0.14f, 0.06f), BodyRotation = new(0f, 360f, 0f), Pelvis = new(0f, -10f, 0f),
                Waist = new(-10f, -30f, 0f), Look = new(-4f, 0f, 0f),
                Arms = new(-0.10f, 0.30f, 0.92f) { Grip = 0f }, LeftLeg = LeadFoot, RightLeg = RearFoot with { Heel = 20f },
            },
            new(1.0f) { Arms = new(-0.30f, 0.35f, 0.80f) { Grip = 0f }, Waist = new(-4f, -46f, 0f) },
            Ready(1.3f),
        ],
    };

    /// <summary>A leap with the knee ahead.</summary>
    public static KeyframeClip FlyingKnee => new("FlyingKnee", 0.75f)
    {
        Events = [new(0.08f, "startJump"), .. MeleeClips.HitEvents(0.32f)],
        InterruptibleFrom = 0.6f,
        ClampsToGround = true,
        Keys =
        [
            Ready(0f),
            new(0.06f)
            {
                Hips = new(0f, -0.22f, 0.06f), Pelvis = new(24f, 0f, 0f), Waist = new(20f, 0f, 0f),
                Arms = new(0.20f, -0.60f, -0.40f) { Elbow = new(1f, 0f, -0.5f), Grip = 0.8f }, RightLeg = RearFoot with { Heel = 40f },
            },
            new(0.19f)
            {
                Hips = new(0f, 0.55f, 0.05f), Pelvis = new(26f, 10f, 0f), Waist = new(8f, 0f, 0f), Look = new(12f, 0f, 0f),
                LeftArm = new(0.20f, 0.10f, 0.70f) { Grip = 1f }, RightArm = new(0.45f, -0.30f, -0.60f) { Grip = 1f },
                LeftLeg = Leg.Free(0.05f, -0.50f, 0.20f) with { Heel = 30f },
                RightLeg = Leg.Free(0.05f, -0.62f, -0.62f) with { Heel = 50f },
            },
            new(0.32f)
            {
                IsSharp = true, Hips = new(0f, 0.36f, 0.30f), Pelvis = new(-14f, -16f, 0f), Waist = new(6f, 8f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.10f, 0.20f, 0.60f) { Grip = 1f }, RightArm = new(0.35f, -0.70f, -0.35f) { Grip = 1f },
                LeftLeg = Leg.Free(0.05f, -0.92f, -0.25f), RightLeg = Leg.Free(0.02f, -0.30f, 0.50f) with { Heel = 45f },
            },
            new(0.50f)
            {
                Hips = new(0f, -0.18f, 0.10f), Pelvis = new(8f, 0f, 0f), Waist = new(16f, 0f, 0f),
                LeftLeg = Leg.Planted(0.05f, -0.10f) with { Heel = 20f }, RightLeg = Leg.Planted(0.05f, 0.28f),
            },
            Ready(0.75f),
        ],
    };

    /// <summary>A foot that goes round with the body.</summary>
    private static Leg Circling(float ahead) => Leg.Free(0.16f, -0.84f, ahead + 0.16f) with { Heel = 4f };

    internal static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.09f, 0f),
        Pelvis = new(4f, 16f, 0f),
        Waist = new(8f, -6f, 0f),
        Look = new(2f, 0f, 0f),
        LeftArm = new(0.04f, -0.32f, 0.46f) { Grip = 0.8f },
        RightArm = new(0.08f, -0.34f, 0.34f) { Grip = 0.8f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
