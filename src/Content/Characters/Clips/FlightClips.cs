using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Characters.Clips;

/// <summary>Staying in the air: on jets, on wings, in a leap.</summary>
public static class FlightClips
{
    /// <summary>Upright on the jets of hands and feet, balancing on their thrust.</summary>
    public static KeyframeClip Hover => new("Hover", 2f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0.02f, 0f), Pelvis = new(4f, 0f, 2f), Waist = new(-4f, 0f, -2f), Look = new(6f, 0f, 0f),
                LeftArm = new(0.48f, -0.80f, 0.05f) { Grip = 0f, Wrist = -50f },
                RightArm = new(0.46f, -0.82f, 0.02f) { Grip = 0f, Wrist = -50f },
                LeftLeg = Leg.Free(0.08f, -0.94f, -0.16f) with { Heel = 45f },
                RightLeg = Leg.Free(0.07f, -0.80f, 0.08f) with { Heel = 40f },
            },
            new(1f)
            {
                Hips = new(0f, -0.03f, 0f), Pelvis = new(4f, 0f, -2f), Waist = new(-2f, 0f, 2f),
                LeftArm = new(0.42f, -0.86f, 0.02f) { Grip = 0f, Wrist = -50f },
                RightArm = new(0.50f, -0.80f, 0.06f) { Grip = 0f, Wrist = -50f },
                LeftLeg = Leg.Free(0.08f, -0.92f, -0.22f) with { Heel = 45f },
                RightLeg = Leg.Free(0.07f, -0.77f, 0.02f) with { Heel = 40f },
            },
        ],
    };

    /// <summary>The jets push ahead: the body lies into its flight, rocks from side to side, and a knee comes up to steer.</summary>
    public static KeyframeClip JetAhead
    {
        get
        {
            var arm = new Arm(0.30f, -0.92f, -0.12f) { Grip = 0f, Wrist = -50f };
            var leg = Leg.Free(0.07f, -0.97f, -0.05f) with { Heel = 60f };
            var bent = Leg.Free(0.12f, -0.74f, 0.12f) with { Heel = 50f };
            var spread = arm with { Out = 0.52f, Up = -0.82f };
            return new("JetAhead", 4.4f)
            {
                Loops = true,
                Overlap = 0.1f,
                Keys =
                [
                    new(0f)
                    {
                        BodyRotation = Banked(58f, 9f), Waist = new(-10f, 0f, 0f), Look = new(-30f, -6f, 0f), Arms = arm,
                        LeftLeg = leg, RightLeg = bent,
                    },
                    new(1.1f) { BodyRotation = Banked(63f, 0f), Look = new(-34f, 16f, 0f), LeftArm = spread, Legs = leg },
                    new(2.2f) { BodyRotation = Banked(58f, -9f), Look = new(-30f, 6f, 0f), Arms = arm, LeftLeg = bent },
                    new(3.3f) { BodyRotation = Banked(54f, 0f), Look = new(-26f, -16f, 0f), RightArm = spread, Legs = leg },
                ],
            };
        }
    }

    public static KeyframeClip JetBack => Jet("JetBack", new(0f)
    {
        BodyRotation = new(-26f, 0f, 2f), Waist = new(12f, 0f, 0f), Look = new(20f, 0f, 0f),
        Arms = new(0.45f, -0.50f, 0.70f) { Grip = 0f, Wrist = -60f },
        LeftLeg = Leg.Free(0.08f, -0.80f, 0.30f) with { Heel = 30f }, RightLeg = Leg.Free(0.08f, -0.88f, 0.12f) with { Heel = 30f },
    });

    public static KeyframeClip JetRight => Jet("JetRight", new(0f)
    {
        BodyRotation = new(8f, 0f, -30f), Waist = new(0f, 0f, -8f), Look = new(0f, 10f, 12f),
        LeftArm = new(0.60f, -0.74f, 0.05f) { Grip = 0f, Wrist = -60f }, RightArm = new(0.30f, -0.86f, 0.10f) { Grip = 0f, Wrist = -30f },
        LeftLeg = Leg.Free(0.18f, -0.92f, -0.14f) with { Heel = 45f }, RightLeg = Leg.Free(0f, -0.78f, 0.04f) with { Heel = 40f },
    });

    public static KeyframeClip JetLeft => JetRight.Mirrored("JetLeft");

    /// <summary>Arms spread, the cloth between them full of wind.</summary>
    public static KeyframeClip Glide => Wings("Glide", 72f, -34f, 0f);

    /// <summary>Steep down: the wings half closed.</summary>
    public static KeyframeClip GlideDive => Wings("GlideDive", 96f, -22f, 0.4f);

    /// <summary>Pulled up: the whole spread against the air.</summary>
    public static KeyframeClip GlideUp => Wings("GlideUp", 34f, -12f, -0.05f);

    /// <summary>Out of the glide onto the feet, the wings as a brake.</summary>
    public static KeyframeClip GlideLand => new("GlideLand", 0.6f)
    {
        InterruptibleFrom = 0.3f,
        Events = [Sounds.Step.At(0.12f)],
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, 0f, -0.05f), BodyRotation = new(-12f, 0f, 0f), Waist = new(-4f, 0f, 0f), Look = new(12f, 0f, 0f),
                Arms = new(0.94f, 0.22f, 0.10f) { Grip = 0.1f }, LeftLeg = Leg.Free(0.06f, -0.90f, 0.20f) with { Heel = 10f },
                RightLeg = Leg.Free(0.06f, -0.80f, 0.30f) with { Heel = 10f },
            },
            new(0.14f)
            {
                Hips = new(0f, -0.26f, 0f), BodyRotation = new(0f, 0f, 0f), Pelvis = new(16f, 0f, 0f), Waist = new(20f, 0f, 0f),
                Arms = new(0.88f, -0.20f, -0.25f) { Grip = 0.1f }, LeftLeg = Leg.Planted(0.05f, 0.20f),
                RightLeg = Leg.Planted(0.06f, -0.10f) with { Heel = 20f },
            },
            new(0.6f)
            {
                Hips = new(0f, -0.03f, 0f), Pelvis = new(2f, 0f, 0f), Waist = new(2f, 0f, 0f), Look = new(2f, 0f, 0f),
                Arms = new(0.18f, -0.92f, 0.04f), LeftLeg = Leg.Planted(0.03f, 0.06f), RightLeg = Leg.Planted(0.04f, -0.08f),
            },
        ],
    };

    private static KeyframeClip Jet(string name, PoseKey key) => new(name, 0.6f)
    {
        Loops = true,
        Overlap = 0.03f,
        Keys =
        [
            key,
            new(0.3f) { BodyRotation = key.BodyRotation!.Value with { Z = key.BodyRotation.Value.Z - 4f }, Hips = new(0f, -0.015f, 0f) },
        ],
    };

    private static KeyframeClip Wings(string name, float pitch, float look, float folded) => new(name, 4.8f)
    {
        Loops = true,
        Overlap = 0.1f,
        Keys =
        [
            new(0f)
            {
                BodyRotation = Banked(pitch, 10f), Waist = new(-12f, 0f, 0f), Look = new(look, -8f, 0f),
                Arms = new(0.97f - folded, -0.05f - folded, -0.12f) { Grip = 0.05f, Elbow = new(0f, -1f, -0.3f), Roll = 60f },
                LeftLeg = Leg.Free(0.22f, -0.94f, -0.10f) with { Heel = 62f },
                RightLeg = Leg.Free(0.16f, -0.80f, 0.02f) with { Heel = 62f },
            },
            new(1.2f)
            {
                BodyRotation = Banked(pitch + 4f, 0f), Look = new(look, 18f, 0f),
                Arms = new(0.94f - folded, 0.04f - folded, -0.26f) { Grip = 0.05f, Elbow = new(0f, -1f, -0.3f), Roll = 60f },
                Legs = Leg.Free(0.20f, -0.92f, -0.20f) with { Heel = 62f },
            },
            new(2.4f)
            {
                BodyRotation = Banked(pitch, -10f), Look = new(look, 8f, 0f),
                Arms = new(0.97f - folded, -0.05f - folded, -0.12f) { Grip = 0.05f, Elbow = new(0f, -1f, -0.3f), Roll = 60f },
                LeftLeg = Leg.Free(0.16f, -0.80f, 0.02f) with { Heel = 62f },
                RightLeg = Leg.Free(0.22f, -0.94f, -0.10f) with { Heel = 62f },
            },
            new(3.6f)
            {
                BodyRotation = Banked(pitch - 4f, 0f), Look = new(look, -18f, 0f),
                Arms = new(0.96f - folded, 0.02f - folded, -0.04f) { Grip = 0.05f, Elbow = new(0f, -1f, -0.3f), Roll = 60f },
                Legs = Leg.Free(0.18f, -0.95f, -0.12f) with { Heel = 62f },
            },
        ],
    };

    /// <summary>Lying on the air, and rolled about the way ahead.</summary>
    private static Vector3 Banked(float pitch, float roll)
    {
        var (sin, cos) = MathF.SinCos(pitch * Maths.DegreesToRadians);
        var turn = roll / MathF.Max(cos, 0.3f);
        return new(pitch, turn * sin, turn);
    }
}
