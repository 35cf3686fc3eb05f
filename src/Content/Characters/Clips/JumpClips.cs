using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Effects;

namespace Skyline.Content.Characters.Clips;

/// <summary>Jumps, falls and landings.</summary>
public static class JumpClips
{
    /// <summary>Swept back like a wing, the elbow above the hand.</summary>
    internal static readonly Arm Swept = new(0.60f, -0.28f, -0.52f) { Elbow = new(0.6f, 1f, -0.2f), Grip = 0.25f };

    /// <summary>Bent before the chest, ready to throw or to catch.</summary>
    internal static readonly Arm Ready = new(0.34f, 0.02f, 0.56f) { Elbow = new(1f, -0.5f, -0.3f), Grip = 0.6f };

    /// <summary>The push is quick, for the body leaves the ground at once; one knee carries it up and it gathers at the top.</summary>
    public static KeyframeClip Jump => new("Jump", 0.6f)
    {
        HoldsLastPose = true,
        Overlap = 0.015f,
        Events = [Sounds.Jump.At(0f)],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.16f, 0f), BodyRotation = new(0f, 0f, 0f), Pelvis = new(14f, 0f, 0f), Waist = new(18f, 0f, 0f),
                Look = new(-6f, 0f, 0f), LeftArm = Ready with { Up = -0.55f, Ahead = 0.1f }, RightArm = Swept with { Up = -0.6f },
                LeftLeg = Leg.Free(0.04f, -0.82f, 0.04f), RightLeg = Leg.Free(0.04f, -0.82f, -0.04f),
            },
            new(0.2f)
            {
                Hips = new(0f, 0.06f, 0f), BodyRotation = new(12f, 14f, -7f), Pelvis = new(0f, -12f, 0f), Waist = new(-14f, 22f, -6f),
                Look = new(-26f, -12f, 0f),
                LeftArm = new(0.30f, 0.74f, 0.42f) { Elbow = Ready.Elbow, Grip = 1f }, RightArm = Swept with { Up = -0.6f },
                LeftLeg = Leg.Free(0.05f, -0.95f, -0.26f) with { Heel = 62f },
                RightLeg = Leg.Free(0.10f, -0.36f, 0.28f) with { Heel = 40f, Knee = 0.45f },
            },
            Gathered(0.6f),
        ],
    };

    /// <summary>Knees and arms gather for a jump; no longer than it takes to see it.</summary>
    public static KeyframeClip TakeOff => new("TakeOff", 0.07f)
    {
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.10f, 0f), Pelvis = new(8f, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(-4f, 0f, 0f),
                Arms = new(0.18f, -0.80f, -0.25f) { Grip = 0.6f }, Legs = Leg.Planted(0.03f, 0f) with { Heel = 10f },
            },
            new(0.07f)
            {
                Hips = new(0f, -0.24f, 0f), Pelvis = new(16f, 0f, 0f), Waist = new(20f, 0f, 0f), Look = new(-6f, 0f, 0f),
                Arms = new(0.18f, -0.66f, -0.50f) { Grip = 0.6f }, Legs = Leg.Planted(0.03f, 0f) with { Heel = 28f },
            },
        ],
    };

    /// <summary>A second jump in the air turns the body over forward.</summary>
    public static KeyframeClip Somersault => new("Somersault", 0.66f)
    {
        HoldsLastPose = true,
        Overlap = 0f,
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0f, 0f), BodyRotation = new(0f, 0f, 0f), Waist = new(-10f, 0f, 0f), Look = new(-10f, 0f, 0f),
                Arms = new(0.25f, 0.75f, 0.45f), Legs = Leg.Free(0.05f, -0.92f, -0.15f),
            },
            new(0.16f)
            {
                BodyRotation = new(80f, 0f, 0f), Waist = new(48f, 0f, 0f), Look = new(40f, 0f, 0f),
                Arms = new(0.05f, -0.55f, 0.40f) { Grip = 0.8f }, Legs = Leg.Free(0.08f, -0.35f, 0.30f) with { Heel = 20f },
            },
            new(0.42f) { BodyRotation = new(285f, 0f, 0f), Waist = new(46f, 0f, 0f), Look = new(30f, 0f, 0f) },
            Gathered(0.66f) with { BodyRotation = new(382f, 24f, -10f) },
        ],
    };

    /// <summary>The first moments of a fall: leaning into it, one knee up and one arm swept back.</summary>
    public static KeyframeClip Fall => new("Fall", 1.4f)
    {
        Loops = true,
        Overlap = 0.06f,
        Keys =
        [
            new(0f)
            {
                BodyRotation = new(30f, 16f, -14f), Pelvis = new(0f, 14f, 0f), Waist = new(12f, 12f, -6f), Look = new(-18f, -14f, 8f),
                LeftArm = Swept with { Out = 0.42f, Up = 0.30f, Ahead = -0.74f, Reach = 0.94f }, RightArm = Ready with { Up = -0.3f },
                LeftLeg = Leg.Free(0.02f, -0.97f, -0.16f) with { Heel = 60f },
                RightLeg = Leg.Free(0.08f, -0.36f, 0.16f) with { Heel = 50f, Knee = 0.6f },
            },
            new(0.7f)
            {
                BodyRotation = new(38f, 8f, -9f), Waist = new(6f, 4f, -2f), Look = new(-22f, -6f, 4f),
                LeftArm = Swept with { Out = 0.5f, Up = 0.05f, Ahead = -0.78f, Reach = 0.94f }, RightArm = Ready with { Up = -0.45f },
                LeftLeg = Leg.Free(0.02f, -0.92f, -0.26f) with { Heel = 60f },
                RightLeg = Leg.Free(0.06f, -0.48f, 0.04f) with { Heel = 55f, Knee = 0.5f },
            },
        ],
    };

    /// <summary>Gathering speed: flat on the air like an arrowhead.</summary>
    public static KeyframeClip Swoop => new("Swoop", 1.4f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys = [Streamlined(0f, new(104f, 34f, -10f), 0.52f), Streamlined(0.7f, new(112f, 24f, 4f), 0.42f)],
    };

    /// <summary>At full speed: head first, rolling from side to side, now and then with a fist ahead.</summary>
    public static KeyframeClip Dive => new("Dive", 2.8f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            Streamlined(0f, new(176f, 0f, -8f), 0.55f),
            Streamlined(0.7f, new(178f, 55f, -4f), 0.34f),
            Streamlined(1.4f, new(180f, 0f, 8f), 0.55f) with
            {
                RightArm = new(0.34f, 0.30f, 0.44f) { Elbow = new(1f, -0.2f, 0f), Grip = 1f },
                RightLeg = Leg.Free(0.10f, -0.52f, -0.06f) with { Heel = 60f, Knee = 0.5f },
            },
            Streamlined(2.1f, new(178f, -55f, 4f), 0.36f) with
            {
                RightArm = new(0.06f, 0.99f, 0.10f) { Elbow = new(1f, 0f, 0f), Grip = 1f },
            },
        ],
    };

    public static KeyframeClip Land => new("Land", 0.45f)
    {
        InterruptibleFrom = 0.06f,
        Overlap = -0.015f,
        Events = [Sounds.Land.At(0f), new(0f, "ShowDustEffectLand")],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.10f, 0f), Pelvis = new(6f, 0f, 0f), Waist = new(8f, 0f, 0f), Look = new(10f, 0f, 0f),
                Arms = new(0.55f, -0.35f, 0.25f), LeftLeg = Leg.Planted(0.05f, 0.06f) with { Heel = 14f },
                RightLeg = Leg.Planted(0.05f, -0.08f) with { Heel = 20f },
            },
            new(0.10f)
            {
                Hips = new(0f, -0.34f, -0.02f), Pelvis = new(22f, 0f, 0f), Waist = new(26f, 0f, 0f), Look = new(6f, 0f, 0f),
                Arms = new(0.42f, -0.72f, 0.10f), LeftLeg = Leg.Planted(0.06f, 0.06f),
                RightLeg = Leg.Planted(0.06f, -0.08f) with { Heel = 12f },
            },
            new(0.45f)
            {
                Hips = new(0f, -0.03f, 0f), Pelvis = new(2f, 0f, 0f), Waist = new(2f, 0f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(0.18f, -0.92f, 0.04f), LeftLeg = Leg.Planted(0.02f, 0.04f), RightLeg = Leg.Planted(0.02f, -0.04f),
            },
        ],
    };

    /// <summary>Down on one knee and one fist; the ground shakes, and the head comes up first.</summary>
    public static KeyframeClip LandHard => new("LandHard", 1.05f)
    {
        InterruptibleFrom = 0.55f,
        Overlap = -0.01f,
        Events =
        [
            Sounds.HeavyLand.At(0.05f),
            new(0.05f, "ShowEffect", EffectTags.HardLanding),
            new(0.05f, "PlayGameEffect", new GameEffectPreset { Shake = true, ShakeIntence = 1.6f }),
        ],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.24f, 0f), Pelvis = new(10f, 0f, 0f), Waist = new(14f, 0f, 0f), Look = new(20f, 0f, 0f),
                LeftArm = new(0.70f, 0.25f, -0.20f), RightArm = new(0.25f, -0.45f, 0.50f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.10f, 0.16f) with { Heel = 10f }, RightLeg = Leg.Planted(0.10f, -0.20f) with { Heel = 30f },
            },
            new(0.08f)
            {
                IsSharp = true, Hips = new(0f, -0.64f, -0.04f), Pelvis = new(30f, 10f, -4f), Waist = new(44f, 10f, 0f),
                Look = new(38f, 0f, 0f),
                LeftArm = new(0.80f, 0.42f, -0.40f) { Grip = 0.2f }, RightArm = new(0.04f, -0.96f, 0.10f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.52f, 0.10f) with { Turn = 45f },
                RightLeg = Leg.Planted(0.14f, -0.22f) with { Heel = 62f, Turn = 20f },
            },
            new(0.36f)
            {
                Hips = new(0f, -0.60f, -0.04f), Pelvis = new(28f, 10f, -4f), Waist = new(40f, 8f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.70f, 0.05f, -0.50f) { Grip = 0.2f }, RightArm = new(0.04f, -0.94f, 0.10f) { Grip = 1f },
            },
            new(0.66f) { Hips = new(0f, -0.58f, -0.04f), Waist = new(36f, 6f, 0f), Look = new(-6f, 0f, 0f) },
            BlockClips.Crouch.Keys[0] with { Time = 1.05f },
        ],
    };

    /// <summary>Comes down at speed and rolls over the shoulder into the run.</summary>
    public static KeyframeClip LandRoll => new("LandRoll", 0.72f)
    {
        ClampsToGround = true,
        InterruptibleFrom = 0.56f,
        Overlap = 0f,
        Events = [Sounds.Land.At(0f), new(0f, "ShowEffect", EffectTags.RollLanding)],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.24f, 0.05f), BodyRotation = new(12f, 0f, 0f), Waist = new(24f, 0f, 0f), Look = new(10f, 0f, 0f),
                Arms = new(0.15f, -0.45f, 0.70f) { Grip = 0.1f }, Legs = Leg.Free(0.08f, -0.74f, 0.05f) with { Heel = 10f },
            },
            new(0.14f)
            {
                Hips = new(0f, -0.46f, 0.05f), BodyRotation = new(95f, 8f, 0f), Waist = new(56f, 0f, 0f), Look = new(60f, 0f, 0f),
                Arms = new(0.10f, 0.20f, 0.55f) { Grip = 0.1f }, Legs = Leg.Free(0.08f, -0.62f, 0.20f) with { Heel = 20f },
            },
            new(0.30f)
            {
                Hips = new(0f, -0.60f, 0f), BodyRotation = new(215f, 8f, 0f), Waist = new(58f, 0f, 0f), Look = new(55f, 0f, 0f),
                Arms = new(0.05f, -0.50f, 0.45f), Legs = Leg.Free(0.08f, -0.35f, 0.32f) with { Heel = 20f },
            },
            new(0.46f)
            {
                Hips = new(0f, -0.74f, 0f), BodyRotation = new(325f, 4f, 0f), Waist = new(44f, 0f, 0f), Look = new(30f, 0f, 0f),
                Arms = new(0.15f, -0.50f, 0.55f), LeftLeg = Leg.Planted(0.06f, 0.14f),
                RightLeg = Leg.Planted(0.06f, 0.02f) with { Heel = 30f },
            },
            new(0.72f)
            {
                Hips = new(0f, -0.12f, 0.04f), BodyRotation = new(360f, 0f, 0f), Pelvis = new(8f, 0f, 0f), Waist = new(14f, 0f, 0f),
                Look = new(4f, 0f, 0f),
                LeftArm = new(0.15f, -0.60f, -0.20f) { Grip = 0.8f }, RightArm = new(0f, -0.35f, 0.45f) { Grip = 0.8f },
                LeftLeg = Leg.Planted(0f, 0.22f), RightLeg = Leg.Planted(0f, -0.26f) with { Heel = 40f },
            },
        ],
    };

    /// <summary>At the top of a flight: a hurdler's stride, turned so that the camera behind sees its profile.</summary>
    internal static PoseKey Gathered(float time) => new(time)
    {
        Hips = new(0f, 0.16f, 0f),
        BodyRotation = new(22f, 24f, -10f),
        Pelvis = new(0f, 8f, 0f),
        Waist = new(6f, 16f, 0f),
        Look = new(-14f, -22f, 0f),
        LeftArm = Ready with { Out = 0.1f },
        RightArm = Swept with { Up = 0.1f, Out = 0.62f, Reach = 0.96f },
        LeftLeg = Leg.Free(0.08f, -0.70f, -0.62f) with { Heel = 60f, Knee = 0.2f },
        RightLeg = Leg.Free(0.12f, -0.30f, 0.34f) with { Heel = 45f, Knee = 0.5f },
    };

    private static PoseKey Streamlined(float time, Vector3 rotation, float spread) => new(time)
    {
        BodyRotation = rotation,
        Waist = new(-4f, 0f, 0f),
        Look = new(-16f, 0f, 0f),
        Arms = new(spread, -0.84f, -0.10f) { Reach = 0.98f, Grip = 0.1f },
        LeftLeg = Leg.Free(-0.03f, -1f, 0f) with { Heel = 65f },
        RightLeg = Leg.Free(0f, -0.95f, -0.10f) with { Heel = 65f },
    };
}
