using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Street fighters' attacks, with long and wide wind-ups so that the player has time to dodge.</summary>
public static class EnemyAttackClips
{
    private static readonly Leg LeadFoot = Leg.Planted(0.08f, 0.24f) with { Turn = 5f };
    private static readonly Leg RearFoot = Leg.Planted(0.10f, -0.26f) with { Turn = 45f, Heel = 10f };

    /// <summary>The right fist goes far back and comes round with the whole body.</summary>
    public static KeyframeClip Haymaker => new("Haymaker", 1.35f)
    {
        Events = MeleeClips.HitEvents(0.75f),
        InterruptibleFrom = 1.15f,
        Keys =
        [
            Ready(0f),
            new(0.28f)
            {
                Hips = new(0.05f, -0.12f, -0.12f), Pelvis = new(-2f, 50f, 0f), Waist = new(-12f, 36f, -8f), Look = new(2f, 0f, 0f),
                RightArm = new(0.60f, 0.30f, -0.45f) { Elbow = new(1f, -0.2f, -0.5f), Grip = 1f },
                LeftArm = new(0f, 0f, 0.80f) { Grip = 0.4f }, RightLeg = RearFoot with { Heel = 0f },
            },
            new(0.62f)
            {
                Hips = new(0.06f, -0.17f, -0.17f), Pelvis = new(-4f, 58f, 0f), Waist = new(-16f, 46f, -10f),
                RightArm = new(0.55f, 0.38f, -0.62f) { Elbow = new(1f, -0.2f, -0.5f), Grip = 1f }, LeftLeg = LeadFoot,
            },
            new(0.75f)
            {
                IsSharp = true, Hips = new(-0.02f, -0.17f, 0.34f), Pelvis = new(12f, -18f, 0f), Waist = new(20f, -28f, 6f),
                RightArm = new(-0.14f, 0.08f, 0.97f) { Grip = 1f, Roll = 80f }, LeftArm = new(0.35f, -0.65f, -0.20f) { Grip = 0.6f },
                LeftLeg = Leg.Planted(0.08f, 0.60f), RightLeg = RearFoot with { Heel = 45f, Turn = 10f },
            },
            new(0.95f)
            {
                Hips = new(-0.04f, -0.22f, 0.34f), Pelvis = new(16f, -32f, 0f), Waist = new(30f, -42f, 6f),
                RightArm = new(-0.60f, -0.45f, 0.40f) { Grip = 1f, Roll = 90f }, LeftLeg = Leg.Planted(0.08f, 0.60f),
            },
            Ready(1.35f),
        ],
    };

    /// <summary>The knee comes up to the chest, then the sole shoves.</summary>
    public static KeyframeClip Kick => new("Kick", 1.3f)
    {
        Events = MeleeClips.HitEvents(0.72f),
        InterruptibleFrom = 1.1f,
        Keys =
        [
            Ready(0f),
            new(0.30f)
            {
                Hips = new(-0.04f, -0.04f, 0.12f), Pelvis = new(-12f, 0f, 0f), Waist = new(10f, 0f, 0f),
                Arms = new(0.55f, -0.20f, 0.20f) { Grip = 1f }, RightLeg = Leg.Free(0.06f, -0.40f, 0.30f) with { Heel = 5f },
            },
            new(0.60f)
            {
                Hips = new(-0.05f, -0.07f, 0.08f), Pelvis = new(-20f, 0f, 0f), Waist = new(22f, 0f, 0f),
                RightLeg = Leg.Free(0.06f, -0.22f, 0.30f) with { Heel = 0f },
            },
            new(0.72f)
            {
                IsSharp = true, Hips = new(-0.03f, -0.06f, 0.36f), Pelvis = new(-32f, -14f, 0f), Waist = new(6f, 10f, 0f),
                Arms = new(0.45f, -0.60f, -0.30f) { Grip = 1f }, RightLeg = Leg.Free(0f, 0.10f, 0.98f) with { Heel = -10f },
            },
            new(0.95f) { Hips = new(0f, -0.16f, 0.22f), Pelvis = new(8f, 0f, 0f), RightLeg = Leg.Planted(0.08f, 0.36f) },
            Ready(1.3f),
        ],
    };

    /// <summary>Both fists lift the baton over the head, hang there, and bring it down.</summary>
    public static KeyframeClip Smash => new("Smash", 1.7f)
    {
        Events = MeleeClips.HitEvents(0.95f),
        InterruptibleFrom = 1.5f,
        Overlap = 0.04f,
        Keys =
        [
            Ready(0f),
            new(0.36f)
            {
                Hips = new(0f, -0.02f, -0.04f), Pelvis = new(-6f, 8f, 0f), Waist = new(-16f, 0f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(-0.10f, 0.90f, 0f) { Elbow = new(0.4f, 0f, 1f), Grip = 1f },
            },
            new(0.78f)
            {
                Hips = new(0f, 0.01f, -0.08f), Pelvis = new(-10f, 8f, 0f), Waist = new(-30f, 0f, 0f),
                Arms = new(-0.14f, 0.70f, -0.34f) { Elbow = new(0.4f, 0f, 1f), Grip = 1f }, LeftLeg = LeadFoot with { Heel = 20f },
            },
            new(0.95f)
            {
                IsSharp = true, Hips = new(0f, -0.22f, 0.30f), Pelvis = new(18f, 0f, 0f), Waist = new(32f, 0f, 0f), Look = new(14f, 0f, 0f),
                Arms = new(-0.16f, -0.12f, 0.95f) { Grip = 1f, Roll = -15f },
                LeftLeg = Leg.Planted(0.10f, 0.56f), RightLeg = RearFoot with { Heel = 40f },
            },
            new(1.2f)
            {
                Hips = new(0f, -0.32f, 0.28f), Waist = new(50f, 0f, 0f), Arms = new(-0.16f, -0.70f, 0.60f) { Grip = 1f, Roll = -15f },
                LeftLeg = Leg.Planted(0.10f, 0.56f),
            },
            Ready(1.7f),
        ],
    };

    private static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.10f, 0f),
        Pelvis = new(4f, 24f, 0f),
        Waist = new(10f, -10f, 0f),
        Look = new(3f, 0f, 0f),
        LeftArm = new(-0.02f, -0.12f, 0.48f) { Grip = 1f },
        RightArm = new(0f, -0.12f, 0.34f) { Grip = 1f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
