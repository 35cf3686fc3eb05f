using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using static Skyline.Content.Characters.Clips.ClipEvents;

namespace Skyline.Content.Heroes.Tolvark.Clips;

/// <summary>Tolvark's punches and dives: the armour winds up slowly, and the jets do the rest.</summary>
internal static class TolvarkClips
{
    public static readonly Leg Lead = Leg.Planted(0.14f, 0.22f);
    public static readonly Leg Rear = Leg.Planted(0.14f, -0.24f) with { Turn = 35f };
    public static readonly Leg Trailing = Leg.Free(0.08f, -0.95f, -0.12f) with { Heel = 55f };
    public static readonly Arm Cocked = new(0.34f, -0.22f, -0.26f) { Elbow = new(0.5f, 1f, -1f), Grip = 1f };
    public static readonly Arm Straight = new(-0.06f, -0.04f, 0.99f) { Grip = 1f, Roll = 85f };

    public static KeyframeClip Piston => new("Piston", 0.46f)
    {
        Events = PistonEvents(HumanBone.RightHand),
        InterruptibleFrom = 0.34f,
        Overlap = 0.01f,
        Keys =
        [
            Ready(0f),
            new(0.13f) { Hips = new(0.06f, -0.18f, -0.12f), Pelvis = new(2f, 26f, 0f), Waist = new(0f, 38f, -6f), RightArm = Cocked },
            new(0.2f)
            {
                IsSharp = true, Hips = new(-0.05f, -0.24f, 0.14f), Pelvis = new(12f, -26f, 4f), Waist = new(12f, -36f, 6f),
                RightArm = Straight, LeftArm = new(0.66f, -0.36f, -0.56f) { Grip = 1f }, RightLeg = Rear with { Heel = 40f },
            },
            new(0.32f) { Waist = new(14f, -40f, 6f), RightArm = Straight with { Up = -0.1f } },
            Ready(0.46f),
        ],
    };

    /// <summary>Both nozzles at the chest of whoever stands there.</summary>
    public static KeyframeClip Palms => new("Palms", 0.72f)
    {
        Events = [TolvarkSounds.JetBurst.At(0.22f), Hit(0.3f), Effect(0.3f, TolvarkEffects.Spout)],
        InterruptibleFrom = 0.55f,
        Keys =
        [
            Ready(0f),
            new(0.2f)
            {
                Hips = new(0f, -0.26f, -0.16f), Waist = new(-14f, 0f, 0f), Arms = Cocked with { Out = 0.5f, Grip = 0f, Wrist = -60f },
            },
            new(0.3f)
            {
                IsSharp = true, Hips = new(0f, -0.3f, 0.2f), Pelvis = new(14f, 0f, 0f), Waist = new(16f, 0f, 0f),
                Arms = new(0.1f, 0.02f, 0.98f) { Grip = 0f, Wrist = -80f }, RightLeg = Rear with { Heel = 40f },
            },
            new(0.48f) { Hips = new(0f, -0.2f, 0f), Waist = new(-8f, 0f, 0f), Arms = new(0.3f, 0.35f, 0.7f) { Grip = 0f, Wrist = -70f } },
            Ready(0.72f),
        ],
    };

    public static KeyframeClip Uppercut => new("JetUppercut", 0.95f)
    {
        Events = [TolvarkSounds.JetBurst.At(0.22f), AtFeet(0.26f, TolvarkEffects.Puddle), Hit(0.32f), Sounds.Land.At(0.76f)],
        InterruptibleFrom = 0.8f,
        Keys =
        [
            Ready(0f) with { BodyRotation = default(Vector3) },
            new(0.15f)
            {
                Hips = new(0.05f, -0.46f, 0f), BodyRotation = new(0f, 30f, 0f), Waist = new(30f, 24f, 0f),
                RightArm = new(0.2f, -0.55f, 0.15f) { Grip = 1f }, LeftLeg = Lead, RightLeg = Rear,
            },
            new(0.32f)
            {
                IsSharp = true, Hips = new(0f, 0.25f, 0.2f), BodyRotation = new(0f, -40f, 0f), Waist = new(-12f, -20f, 0f),
                RightArm = new(-0.05f, 0.8f, 0.55f) { Grip = 1f }, LeftArm = new(0.35f, -0.88f, -0.2f) { Grip = 0f }, Legs = Trailing,
            },
            new(0.54f)
            {
                Hips = new(0f, 0.95f, 0.2f), BodyRotation = new(0f, -270f, 0f), RightArm = new(0f, 0.99f, 0.05f) { Grip = 1f },
                Legs = Trailing,
            },
            Ready(0.78f) with { Hips = new(0f, -0.36f, 0f), BodyRotation = new(0f, -360f, 0f), Waist = new(24f, 0f, 0f) },
            Ready(0.95f),
        ],
    };

    /// <summary>Flat over the ground on his jets, one fist ahead.</summary>
    public static KeyframeClip Rush => new("JetRush", 0.4f)
    {
        Events = [TolvarkSounds.JetBurst.At(0f), AtFeet(0.04f, TolvarkEffects.Puddle), Hit(0.31f)],
        Keys =
        [
            Ready(0f) with { BodyRotation = default(Vector3) }, Flying(0.12f, 48f) with { RightArm = Cocked }, Flying(0.31f, 30f),
            Flying(0.4f, 14f),
        ],
    };

    public static KeyframeClip Gather => new("Gather", 0.2f)
    {
        Events = [TolvarkSounds.JetBurst.At(0.12f)],
        Keys =
        [
            Flying(0f, 0f) with { RightArm = Cocked },
            Flying(0.2f, -18f) with { RightArm = Cocked with { Up = 0.3f }, Waist = new(-10f, 36f, 0f) },
        ],
    };

    public static KeyframeClip Swoop => new("JetSwoop", 0.4f)
    {
        Keys =
        [
            Flying(0f, 30f) with { RightArm = Cocked }, Flying(0.14f, 95f) with { RightArm = new(0f, 0.96f, 0.25f) { Grip = 1f } },
            Flying(0.4f, 50f),
        ],
    };

    public static KeyframeClip Impact => new("JetImpact", 0.6f)
    {
        Events = [Hit(0.03f), AtFeet(0.03f, EffectTags.HardLanding), Sounds.HeavyLand.At(0.03f)],
        InterruptibleFrom = 0.4f,
        Keys =
        [
            Ready(0f) with { RightArm = Straight, Waist = new(20f, -30f, 0f) },
            Kneeling(0.08f) with { RightArm = new(0f, -0.6f, 0.78f) { Grip = 1f } },
            Kneeling(0.32f),
            Ready(0.6f),
        ],
    };

    public static ClipEvent[] PistonEvents(HumanBone hand) =>
        [TolvarkSounds.Hiss.At(0.08f), Effect(0.15f, TolvarkEffects.Puff(hand)), Hit(0.2f)];

    public static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.12f, 0f),
        Pelvis = new(4f, 10f, 0f),
        Waist = new(6f, -6f, 0f),
        Look = new(2f, 0f, 0f),
        Arms = new(0.24f, -0.36f, 0.42f) { Grip = 1f },
        LeftLeg = Lead,
        RightLeg = Rear,
    };

    public static PoseKey Kneeling(float time) => new(time)
    {
        Hips = new(0f, -0.56f, 0.08f),
        Pelvis = new(28f, 0f, 0f),
        Waist = new(36f, 0f, 0f),
        Look = new(14f, 0f, 0f),
        Arms = new(0.3f, -0.88f, 0.3f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.24f, 0.24f),
        RightLeg = Leg.Planted(0.16f, -0.22f) with { Heel = 55f },
    };

    private static PoseKey Flying(float time, float pitch) => new(time)
    {
        Hips = new(0f, 0.14f, 0f),
        BodyRotation = new(pitch, 0f, 0f),
        Waist = new(-6f, -16f, 0f),
        Look = new(-0.5f * pitch, 0f, 0f),
        RightArm = Straight with { Up = 0.4f },
        LeftArm = new(0.34f, -0.9f, -0.2f) { Grip = 0f, Wrist = -50f },
        Legs = Trailing,
    };
}
