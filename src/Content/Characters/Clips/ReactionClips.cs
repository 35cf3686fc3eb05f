using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Flinches, knockdowns, getting up and deaths. A flinch starts at its impact, so that the hit stop shows its direction.</summary>
public static class ReactionClips
{
    private const float Lying = -0.85f;

    private static readonly Vector3 OnBack = new(-86f, 0f, 0f);

    /// <summary>Knockback of a frontal hit.</summary>
    private static Vector3 Stagger => new(0f, 0f, -0.38f);

    public static KeyframeClip HitInFace => new("HitInFace", 0.6f)
    {
        Overlap = -0.02f,
        InterruptibleFrom = 0.35f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.04f, -0.14f), Pelvis = new(-14f, 10f, 0f), Waist = new(-26f, 12f, 6f), Look = new(-46f, 24f, 10f),
                LeftArm = new(0.55f, -0.20f, 0.62f) { Grip = 0.1f }, RightArm = new(0.62f, -0.26f, 0.50f) { Grip = 0.1f },
                LeftLeg = Leg.Planted(0.05f, 0.14f) with { Heel = -24f }, RightLeg = Leg.Planted(0.08f, -0.2f) with { Heel = 20f },
            },
            new(0.12f)
            {
                Hips = new(0f, -0.08f, -0.18f), Pelvis = new(-24f, 14f, 0f), Waist = new(-34f, 16f, 8f), Look = new(-62f, 30f, 10f),
                LeftArm = new(0.80f, 0.34f, 0.36f) { Grip = 0.1f }, RightArm = new(0.88f, 0.12f, 0.26f) { Grip = 0.1f },
                LeftLeg = Leg.Planted(0.08f, 0.12f, 0.22f) with { Heel = -20f }, RightLeg = Leg.Planted(0.10f, -0.42f) with { Heel = 20f },
            },
            new(0.28f)
            {
                Travel = Stagger, Hips = new(0.02f, -0.20f, -0.10f), Pelvis = new(0f, 8f, 0f), Waist = new(-10f, 10f, 4f),
                Look = new(-14f, 20f, 6f), LeftArm = new(0.60f, -0.55f, 0.05f), RightArm = new(0.62f, -0.50f, -0.10f),
                LeftLeg = Leg.Planted(0.05f, -0.1f, 0.05f), RightLeg = Leg.Planted(0.10f, -0.62f) with { Heel = 20f, Turn = 30f },
            },
            Staggered(0.6f),
        ],
    };

    public static KeyframeClip HitInBody => new("HitInBody", 0.65f)
    {
        Overlap = -0.02f,
        InterruptibleFrom = 0.4f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.02f, -0.36f), Pelvis = new(20f, -6f, 0f), Waist = new(36f, -8f, 0f), Look = new(20f, 0f, 0f),
                Arms = new(0.45f, -0.30f, 0.70f) { Grip = 0.1f }, Legs = Leg.Planted(0.06f, -0.1f) with { Heel = 30f },
            },
            new(0.12f)
            {
                Hips = new(0f, 0.08f, -0.50f), Pelvis = new(30f, -6f, 0f), Waist = new(46f, -8f, 0f), Look = new(44f, 0f, 0f),
                Arms = new(0.62f, -0.40f, 0.52f) { Grip = 0.1f }, Legs = Leg.Planted(0.12f, -0.36f, 0.16f) with { Heel = 45f },
            },
            new(0.30f)
            {
                Travel = Stagger, Hips = new(0f, -0.30f, -0.22f), Pelvis = new(18f, -4f, 0f), Waist = new(32f, -4f, 0f),
                Look = new(18f, 0f, 0f), LeftArm = new(-0.22f, -0.44f, 0.22f) { Grip = 0.5f },
                RightArm = new(-0.10f, -0.52f, 0.20f) { Grip = 0.5f },
                LeftLeg = Leg.Planted(0.10f, -0.36f), RightLeg = Leg.Planted(0.10f, -0.62f) with { Heel = 24f, Turn = 25f },
            },
            Staggered(0.65f),
        ],
    };

    public static KeyframeClip HitFromLeft => new("HitFromLeft", 0.6f)
    {
        Overlap = -0.02f,
        InterruptibleFrom = 0.35f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0.12f, -0.06f, -0.10f), Pelvis = new(-4f, 20f, -14f), Waist = new(-6f, 34f, -26f), Look = new(-6f, 64f, -30f),
                LeftArm = new(0.62f, -0.10f, 0.50f) { Grip = 0.1f }, RightArm = new(0.50f, -0.70f, -0.20f) { Grip = 0.1f },
                LeftLeg = Leg.Planted(0.08f, 0.06f) with { Heel = 26f }, RightLeg = Leg.Planted(0.14f, -0.14f) with { Turn = 24f },
            },
            new(0.13f)
            {
                Hips = new(0.30f, -0.08f, -0.12f), Pelvis = new(4f, 46f, -28f), Waist = new(6f, 40f, -26f), Look = new(8f, 96f, -26f),
                LeftArm = new(0.10f, 0.52f, 0.76f) { Grip = 0.1f }, RightArm = new(0.70f, -0.30f, -0.56f) { Grip = 0.1f },
                LeftLeg = Leg.Planted(0.24f, -0.06f, 0.28f) with { Heel = 45f }, RightLeg = Leg.Planted(0.30f, -0.30f) with { Turn = 45f },
            },
            new(0.30f)
            {
                Travel = Stagger, Hips = new(0.24f, -0.22f, -0.06f), Pelvis = new(8f, 24f, -6f), Waist = new(18f, 22f, -10f),
                Look = new(14f, 36f, -8f), LeftArm = new(0.30f, -0.70f, 0.25f), RightArm = new(0.60f, -0.60f, 0f),
                LeftLeg = Leg.Planted(0f, -0.3f) with { Heel = 30f }, RightLeg = Leg.Planted(0.34f, -0.5f) with { Turn = 30f },
            },
            Staggered(0.6f),
        ],
    };

    public static KeyframeClip HitFromRight => HitFromLeft.Mirrored("HitFromRight");

    /// <summary>Knocked off the feet from the front, limbs trailing.</summary>
    public static KeyframeClip KnockedUp => new("KnockedUp", 0.5f)
    {
        HoldsLastPose = true,
        Overlap = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0f, -0.10f), BodyRotation = new(-10f, 0f, 0f), Waist = new(30f, 0f, 0f), Look = new(30f, 0f, 0f),
                Arms = new(0.20f, -0.30f, 0.85f) { Grip = 0.1f }, Legs = Leg.Free(0.08f, -0.80f, 0.45f),
            },
            new(0.16f)
            {
                BodyRotation = new(-48f, 0f, 4f), Waist = new(34f, 6f, 0f), Look = new(26f, 0f, 0f),
                LeftArm = new(0.35f, 0.10f, 0.88f) { Grip = 0.1f }, RightArm = new(0.42f, -0.05f, 0.85f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.14f, -0.72f, 0.58f), RightLeg = Leg.Free(0.10f, -0.78f, 0.30f),
            },
            new(0.5f)
            {
                BodyRotation = new(-82f, 0f, 8f), Waist = new(-8f, 10f, 0f), Look = new(-12f, 8f, 0f),
                LeftArm = new(0.70f, 0.45f, 0.25f) { Grip = 0.1f }, RightArm = new(0.80f, 0.20f, 0.35f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.20f, -0.80f, 0.25f), RightLeg = Leg.Free(0.10f, -0.70f, 0.55f),
            },
        ],
    };

    /// <summary>On the way down, back first, with arms and legs that find no hold.</summary>
    public static KeyframeClip KnockedDown => new("KnockedDown", 0.7f)
    {
        Loops = true,
        ClampsToGround = true,
        Overlap = 0.04f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, Lying, 0f), BodyRotation = new(-84f, 0f, 6f), Waist = new(-10f, 8f, 0f), Look = new(-6f, 0f, 0f),
                LeftArm = new(0.70f, 0.40f, 0.35f) { Grip = 0.1f }, RightArm = new(0.75f, 0.10f, 0.50f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.20f, -0.75f, 0.40f), RightLeg = Leg.Free(0.12f, -0.70f, 0.58f),
            },
            new(0.35f)
            {
                BodyRotation = new(-88f, 0f, -6f), Waist = new(-4f, -8f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.75f, 0.05f, 0.55f) { Grip = 0.1f }, RightArm = new(0.70f, 0.45f, 0.25f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.12f, -0.68f, 0.60f), RightLeg = Leg.Free(0.22f, -0.78f, 0.35f),
            },
        ],
    };

    /// <summary>The back hits the ground, the body bounces once and stays down.</summary>
    public static KeyframeClip GroundHit => new("GroundHit", 0.9f)
    {
        Events = [Sounds.BodyFall.At(0.03f), Sounds.Step.At(0.38f)],
        ClampsToGround = true,
        HoldsLastPose = true,
        Overlap = 0f,
        Keys =
        [
            OnTheBack(0f) with
            {
                IsSharp = true, BodyRotation = new(-78f, 0f, 0f), Waist = new(14f, 0f, 0f), Look = new(10f, 0f, 0f),
                Arms = new(0.55f, 0.10f, 0.70f) { Grip = 0.1f }, Legs = Leg.Free(0.14f, -0.70f, 0.60f),
            },
            new(0.09f)
            {
                Hips = new(0f, Lying - 0.02f, 0f), BodyRotation = new(-87f, 0f, 0f), Waist = new(-3f, 0f, 0f), Look = new(6f, 0f, 0f),
                Arms = new(0.85f, 0.15f, 0.12f) { Grip = 0.1f }, Legs = Leg.Free(0.16f, -0.84f, 0.36f),
            },
            new(0.24f)
            {
                Hips = new(0f, Lying + 0.14f, -0.04f), BodyRotation = new(-88f, 0f, 0f), Waist = new(12f, 0f, 0f), Look = new(14f, 0f, 0f),
                Arms = new(0.70f, 0.05f, 0.36f), Legs = Leg.Free(0.16f, -0.78f, 0.45f),
            },
            new(0.40f) { Hips = new(0f, Lying, -0.06f), BodyRotation = OnBack, Waist = new(0f, 0f, 0f), Look = new(0f, 8f, 0f) },
            OnTheBack(0.6f),
            OnTheBack(0.9f),
        ],
    };

    /// <summary>From the back over one hand and one knee to the feet.</summary>
    public static KeyframeClip StandUp => new("StandUp", 1.25f)
    {
        Events = [Sounds.Step.At(0.46f), Sounds.Step.At(0.9f)],
        ClampsToGround = true,
        InterruptibleFrom = 1.0f,
        Overlap = 0.03f,
        Keys =
        [
            OnTheBack(0f),
            new(0.22f)
            {
                Hips = new(0f, Lying + 0.02f, -0.06f), BodyRotation = new(-70f, 0f, 4f), Waist = new(34f, 10f, 0f), Look = new(36f, 0f, 0f),
                LeftArm = new(0.25f, -0.40f, 0.70f), RightArm = new(0.60f, -0.55f, -0.25f) { Grip = 0f },
                LeftLeg = Leg.Free(0.16f, -0.50f, 0.40f) with { Heel = 0f },
                RightLeg = Leg.Free(0.30f, -0.60f, 0.30f) with { Heel = 0f, Knee = 0.6f },
            },
            new(0.46f)
            {
                Hips = new(0.02f, -0.78f, -0.12f), BodyRotation = new(-16f, 14f, -6f), Waist = new(32f, 6f, 0f), Look = new(10f, 0f, 0f),
                LeftArm = new(0.15f, -0.35f, 0.65f), RightArm = new(0.45f, -0.62f, -0.40f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.10f, 0.26f) with { Turn = 15f },
                RightLeg = Leg.Planted(0.14f, 0.12f, 0.03f) with { Turn = 40f, Heel = 20f, Knee = 0.6f },
            },
            new(0.70f)
            {
                Hips = new(0.02f, -0.52f, 0.02f), BodyRotation = new(0f, 0f, 0f), Pelvis = new(30f, 10f, 0f), Waist = new(34f, 0f, 0f),
                Look = new(14f, 0f, 0f),
                LeftArm = new(0.05f, -0.60f, 0.35f) { Grip = 0.2f }, RightArm = new(0.30f, -0.85f, 0.05f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.06f, 0.16f), RightLeg = Leg.Planted(0.08f, -0.20f) with { Heel = 42f, Turn = 20f },
            },
            new(0.96f)
            {
                Hips = new(0f, -0.14f, 0.02f), Pelvis = new(12f, 4f, 0f), Waist = new(18f, -4f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(0.25f, -0.85f, 0.12f) { Grip = 0.6f }, LeftLeg = Leg.Planted(0.05f, 0.10f),
                RightLeg = Leg.Planted(0.07f, -0.14f) with { Heel = 12f, Turn = 20f },
            },
            Braced(1.25f),
        ],
    };

    /// <summary>Launched by a hit from below.</summary>
    public static KeyframeClip Launched => new("Launched", 1f)
    {
        Overlap = 0f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0.04f, 0f), Waist = new(-20f, 0f, 0f), Look = new(-46f, 0f, 0f),
                Arms = new(0.35f, -0.75f, 0.10f) { Grip = 0.1f }, Legs = Leg.Free(0.06f, -0.96f, 0.05f),
            },
            new(0.22f)
            {
                Hips = new(0f, 0.06f, 0f), BodyRotation = new(-32f, 0f, 0f), Waist = new(-30f, 6f, 0f), Look = new(-34f, 6f, 0f),
                LeftArm = new(0.55f, -0.62f, -0.30f) { Grip = 0.1f }, RightArm = new(0.62f, -0.55f, -0.20f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.10f, -0.90f, -0.25f), RightLeg = Leg.Free(0.08f, -0.78f, -0.42f),
            },
            new(0.62f)
            {
                BodyRotation = new(-66f, 10f, 10f), Waist = new(-14f, -8f, 0f), Look = new(-10f, 0f, 0f),
                LeftArm = new(0.80f, 0.20f, 0.10f) { Grip = 0.1f }, RightArm = new(0.74f, -0.10f, 0.40f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.18f, -0.86f, 0.10f), RightLeg = Leg.Free(0.12f, -0.70f, 0.45f),
            },
            new(1f)
            {
                BodyRotation = new(-84f, 0f, 4f), Waist = new(8f, 0f, 0f), Look = new(10f, 0f, 0f),
                LeftArm = new(0.65f, 0.35f, 0.50f) { Grip = 0.1f }, RightArm = new(0.70f, 0.10f, 0.58f) { Grip = 0.1f },
                LeftLeg = Leg.Free(0.16f, -0.74f, 0.48f), RightLeg = Leg.Free(0.10f, -0.66f, 0.62f),
            },
        ],
    };

    /// <summary>Driven into the ground back first: the body folds up, bounces high and ends as one gets up from.</summary>
    public static KeyframeClip Slammed => new("Slammed", 0.9f)
    {
        Events = [Sounds.HeavyLand.At(0.03f), Sounds.BodyFall.At(0.46f)],
        ClampsToGround = true,
        HoldsLastPose = true,
        Overlap = 0f,
        Keys =
        [
            OnTheBack(0f) with
            {
                IsSharp = true, BodyRotation = new(-100f, 0f, 0f), Waist = new(46f, 0f, 0f), Look = new(30f, 0f, 0f),
                Arms = new(0.30f, 0.10f, 0.92f) { Grip = 0.1f }, Legs = Leg.Free(0.14f, -0.45f, 0.85f),
            },
            new(0.07f)
            {
                BodyRotation = new(-92f, 0f, 0f), Waist = new(0f, 0f, 0f), Look = new(-8f, 0f, 0f),
                Arms = new(0.92f, 0.20f, 0.05f) { Grip = 0f }, Legs = Leg.Free(0.24f, -0.75f, 0.55f),
            },
            new(0.26f)
            {
                Hips = new(0f, Lying + 0.48f, -0.06f), BodyRotation = new(-84f, 0f, 14f), Waist = new(-24f, 10f, 0f),
                Look = new(-24f, 14f, 0f),
                Arms = new(0.80f, 0.10f, -0.25f), Legs = Leg.Free(0.18f, -0.90f, -0.12f),
            },
            OnTheBack(0.46f) with
            {
                IsSharp = true, Waist = new(12f, 0f, 0f), Arms = new(0.70f, 0.05f, 0.40f), Legs = Leg.Free(0.16f, -0.80f, 0.42f),
            },
            OnTheBack(0.64f),
            OnTheBack(0.9f),
        ],
    };

    /// <summary>The knees give way and the body falls on its back.</summary>
    public static KeyframeClip DieBackward => new("DieBackward", 1.2f)
    {
        Events = [Sounds.BodyFall.At(0.62f), new(0.62f, "ShowDustEffectLand")],
        HoldsLastPose = true,
        ClampsToGround = true,
        Overlap = 0f,
        Keys =
        [
            Braced(0f),
            new(0.14f)
            {
                Hips = new(0f, -0.10f, -0.10f), Pelvis = new(-6f, 10f, 0f), Waist = new(-24f, 10f, 6f), Look = new(-30f, 20f, 8f),
                Arms = new(0.50f, -0.55f, 0.40f) { Grip = 0.1f }, RightLeg = Leg.Planted(0.10f, -0.30f) with { Heel = 20f },
            },
            new(0.42f)
            {
                Hips = new(0.02f, -0.48f, -0.30f), Pelvis = new(4f, 10f, 4f), Waist = new(4f, 6f, 6f), Look = new(-4f, 16f, 10f),
                Arms = new(0.40f, -0.60f, 0.30f) { Grip = 0.1f }, LeftLeg = Leg.Planted(0.08f, 0.12f),
                RightLeg = Leg.Planted(0.14f, -0.24f) with { Heel = 30f },
            },
            new(0.62f)
            {
                IsSharp = true, Hips = new(0f, Lying + 0.03f, -0.32f), BodyRotation = new(-50f, 0f, 0f), Pelvis = new(0f, 0f, 0f),
                Waist = new(14f, 0f, 0f),
                Look = new(10f, 0f, 0f), Arms = new(0.60f, -0.10f, 0.50f), Legs = Leg.Free(0.14f, -0.72f, 0.30f),
            },
            OnTheBack(0.80f) with { Hips = new(0f, Lying, -0.32f) },
            OnTheBack(1.2f) with { Hips = new(0f, Lying, -0.32f) },
        ],
    };

    /// <summary>Two steps back, down on the knees, then on the face, short of whoever struck.</summary>
    public static KeyframeClip DieForward => new("DieForward", 1.6f)
    {
        Events = [Sounds.Step.At(0.2f), Sounds.Land.At(0.7f), Sounds.BodyFall.At(1.14f), new(1.14f, "ShowDustEffectLand")],
        HoldsLastPose = true,
        ClampsToGround = true,
        Overlap = 0f,
        Keys =
        [
            Braced(0f),
            new(0.2f)
            {
                Hips = new(0f, -0.14f, -0.38f), Pelvis = new(10f, 0f, 0f), Waist = new(30f, 0f, 0f), Look = new(24f, 0f, 0f),
                Arms = new(-0.10f, -0.45f, 0.35f) { Grip = 0.6f }, LeftLeg = Leg.Planted(0.06f, -0.04f) with { Heel = 10f },
                RightLeg = Leg.Planted(0.09f, -0.70f),
            },
            new(0.42f)
            {
                Hips = new(0f, -0.20f, -0.74f), Pelvis = new(14f, 0f, 0f), Waist = new(34f, 0f, 0f), Look = new(32f, 0f, 0f),
                Arms = new(-0.05f, -0.55f, 0.30f) { Grip = 0.5f }, LeftLeg = Leg.Planted(0.07f, -1.06f) with { Heel = 20f },
                RightLeg = Leg.Planted(0.09f, -0.86f) with { Heel = 10f },
            },
            new(0.7f)
            {
                Hips = new(0f, -0.50f, -0.82f), Pelvis = new(8f, 0f, 0f), Waist = new(20f, 4f, 6f), Look = new(30f, 10f, 12f),
                Arms = new(0.20f, -0.80f, 0.10f), LeftLeg = Leg.Planted(0.06f, -1.24f) with { Heel = 70f },
                RightLeg = Leg.Planted(0.08f, -1.28f) with { Heel = 70f },
            },
            new(0.88f) { Hips = new(0f, -0.52f, -0.78f), Waist = new(14f, 6f, 8f), Look = new(24f, 12f, 14f) },
            new(1.14f)
            {
                IsSharp = true, Hips = new(0f, Lying, -0.62f), BodyRotation = new(88f, 0f, 0f), Pelvis = new(0f, 0f, 0f),
                Waist = new(-4f, 0f, 0f), Look = new(-10f, 30f, 0f),
                LeftArm = new(0.62f, 0.35f, 0.05f), RightArm = new(0.40f, -0.80f, 0f), Legs = Leg.Free(0.10f, -0.88f, -0.25f),
            },
            new(1.3f)
            {
                Waist = new(0f, 0f, 0f), Look = new(-4f, 50f, 0f),
                LeftLeg = Leg.Free(0.12f, -0.97f, -0.02f) with { Heel = 60f },
                RightLeg = Leg.Free(0.28f, -0.80f, 0f) with { Heel = 60f, Knee = 0.8f },
            },
            new(1.6f) { Look = new(-4f, 52f, 0f) },
        ],
    };

    private static PoseKey Staggered(float time) => Braced(time) with
    {
        Travel = Stagger,
        LeftLeg = Leg.Planted(0.05f, -0.16f),
        RightLeg = Leg.Planted(0.10f, -0.62f) with { Heel = 14f, Turn = 30f },
    };

    private static PoseKey Braced(float time) => new(time)
    {
        Hips = new(0f, -0.07f, 0f),
        Pelvis = new(4f, 8f, 0f),
        Waist = new(8f, -4f, 0f),
        Look = new(2f, 0f, 0f),
        Arms = new(0.16f, -0.68f, 0.34f) { Grip = 0.7f },
        LeftLeg = Leg.Planted(0.04f, 0.10f),
        RightLeg = Leg.Planted(0.07f, -0.14f) with { Turn = 24f, Heel = 6f },
    };

    private static PoseKey OnTheBack(float time) => new(time)
    {
        Hips = new(0f, Lying, -0.06f),
        BodyRotation = OnBack,
        Waist = new(0f, 0f, 0f),
        Look = new(2f, 10f, 0f),
        LeftArm = new(0.62f, -0.62f, 0.02f) { Grip = 0.2f },
        RightArm = new(0.72f, 0.35f, 0.02f) { Grip = 0.2f },
        LeftLeg = Leg.Free(0.16f, -0.96f, 0.03f),
        RightLeg = Leg.Free(0.22f, -0.64f, 0f) with { Knee = 0.3f },
    };
}
