using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Engine.Animation.Authoring;
using static Skyline.Content.Characters.Clips.ClipEvents;

namespace Skyline.Content.Heroes.Gromdar.Clips;

/// <summary>Gromdar's blows. All of them go downwards, where everybody else's head is.</summary>
internal static class GromdarClips
{
    public static readonly Leg Wide = Leg.Planted(0.16f, 0f) with { Turn = 22f, Knee = 0.4f };
    public static readonly Arm Raised = new(0.02f, 0.86f, -0.2f) { Elbow = new(1f, 0.2f, 0.3f), Grip = 1f };
    public static readonly Arm Back = new(0.6f, -0.4f, -0.55f) { Grip = 1f };

    /// <summary>A wrestler's stoop, with open hands.</summary>
    public static KeyframeClip Guard => new("GromdarGuard", 1.8f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys = [Ready(0f), Ready(0.9f) with { Hips = new(0f, -0.07f, 0f), Waist = new(10f, 4f, 0f) }],
    };

    /// <summary>Everybody's roll, but higher and with the arms drawn in, or his head and hands would go through the street.</summary>
    public static KeyframeClip Roll
    {
        get
        {
            PoseKey[] keys = [.. TraversalClips.EvadeForward.Keys];
            keys[1] = keys[1] with { Hips = new(0f, -0.06f, 0.05f), Arms = new(0.10f, -0.45f, 0.30f) };
            keys[2] = keys[2] with { Hips = new(0f, -0.52f, 0f) };
            var headDown = keys[2] with { Time = 0.21f, Hips = new(0f, 0.10f, 0.03f), BodyRotation = new(145f, 8f, 0f) };
            return TraversalClips.EvadeForward with { Name = "GromdarRoll", Keys = [.. keys[..2], headDown, .. keys[2..]] };
        }
    }

    public static KeyframeClip Swat => new("Swat", 0.52f)
    {
        Events = [GromdarSounds.Swing.At(0.1f), Hit(0.24f)],
        InterruptibleFrom = 0.4f,
        Keys =
        [
            Ready(0f),
            new(0.15f)
            {
                Hips = new(0.08f, -0.08f, -0.08f), Pelvis = new(2f, 24f, 0f), Waist = new(0f, 40f, -10f),
                RightArm = new(0.86f, 0.36f, -0.3f) { Grip = 0.2f },
            },
            new(0.24f)
            {
                IsSharp = true, Hips = new(0f, -0.2f, 0.06f), Pelvis = new(12f, -12f, 0f), Waist = new(22f, -20f, 6f),
                RightArm = new(0.05f, -0.42f, 0.88f) { Grip = 0.2f }, LeftArm = Back,
            },
            new(0.36f)
            {
                Hips = new(-0.08f, -0.22f, 0.04f), Pelvis = new(14f, -28f, 0f), Waist = new(24f, -44f, 10f),
                RightArm = new(-0.7f, -0.55f, 0.4f) { Grip = 0.2f },
            },
            Ready(0.52f),
        ],
    };

    public static KeyframeClip Smash => new("GromdarSmash", 0.82f)
    {
        Events = [GromdarSounds.Swing.At(0.22f), Hit(0.36f), Effect(0.38f, GromdarEffects.Dent)],
        InterruptibleFrom = 0.64f,
        Keys = [Ready(0f), Reared(0.19f), Down(0.36f), Down(0.54f), Ready(0.82f)],
    };

    /// <summary>Two long steps behind the shoulder.</summary>
    public static KeyframeClip Barge => new("Barge", 0.44f)
    {
        Events = [GromdarSounds.Swing.At(0.1f), Sounds.Step.At(0.16f), Hit(0.35f)],
        Keys =
        [
            Ready(0f),
            Stooped(0.14f) with
            {
                Hips = new(0f, 0.04f, 0f), LeftLeg = Leg.Free(0.1f, -0.55f, 0.5f), RightLeg = Leg.Free(0.1f, -0.75f, -0.6f),
            },
            Stooped(0.35f) with
            {
                IsSharp = true, Hips = new(0f, -0.22f, 0.12f), LeftLeg = Leg.Planted(0.1f, 0.3f), RightLeg = Leg.Planted(0.1f, -0.25f),
            },
            Stooped(0.44f),
        ],
    };

    public static KeyframeClip Charge => new("GromdarCharge", 2.8f)
    {
        Events = [GromdarSounds.Foghorn.At(0f)],
        Keys = [.. Enumerable.Range(0, 15).Select(static i => Stooped(0.2f * i) with { Waist = new(34f, 26f + i % 2 * 10f, -6f) })],
    };

    public static KeyframeClip Pounce => new("GromdarPounce", 0.52f)
    {
        Events = [GromdarSounds.Heave.At(0f), AtFeet(0f, EffectTags.DustLand)],
        Keys =
        [
            Ready(0f),
            Reared(0.2f) with { Legs = Leg.Free(0.16f, -0.66f, -0.45f) },
            Reared(0.42f) with { Legs = Leg.Free(0.2f, -0.6f, 0.2f) },
            Ready(0.52f) with { Arms = new(0f, 0.2f, 0.94f) { Grip = 1f } },
        ],
    };

    public static KeyframeClip PounceHit => new("GromdarPounceHit", 0.55f)
    {
        Events = [Hit(0.04f), Sounds.HeavyLand.At(0.04f), AtFeet(0.04f, EffectTags.HardLanding)],
        InterruptibleFrom = 0.4f,
        Keys = [Ready(0f) with { Arms = new(0f, 0.1f, 0.94f) { Grip = 1f } }, Down(0.05f), Down(0.28f), Ready(0.55f)],
    };

    public static KeyframeClip Pound => new("Pound", 0.46f)
    {
        Events = [Hit(0.28f), GromdarSounds.Crumble.At(0.28f), AtFeet(0.28f, EffectTags.Shockwave), Shake(0.28f, 1.2f)],
        Keys =
        [
            Down(0f) with { Hips = new(0f, -0.2f, 0f) },
            Reared(0.14f) with
            {
                LeftArm = Back, RightArm = Raised with { Up = 0.4f, Ahead = 0.4f, Reach = 0.7f }, Waist = new(-10f, 30f, -12f),
            },
            Down(0.28f) with { LeftArm = Back with { Up = 0.5f }, Waist = new(44f, -24f, 0f) },
            Down(0.46f) with { Hips = new(0f, -0.24f, 0f), LeftArm = Back },
        ],
    };

    public static KeyframeClip Quake => new("Quake", 1.35f)
    {
        Events =
        [
            GromdarSounds.Foghorn.At(0.05f), Hit(0.66f), GromdarSounds.Rumble.At(0.66f), AtFeet(0.66f, GromdarEffects.Crater),
            Shake(0.68f, 3f),
        ],
        InterruptibleFrom = 1.1f,
        Keys =
        [
            Down(0f),
            Reared(0.28f) with { Hips = new(0f, 0.8f, 0f), Legs = Leg.Free(0.2f, -0.62f, -0.4f) },
            Reared(0.43f) with { Hips = new(0f, 0.9f, 0f), Legs = Leg.Free(0.24f, -0.55f, 0.1f) },
            Down(0.66f),
            Down(1f),
            Ready(1.35f),
        ],
    };

    public static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.1f, 0f),
        Pelvis = new(6f, 0f, 0f),
        Waist = new(15f, -4f, 0f),
        Look = new(10f, 0f, 0f),
        Arms = new(0.42f, -0.58f, 0.42f) { Elbow = new(1f, -0.2f, -0.5f), Grip = 0.55f },
        Legs = Wide,
    };

    public static PoseKey Reared(float time) => new(time)
    {
        Hips = new(0f, 0f, -0.06f),
        Pelvis = new(-4f, 0f, 0f),
        Waist = new(-22f, 0f, 0f),
        Look = new(12f, 0f, 0f),
        Arms = Raised,
    };

    /// <summary>Both fists on the street.</summary>
    public static PoseKey Down(float time) => new(time)
    {
        IsSharp = true,
        Hips = new(0f, -0.34f, 0.02f),
        Pelvis = new(24f, 0f, 0f),
        Waist = new(40f, 0f, 0f),
        Look = new(20f, 0f, 0f),
        Arms = new(0f, -0.8f, 0.56f) { Grip = 1f },
        Legs = Wide,
    };

    private static PoseKey Stooped(float time) => new(time)
    {
        Pelvis = new(14f, 16f, 0f),
        Waist = new(28f, 34f, -6f),
        Look = new(8f, 0f, 0f),
        LeftArm = new(-0.3f, -0.2f, 0.45f) { Elbow = new(1f, 0f, 0.6f), Grip = 1f },
        RightArm = Back,
    };
}
