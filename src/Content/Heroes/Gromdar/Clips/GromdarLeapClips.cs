using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Engine.Animation.Authoring;
using static Skyline.Content.Characters.Clips.ClipEvents;
using static Skyline.Content.Heroes.Gromdar.Clips.GromdarClips;

namespace Skyline.Content.Heroes.Gromdar.Clips;

/// <summary>Gromdar's leaps, landings, and his way up a wall.</summary>
internal static class GromdarLeapClips
{
    private static readonly Arm Overhead = new(0.1f, 0.9f, 0.36f) { Elbow = new(1f, 0f, -0.3f), Grip = 0.7f };
    private static readonly Leg OnWall = Leg.Free(0.2f, -0.6f, 0.42f) with { Heel = 5f, Knee = 0.7f };
    private static readonly Leg Hanging = Leg.Free(0.12f, -0.94f, -0.15f) with { Heel = 50f };

    public static KeyframeClip Crouch => new("GromdarCrouch", 0.14f)
    {
        Keys = [Ready(0f), Down(0.14f) with { IsSharp = false, Waist = new(26f, 0f, 0f), Look = new(-20f, 0f, 0f), Arms = Back }],
    };

    /// <summary>Stretched from the push, then knees up and arms flung back.</summary>
    public static KeyframeClip Soar => new("Soar", 1.1f)
    {
        HoldsLastPose = true,
        Events = [GromdarSounds.Heave.At(0f), AtFeet(0f, EffectTags.RollLanding), Shake(0f, 0.7f)],
        Keys =
        [
            new(0f) { BodyRotation = new(16f, 0f, 0f), Waist = new(4f, 0f, 0f), Look = new(-24f, 0f, 0f), Arms = Back, Legs = Hanging },
            new(0.22f) { Waist = new(-16f, 0f, 0f), Arms = new(0.5f, 0.8f, 0.25f) { Grip = 1f }, Legs = Hanging },
            new(0.6f)
            {
                BodyRotation = new(26f, 0f, 0f), Waist = new(18f, 0f, 0f), Look = new(4f, 0f, 0f),
                Arms = new(0.7f, 0.1f, -0.55f) { Grip = 0.9f }, Legs = Leg.Free(0.2f, -0.48f, 0.36f) with { Knee = 0.5f },
            },
            Falling(1.1f, 0f),
        ],
    };

    /// <summary>Arms and legs go round, as if there were something to climb.</summary>
    public static KeyframeClip Fall => new("GromdarFall", 1.2f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys = [Falling(0f, 0f), Falling(0.3f, 0.25f), Falling(0.6f, 0.5f), Falling(0.9f, 0.75f)],
    };

    public static KeyframeClip Land => new("GromdarLand", 0.7f)
    {
        InterruptibleFrom = 0.4f,
        Events = [Sounds.HeavyLand.At(0.02f), GromdarSounds.Crumble.At(0.02f), AtFeet(0.03f, EffectTags.HardLanding), Shake(0.03f, 1.5f)],
        Keys =
        [
            Ready(0f) with { Arms = new(0.8f, 0.4f, 0f) }, Down(0.08f) with { Arms = new(0.45f, -0.8f, 0.3f) { Grip = 1f } }, Ready(0.7f),
        ],
    };

    /// <summary>The left hand digs into the wall, and his weight sags onto it.</summary>
    public static KeyframeClip Grip => new("GromdarGrip", 0.35f)
    {
        HoldsLastPose = true,
        Events = [GromdarSounds.Crumble.At(0.01f), Effect(0.04f, GromdarEffects.Chips), Shake(0.01f, 0.4f)],
        Keys = [Holding(0f, 0.06f), Holding(0.12f, -0.12f), Holding(0.35f, -0.06f)],
    };

    public static KeyframeClip PullUp => new("PullUp", 0.12f)
    {
        Keys = [Holding(0f, -0.08f), Holding(0.12f, -0.2f) with { Legs = OnWall with { Reach = 0.55f } }],
    };

    public static KeyframeClip Reach => new("GromdarReach", 0.5f)
    {
        HoldsLastPose = true,
        Events = [GromdarSounds.Swing.At(0f)],
        Keys =
        [
            Holding(0f, -0.1f), Holding(0.16f, 0f) with { Arms = new(0.4f, -0.8f, 0.2f) { Grip = 0f }, Legs = Hanging },
            Holding(0.5f, 0.06f).Mirrored(),
        ],
    };

    private static PoseKey Holding(float time, float height) => new(time)
    {
        Hips = new(0f, height, -0.1f),
        BodyRotation = new(-4f, 12f, -5f),
        Waist = new(6f, 14f, -8f),
        Look = new(-30f, 0f, 0f),
        LeftArm = Overhead,
        RightArm = new(0.7f, -0.5f, -0.1f) { Grip = 0.8f },
        LeftLeg = OnWall with { Hang = new(0.16f, -0.85f, 0.35f), Reach = 0.92f },
        RightLeg = OnWall,
    };

    /// <param name="time">Seconds into the clip.</param>
    /// <param name="round">The part of a circle that arms and legs have gone.</param>
    private static PoseKey Falling(float time, float round)
    {
        var (up, ahead) = MathF.SinCos(round * MathF.Tau);
        return new(time)
        {
            BodyRotation = new(10f, 6f * ahead, 4f * up),
            Waist = new(8f, -12f * ahead, 0f),
            Look = new(22f, 0f, 0f),
            LeftArm = new(0.75f, 0.35f + 0.4f * up, 0.5f * ahead) { Grip = 0.9f },
            RightArm = new(0.75f, 0.35f - 0.4f * up, -0.5f * ahead) { Grip = 0.9f },
            LeftLeg = Leg.Free(0.2f, -0.7f + 0.12f * up, 0.1f - 0.4f * ahead) with { Knee = 0.5f },
            RightLeg = Leg.Free(0.2f, -0.7f - 0.12f * up, 0.1f + 0.4f * ahead) with { Knee = 0.5f },
        };
    }
}
