using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Heavy attacks and air attacks.</summary>
public static class HeavyAttackClips
{
    private static readonly Leg LeadFoot = Leg.Planted(0.08f, 0.22f);
    private static readonly Leg RearFoot = Leg.Planted(0.10f, -0.26f) with { Turn = 40f, Heel = 8f };
    private static readonly Leg Tucked = Leg.Free(0.08f, -0.55f, 0.25f) with { Heel = 30f };
    private static readonly Leg Stretched = Leg.Free(0.06f, -0.88f, -0.25f) with { Heel = 50f };

    /// <summary>A full spin with both arms out; the back of the right fist hits.</summary>
    public static KeyframeClip Backhand => new("Backhand", 0.68f)
    {
        Events = MeleeClips.HitEvents(0.26f),
        InterruptibleFrom = 0.48f,
        Overlap = 0.035f,
        Keys =
        [
            Ready(0f),
            new(0.08f)
            {
                Hips = new(0f, -0.26f, -0.04f), BodyRotation = new(0f, 30f, 0f), Pelvis = new(10f, 0f, 0f), Waist = new(16f, -24f, 0f),
                Arms = new(-0.20f, -0.16f, 0.36f) { Elbow = new(1f, -0.4f, 0.3f), Grip = 1f }, LeftLeg = LeadFoot, RightLeg = RearFoot,
            },
            new(0.17f)
            {
                Hips = new(0f, 0.06f, 0f), BodyRotation = new(0f, 160f, 0f), Waist = new(0f, -10f, 8f), Look = new(0f, 40f, 0f),
                RightArm = new(0.70f, 0.10f, 0.40f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f },
                LeftLeg = Leg.Free(0.04f, -0.90f, 0f) with { Heel = 45f }, RightLeg = Leg.Free(0.14f, -0.50f, 0.16f) with { Heel = 45f },
            },
            new(0.26f)
            {
                Hips = new(0f, -0.04f, 0.3f), BodyRotation = new(0f, 266f, 8f), Pelvis = new(0f, 10f, 0f), Waist = new(0f, 10f, 10f),
                Look = new(0f, 60f, 0f), RightArm = new(0.98f, -0.1f, 0.16f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f },
                LeftArm = new(0.94f, -0.16f, 0f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f }, LeftLeg = Leg.Free(0.34f, -0.86f, 0f),
            },
            new(0.42f)
            {
                Hips = new(0.08f, -0.34f, 0f), BodyRotation = new(0f, 372f, 0f), Pelvis = new(10f, 10f, 0f), Waist = new(14f, 20f, -10f),
                Look = new(0f, -10f, 0f), RightArm = new(0.92f, 0.20f, -0.30f) { Elbow = new(0.3f, -1f, -0.3f), Grip = 1f },
                LeftArm = new(0.10f, -0.20f, 0.50f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.30f, 0.16f) with { Turn = 20f }, RightLeg = Leg.Planted(0.24f, -0.18f) with { Turn = 40f },
            },
            Ready(0.68f) with { BodyRotation = new(0f, 360f, 0f) },
        ],
    };

    public static KeyframeClip Stomp => new("Stomp", 0.9f)
    {
        Events = MeleeClips.HitEvents(0.42f),
        InterruptibleFrom = 0.7f,
        Keys =
        [
            Ready(0f),
            new(0.26f)
            {
                Hips = new(-0.06f, 0.02f, -0.06f), Pelvis = new(-14f, 0f, 6f), Waist = new(-12f, 0f, -6f), Look = new(10f, 0f, 0f),
                Arms = new(0.60f, 0.15f, 0.10f) { Grip = 1f }, RightLeg = Leg.Free(0.10f, -0.30f, 0.52f) with { Heel = 5f },
            },
            new(0.42f)
            {
                IsSharp = true, Hips = new(0.02f, -0.28f, 0.12f), Pelvis = new(14f, 0f, 0f), Waist = new(30f, 0f, 0f),
                Look = new(24f, 0f, 0f),
                Arms = new(0.45f, -0.80f, -0.15f) { Grip = 1f }, LeftLeg = Leg.Planted(0.10f, -0.14f) with { Heel = 16f },
                RightLeg = Leg.Planted(0.10f, 0.30f),
            },
            new(0.58f) { Hips = new(0.02f, -0.25f, 0.11f), Waist = new(24f, 0f, 0f) },
            Ready(0.9f),
        ],
    };

    /// <summary>A low leg sweep.</summary>
    public static KeyframeClip Sweep => new("Sweep", 0.8f)
    {
        Events = MeleeClips.HitEvents(0.34f),
        InterruptibleFrom = 0.62f,
        ClampsToGround = true,
        Overlap = 0f,
        Keys =
        [
            Ready(0f),
            new(0.16f)
            {
                Hips = new(0f, -0.48f, 0f), BodyRotation = new(0f, 40f, 0f), Waist = new(30f, -10f, 0f), Look = new(10f, 20f, 0f),
                LeftArm = new(0.20f, -0.80f, 0.40f) { Grip = 0f }, RightArm = new(0.50f, -0.35f, -0.35f),
                LeftLeg = Leg.Free(0.12f, -0.50f, 0.10f) with { Heel = -10f },
                RightLeg = Leg.Free(0.60f, -0.50f, -0.10f) with { Heel = 10f },
            },
            new(0.34f)
            {
                IsSharp = true, Hips = new(0f, -0.54f, 0f), BodyRotation = new(0f, -75f, 0f), Waist = new(34f, -20f, 0f),
                Look = new(10f, -40f, 0f),
                RightLeg = Leg.Free(0.78f, -0.52f, 0.30f) with { Heel = 10f },
            },
            new(0.50f) { BodyRotation = new(0f, -205f, 0f), RightLeg = Leg.Free(0.70f, -0.52f, 0.10f) with { Heel = 10f } },
            Ready(0.8f) with { BodyRotation = new(0f, -360f, 0f) },
        ],
    };

    /// <summary>A front flip that brings the heel down.</summary>
    public static KeyframeClip AxeKick => new("AxeKick", 0.82f)
    {
        Events = MeleeClips.HitEvents(0.40f),
        InterruptibleFrom = 0.62f,
        Keys =
        [
            Ready(0f),
            new(0.09f)
            {
                Hips = new(0f, -0.32f, -0.04f), BodyRotation = new(14f, 0f, 0f), Pelvis = new(10f, 0f, 0f), Waist = new(10f, 0f, 0f),
                Arms = new(0.50f, -0.40f, -0.50f) { Grip = 1f }, LeftLeg = LeadFoot, RightLeg = RearFoot,
            },
            new(0.25f)
            {
                Hips = new(0f, 0.62f, -0.10f), BodyRotation = new(165f, 0f, 0f), Waist = new(36f, 0f, 0f), Look = new(36f, 0f, 0f),
                Arms = new(0.50f, -0.40f, 0.30f) { Grip = 1f },
                LeftLeg = Leg.Free(0.12f, -0.38f, 0.26f), RightLeg = Leg.Free(0.10f, -0.80f, 0.50f) with { Heel = 5f },
            },
            new(0.40f)
            {
                IsSharp = true, Hips = new(0f, 0.40f, -0.04f), BodyRotation = new(322f, 0f, 0f), Waist = new(24f, 0f, 0f),
                Look = new(34f, 0f, 0f), Arms = new(0.90f, 0.10f, -0.30f) { Grip = 1f },
                LeftLeg = Leg.Free(0.20f, -0.52f, -0.10f), RightLeg = Leg.Free(0f, -0.48f, 0.87f) with { Heel = 0f },
            },
            new(0.54f)
            {
                Hips = new(0f, -0.50f, 0f), BodyRotation = new(360f, 0f, 0f), Pelvis = new(24f, 0f, 0f), Waist = new(26f, 0f, 0f),
                Look = new(4f, 0f, 0f), Arms = new(0.80f, -0.20f, -0.40f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.30f, -0.2f) with { Heel = 40f, Turn = 30f }, RightLeg = Leg.Planted(0.12f, 0.30f),
            },
            Ready(0.82f) with { BodyRotation = new(360f, 0f, 0f) },
        ],
    };

    public static KeyframeClip AirPunch => InAir("AirPunch", 0.18f, new(0.08f)
    {
        Waist = new(-8f, 34f, 0f), RightArm = new(0.35f, -0.05f, -0.25f) { Elbow = new(1f, -0.4f, -0.4f), Grip = 1f },
    }, new(0.18f)
    {
        IsSharp = true, BodyRotation = new(16f, 0f, 0f), Waist = new(10f, -36f, 0f),
        RightArm = new(-0.14f, 0.04f, 1f) { Grip = 1f, Roll = 90f },
        LeftArm = new(0.45f, -0.50f, -0.40f) { Grip = 1f }, RightLeg = Stretched, LeftLeg = Tucked,
    });

    public static KeyframeClip AirKick => InAir("AirKick", 0.22f, new(0.10f)
    {
        BodyRotation = new(-6f, 30f, 0f), Waist = new(14f, 10f, 0f), Legs = Tucked,
    }, new(0.22f)
    {
        IsSharp = true, BodyRotation = new(-30f, -50f, 24f), Waist = new(10f, 10f, 0f), LeftArm = new(0.40f, -0.20f, 0.30f) { Grip = 1f },
        RightArm = new(0.40f, -0.70f, -0.35f) { Grip = 1f }, RightLeg = Leg.Free(0f, -0.05f, 0.98f) with { Heel = 50f }, LeftLeg = Tucked,
    });

    /// <summary>A full turn in the air, one foot out.</summary>
    public static KeyframeClip AirSpin => InAir("AirSpin", 0.26f, new(0.10f)
    {
        BodyRotation = new(10f, -60f, 0f), Legs = Tucked, Arms = new(0.10f, -0.35f, 0.40f) { Grip = 1f },
    }, new(0.26f)
    {
        IsSharp = true, BodyRotation = new(0f, 200f, 0f), Arms = new(0.70f, -0.20f, 0.10f) { Grip = 1f }, LeftLeg = Tucked,
        RightLeg = Leg.Free(0.80f, -0.48f, 0.20f) with { Heel = 50f },
    }, new(0.40f) { BodyRotation = new(0f, 360f, 0f) });

    /// <summary>Both fists drive the enemy down to the street.</summary>
    public static KeyframeClip AirSmash => InAir("AirSmash", 0.30f, new(0.17f)
    {
        BodyRotation = new(-16f, 0f, 0f), Waist = new(-30f, 0f, 0f),
        Arms = new(-0.06f, 0.70f, -0.35f) { Elbow = new(1f, 0.2f, 0.4f), Grip = 1f },
        Legs = Leg.Free(0.08f, -0.62f, -0.50f),
    }, new(0.25f) { Arms = new(-0.06f, 0.50f, 0.80f) { Grip = 1f } }, new(0.30f)
    {
        IsSharp = true, BodyRotation = new(36f, 0f, 0f), Waist = new(42f, 0f, 0f), Look = new(30f, 0f, 0f),
        Arms = new(-0.08f, -0.70f, 0.66f) { Grip = 1f },
        Legs = Leg.Free(0.10f, -0.75f, 0.10f),
    });

    private static KeyframeClip InAir(string name, float hit, params PoseKey[] keys) => new(name, 0.55f)
    {
        Events = MeleeClips.HitEvents(hit),
        InterruptibleFrom = 0.4f,
        Keys = [Floating(0f), .. keys, Floating(0.55f) with { BodyRotation = new(0f, keys[^1].BodyRotation!.Value.Y >= 360f ? 360f : 0f,
            0f) }],
    };

    private static PoseKey Floating(float time) => new(time)
    {
        BodyRotation = new(4f, 0f, 0f),
        Waist = new(8f, -4f, 0f),
        Look = new(6f, 0f, 0f),
        LeftArm = new(0.05f, -0.15f, 0.48f) { Grip = 1f },
        RightArm = new(0.05f, -0.20f, 0.36f) { Grip = 1f },
        LeftLeg = Tucked,
        RightLeg = Stretched,
    };

    private static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.11f, 0f),
        Pelvis = new(6f, 14f, 0f),
        Waist = new(12f, -4f, 0f),
        Look = new(2f, 0f, 0f),
        LeftArm = new(0.10f, -0.28f, 0.46f) { Grip = 1f },
        RightArm = new(0.14f, -0.30f, 0.36f) { Grip = 1f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
