using System.Numerics;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Gestures for cutscenes, on any body.</summary>
internal static class ActingClips
{
    /// <summary>When the knee hits the ground in <see cref="Collapse"/>.</summary>
    public const float KneeHits = 0.9f;

    /// <summary>Where a parcel lies, from the chest, while <see cref="Carry"/> or <see cref="Read"/> holds it.</summary>
    public static readonly Vector3 InHands = new(0f, -0.13f, 0.36f);

    private static readonly Arm Loose = new(0.2f, -0.92f, 0.06f) { Roll = 20f };
    private static readonly Arm OnHip = new(0.34f, -0.70f, 0.06f) { Elbow = new(1f, 0.1f, -0.5f), Grip = 0.9f, Wrist = 30f };
    private static readonly Arm Holding = new(0.02f, -0.52f, 0.52f) { Grip = 0.15f };
    private static readonly Arm AtEar = new(0.03f, 0.24f, 0.03f) { Elbow = new(0.8f, -1f, 0.5f), Grip = 0.6f };

    private static readonly PoseKey OnOneKnee = new(0f)
    {
        Hips = new(0f, -0.46f, -0.05f), Pelvis = new(12f, 0f, 0f), Waist = new(26f, 0f, 0f), Look = new(16f, 0f, 8f),
        LeftArm = new(0.05f, -0.62f, 0.42f), RightArm = new(0.26f, -0.9f, 0.16f),
        LeftLeg = Leg.Planted(0.08f, 0.3f), RightLeg = Leg.Planted(0.06f, -0.42f) with { Heel = 65f },
    };

    private static readonly PoseKey Kneeling = new(0f)
    {
        Hips = new(0f, -0.47f, -0.04f), Pelvis = new(-6f, 0f, 0f), Legs = Leg.Planted(0.08f, -0.44f) with { Heel = 70f },
    };

    /// <summary>One open hand weighs the words.</summary>
    public static KeyframeClip Talk => Gesture(
        "Talk", 2.6f,
        Stand(0f) with { RightArm = Palm(0.2f, -0.5f, 0.45f), LeftArm = OnHip, Look = new(2f, 0f, 3f) },
        new(0.45f) { RightArm = Palm(0.42f, -0.34f, 0.5f), Waist = new(3f, 6f, 0f), Look = new(7f, 2f, 0f) },
        new(0.9f) { RightArm = Palm(0.3f, -0.5f, 0.46f), Look = new(-4f, -3f, -4f) },
        new(1.4f) { RightArm = Palm(0.08f, -0.3f, 0.58f), Waist = new(-3f, -5f, 0f), Look = new(6f, 0f, 0f) },
        new(2f) { RightArm = Palm(0.24f, -0.54f, 0.42f), Look = new(-2f, 3f, 4f) });

    /// <summary>A hand at the ear, for the radio or the phone.</summary>
    public static KeyframeClip Listen => Gesture(
        "Listen", 3f,
        Stand(0f) with { RightArm = AtEar, LeftArm = OnHip, Look = new(4f, 6f, -8f), Waist = new(-2f, 4f, -3f) },
        new(1.2f) { Look = new(9f, 2f, -8f) },
        new(1.6f) { Look = new(0f, -6f, -5f), Waist = new(-5f, 0f, -1f) });

    public static KeyframeClip LookUp => Gesture(
        "LookUp", 2.4f,
        Stand(0f) with { RightArm = AtEar, LeftArm = Loose, Look = new(-48f, 0f, 0f), Waist = new(-16f, 0f, 0f) },
        new(1.2f) { Look = new(-52f, 8f, 0f) });

    public static KeyframeClip Shrug => Gesture(
        "Shrug", 2.4f,
        Stand(0f) with { Arms = Palm(0.4f, -0.55f, 0.35f), Look = new(0f, 0f, 4f) },
        new(0.4f) { Arms = Palm(0.56f, -0.38f, 0.35f) with { Shrug = 1f }, Look = new(-4f, 0f, 13f), Waist = new(-5f, 0f, 0f) },
        new(1.4f) { Arms = Palm(0.52f, -0.42f, 0.35f) with { Shrug = 0.8f }, Look = new(-2f, 0f, 10f) });

    public static KeyframeClip Point => Gesture(
        "Point", 1.6f,
        Stand(0f) with { RightArm = new(0.08f, 0f, 0.96f) { Grip = 0.7f, Roll = 70f }, LeftArm = OnHip, Waist = new(6f, -16f, 0f) },
        new(0.5f) { RightArm = new(0.12f, 0.1f, 0.72f) { Grip = 0.7f, Roll = 70f }, Waist = new(0f, -8f, 0f), Look = new(-4f, 0f, 0f) },
        new(0.75f) { RightArm = new(0.08f, 0f, 0.98f) { Grip = 0.7f, Roll = 70f }, Waist = new(8f, -18f, 0f), Look = new(5f, 0f, 0f) });

    /// <summary>Arms wide, chest out: all this is mine.</summary>
    public static KeyframeClip Boast => Gesture(
        "Boast", 1.4f,
        Stand(0f) with { Arms = Palm(0.86f, 0.1f, 0.25f), Waist = new(-12f, 0f, 0f), Look = new(-10f, 0f, 0f) },
        new(0.7f) { Arms = Palm(0.84f, 0.3f, 0.16f), Waist = new(-17f, 0f, 0f), Look = new(-16f, 0f, 0f), Hips = new(0f, 0f, 0.03f) });

    /// <summary>On one knee, out of breath.</summary>
    public static KeyframeClip Slump => Gesture(
        "Slump", 1.8f, OnOneKnee, new(0.9f) { Waist = new(17f, 0f, 0f), Look = new(2f, 4f, 5f) });

    /// <summary>Reels, and comes down on one knee at <see cref="KneeHits"/>, as <see cref="Slump"/> goes on.</summary>
    public static KeyframeClip Collapse => new("Acting.Collapse", 1.45f)
    {
        Keys =
        [
            Stand(0f) with
            {
                Hips = new(-0.04f, -0.18f, -0.06f), Waist = new(28f, 14f, 6f), Look = new(-6f, 10f, 10f),
                LeftArm = new(0.5f, -0.55f, 0.3f), RightArm = new(0.5f, -0.7f, 0f),
            },
            new(0.52f)
            {
                Hips = new(0.06f, -0.2f, 0.02f), Waist = new(36f, -10f, -6f), Look = new(20f, -6f, -10f),
                LeftArm = new(0.25f, -0.8f, 0.3f), RightArm = new(0.3f, -0.85f, 0.2f),
            },
            OnOneKnee with
            {
                Time = KneeHits, IsSharp = true, Hips = new(0f, -0.5f, -0.05f), Waist = new(38f, 0f, 0f), Look = new(30f, 0f, 8f),
            },
            OnOneKnee with { Time = 1.45f },
        ],
    };

    /// <summary>On both knees, and the world goes round.</summary>
    public static KeyframeClip KneelDizzy => Gesture(
        "KneelDizzy", 3.2f,
        Kneeling with
        {
            Waist = new(-6f, 0f, -6f),
            Look = new(10f, -14f, -16f),
            LeftArm = new(0.34f, -0.86f, 0.1f),
            RightArm = new(0.3f, -0.8f, 0.3f),
        },
        new(0.8f) { Waist = new(2f, 6f, 2f), Look = new(24f, 0f, 0f) },
        new(1.6f) { Waist = new(-4f, 0f, 9f), Look = new(6f, 16f, 18f), RightArm = new(0.4f, -0.6f, 0.5f) { Grip = 0.1f } },
        new(2.4f) { Waist = new(-14f, -4f, 0f), Look = new(-20f, 0f, 4f) });

    /// <summary>Signs what she holds, on both knees.</summary>
    public static KeyframeClip KneelAndSign => Gesture(
        "KneelAndSign", 0.6f,
        Kneeling with
        {
            LeftArm = Holding,
            RightArm = new(-0.14f, -0.3f, 0.62f) { Grip = 0.8f },
            Look = new(24f, 0f, 6f),
            Waist = new(6f, 0f, 3f),
        },
        new(0.3f) { RightArm = new(0.06f, -0.36f, 0.66f) { Grip = 0.8f, Wrist = 20f }, Look = new(20f, 6f, -4f) });

    public static KeyframeClip Carry => Gesture(
        "Carry", 3f, Stand(0f) with { Arms = Holding, Look = new(0f, 0f, 0f) },
        new(1.5f) { Waist = new(-3f, 0f, 0f), Look = new(3f, 3f, 4f) });

    public static KeyframeClip Read => Gesture(
        "Read", 3.2f,
        Stand(0f) with { Arms = Holding, Look = new(26f, -6f, 0f), Waist = new(2f, 0f, 0f) },
        new(1f) { Look = new(26f, 8f, 6f) },
        new(1.6f) { Look = new(2f, 0f, 8f), Waist = new(-4f, 0f, 0f) },
        new(2.8f) { Look = new(0f, 0f, 4f) });

    public static KeyframeClip Sign => Gesture(
        "Sign", 0.5f,
        Stand(0f) with
        {
            LeftArm = Holding,
            RightArm = new(-0.14f, -0.3f, 0.62f) { Grip = 0.8f },
            Look = new(24f, 0f, 0f),
            Waist = new(10f, 0f, 0f),
        },
        new(0.25f) { RightArm = new(0.06f, -0.36f, 0.66f) { Grip = 0.8f, Wrist = 20f } });

    /// <summary>Hands folded, eyes down, and then up again.</summary>
    public static KeyframeClip Confide => Gesture(
        "Confide", 4f,
        Stand(0f) with
        {
            Arms = new(-0.22f, -0.72f, 0.34f) { Elbow = new(1f, -0.5f, -0.2f) },
            Look = new(16f, -10f, 4f),
            Waist = new(5f, 0f, 0f),
        },
        new(1.2f) { Look = new(14f, -6f, 6f) },
        new(1.9f) { Look = new(-6f, 0f, 3f), Waist = new(0f, 0f, 0f) },
        new(3.3f) { Look = new(-4f, 3f, -3f) });

    /// <summary>Shoots a strand ahead at 0.15 s and hauls it in at 0.7 s.</summary>
    public static KeyframeClip Reel => new("Acting.Reel", 1.1f)
    {
        Keys =
        [
            Stand(0f) with { RightArm = new(0.2f, -0.2f, 0.3f), LeftArm = Loose },
            new(0.15f)
            {
                IsSharp = true, Hips = new(0f, -0.14f, 0.1f), Waist = new(18f, -26f, 0f), Look = new(8f, 0f, 0f),
                RightArm = new(0.05f, 0f, 0.99f) { Grip = 0f }, LeftArm = new(0.6f, -0.3f, -0.5f),
                LeftLeg = Leg.Planted(0.12f, -0.22f) with { Heel = 25f }, RightLeg = Leg.Planted(0.1f, 0.26f),
            },
            new(0.55f) { RightArm = new(0.05f, -0.1f, 0.97f) { Grip = 1f }, Waist = new(22f, -26f, 0f) },
            new(0.75f) { Hips = new(0f, -0.1f, -0.12f), Waist = new(-14f, 24f, 0f), RightArm = new(0.35f, 0.1f, -0.05f) { Grip = 1f } },
            Stand(1.1f) with { Arms = Holding, Waist = default(Vector3) },
        ],
    };

    private static Arm Palm(float outward, float up, float ahead) => new(outward, up, ahead) { Grip = 0.1f, Roll = -60f };

    private static PoseKey Stand(float time) => new(time)
    {
        Hips = new(0f, -0.02f, 0f), LeftLeg = Leg.Planted(0.08f, 0.05f) with { Turn = 14f }, RightLeg = Leg.Planted(0.08f, -0.05f),
    };

    private static KeyframeClip Gesture(string name, float length, params PoseKey[] keys) =>
        new($"Acting.{name}", length) { Loops = true, Overlap = 0.06f, Keys = keys };
}
