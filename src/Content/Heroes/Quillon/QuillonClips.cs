using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>Quillon's moves, most of them taken from the running track.</summary>
public static class QuillonClips
{
    /// <summary>Right, left, then with both hands.</summary>
    public static readonly TriggerId Zap = new("QuillonZap");

    /// <summary>The crouch, then the dart.</summary>
    public static readonly TriggerId Dart = new("QuillonDart");

    /// <summary>Right, left, then with both palms.</summary>
    public static readonly TriggerId Strike = new("QuillonStrike");

    /// <summary>The blocks, the finish line, then an afterimage's dart, its crouch and its strike.</summary>
    public static readonly TriggerId Race = new("QuillonRace");

    public static readonly TriggerId Haymaker = new("QuillonHaymaker");
    public static readonly TriggerId Rain = new("QuillonRain");
    public static readonly TriggerId Toss = new("QuillonToss");
    public static readonly TriggerId Whistle = new("QuillonWhistle");

    /// <summary>The last stride, the flight, then a stride that costs no time.</summary>
    public static readonly TriggerId Hurdle = new("QuillonHurdle");

    private static KeyframeClip Point => new("QuillonPoint", 0.34f)
    {
        Events = [new(0.1f, AnimatorEventsConfig.SHOOT)],
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.1f)
            {
                IsSharp = true, Waist = new(6f, -38f, 0f), RightArm = new(-0.05f, 0.08f, 0.98f) { Grip = 0.2f, Roll = 80f },
                LeftArm = new(0.3f, -0.4f, -0.3f) { Grip = 1f },
            },
            new(0.2f) { Waist = new(-2f, -30f, 0f), RightArm = new(0f, 0.35f, 0.75f) { Grip = 0.2f } },
            PowerClips.Ready(0.34f),
        ],
    };

    private static KeyframeClip Crouch => new("QuillonCrouch", 0.1f) { Keys = [PowerClips.Ready(0f), OnBlocks(0.1f)] };

    private static KeyframeClip Darting =>
        new("QuillonDarting", 0.2f) { Keys = [Stride(0f), Stride(0.2f) with { Waist = new(4f, 0f, 0f) }] };

    private static KeyframeClip Punch => new("QuillonPunch", 0.36f)
    {
        Events = [.. MeleeClips.HitEvents(0.13f)],
        Keys = [Stride(0f), Lunge(0.13f), Lunge(0.22f) with { IsSharp = false }, PowerClips.Ready(0.36f)],
    };

    private static KeyframeClip WindUpPunch => new("QuillonWindUpPunch", 0.75f)
    {
        Events =
            [QuillonSounds.SparkCharge.At(0.01f), .. MeleeClips.HitEvents(0.36f), new(0.37f, AnimatorEventsConfig.CHECK_FOR_SPECIAL_HIT)],
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.1f) { Waist = new(-6f, 30f, 0f), RightArm = new(0.2f, 0.95f, 0f) { Grip = 1f } },
            new(0.18f) { RightArm = new(0.25f, 0f, -0.95f) { Grip = 1f } },
            new(0.28f) { Hips = new(0f, -0.28f, -0.12f), Waist = new(14f, 50f, 0f), RightArm = new(0.25f, -0.7f, -0.4f) { Grip = 1f } },
            Lunge(0.36f),
            Lunge(0.52f) with { IsSharp = false },
            PowerClips.Ready(0.75f),
        ],
    };

    private static KeyframeClip Overload => new("QuillonOverload", 0.9f)
    {
        Events = [QuillonSounds.SparkCharge.At(0.01f), new(0.3f, AnimatorEventsConfig.SHOOT), QuillonSounds.SparkBurst.At(0.3f)],
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.2f) { Hips = new(0f, -0.32f, 0f), Waist = new(34f, 0f, 0f), Arms = new(-0.3f, -0.2f, 0.4f) { Grip = 1f } },
            ChestOut(0.3f) with { Arms = new(0.6f, 0.75f, 0.2f) { Grip = 0f } },
            new(0.65f) { Waist = new(-16f, 0f, 0f), Arms = new(0.7f, 0.65f, 0.2f) { Grip = 0f } },
            PowerClips.Ready(0.9f),
        ],
    };

    private static KeyframeClip Whistling => new("QuillonWhistling", 1.1f)
    {
        Events = [QuillonSounds.BikeWhistle.At(0.08f)],
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.12f)
            {
                Waist = new(-10f, 20f, 0f), Look = new(-8f, 50f, 0f), RightArm = new(-0.2f, 0.2f, 0.28f) { Elbow = new(1f, 0f, 0f) },
                LeftArm = new(0.35f, -0.55f, -0.1f) { Grip = 1f },
            },
            new(0.34f) { Waist = new(-12f, 22f, 0f), RightArm = new(-0.2f, 0.2f, 0.28f) { Elbow = new(1f, 0f, 0f) } },
            new(0.46f) { IsSharp = true, Waist = new(10f, -34f, 0f), Look = Vector3.Zero, RightArm = new(0f, 0.1f, 0.99f) { Grip = 0.6f } },
            new(0.9f) { Waist = new(6f, -30f, 0f), RightArm = new(0f, 0.12f, 0.97f) { Grip = 0.6f } },
            PowerClips.Ready(1.1f),
        ],
    };

    /// <summary>Time nearly stands still meanwhile, so the pose has to be there at once.</summary>
    private static KeyframeClip Blocks => new("QuillonBlocks", 0.5f)
    {
        Events = [QuillonSounds.SparkCharge.At(0.01f)],
        ClampsToGround = true,
        Keys = [PowerClips.Ready(0f), OnBlocks(0.09f), OnBlocks(0.5f)],
    };

    private static KeyframeClip FinishLine => new("QuillonFinishLine", 0.7f)
    {
        Keys = [OnBlocks(0f), ChestOut(0.08f), ChestOut(0.45f) with { IsSharp = false }, PowerClips.Ready(0.7f)],
    };

    private static KeyframeClip HurdleFlight => new("QuillonHurdleFlight", 0.7f)
    {
        Events = [Sounds.Jump.At(0.01f)],
        Keys =
        [
            Stride(0f),
            new(0.2f)
            {
                Hips = Vector3.Zero, BodyRotation = new(6f, 0f, 0f), Waist = new(30f, 14f, 0f), Look = new(-6f, 0f, 0f),
                LeftArm = new(0f, -0.1f, 0.95f), RightArm = new(0.4f, -0.3f, -0.75f),
                RightLeg = Leg.Free(0f, -0.15f, 0.97f), LeftLeg = Leg.Free(0.3f, -0.3f, -0.65f),
            },
            new(0.7f) { Waist = new(16f, 0f, 0f), RightLeg = Leg.Free(0f, -0.6f, 0.7f), LeftLeg = Leg.Free(0.1f, -0.5f, -0.5f) },
        ],
    };

    public static AnimationSet AddTo(AnimationSet set, ClipLibrary clips)
    {
        return set
            .On(Zap, Fast(Point), Fast(Point.Mirrored("QuillonPointLeft")), Fast(PowerClips.Cast, 1.9f))
            .On(Dart, Fast(Crouch), Streaking(Darting))
            .On(Strike, Fast(Punch), Fast(Punch.Mirrored("QuillonPunchLeft")), Fast(PowerClips.Cast, 2f))
            .On(Race, Fast(Blocks), Fast(FinishLine), Held(Darting), Held(Crouch), Held(Punch))
            .On(Haymaker, Fast(WindUpPunch))
            .On(Rain, Fast(Overload))
            .On(Toss, Fast(WeaponClips.Throw, 2.4f))
            .On(Whistle, Fast(Whistling))
            .On(Hurdle, Fast(Darting, 4f), Fast(HurdleFlight), Fast(Darting, 20f));

        AnimatorAction Fast(KeyframeClip clip, float speed = 1f) => new(clips[clip]) { FadeIn = 0.04f, Speed = speed };

        AnimatorAction Held(KeyframeClip clip) => Fast(clip with { Name = $"{clip.Name}Held", HoldsLastPose = true }) with { FadeIn = 0f };

        AnimatorAction Streaking(KeyframeClip clip) => StrikeArc.AddTo(Fast(clip), HumanBone.Chest, clip.Length / 2f);
    }

    private static PoseKey OnBlocks(float time) => new(time)
    {
        Hips = new(0f, -0.38f, -0.05f), Pelvis = new(52f, 0f, 0f), Waist = new(34f, 0f, 0f), Look = new(10f, 0f, 0f),
        Arms = new(0.12f, -0.93f, 0.25f) { Grip = 0f },
        LeftLeg = Leg.Planted(0.03f, 0.08f) with { Heel = 30f }, RightLeg = Leg.Planted(0.03f, -0.5f) with { Heel = 55f },
    };

    private static PoseKey Stride(float time) => new(time)
    {
        Hips = new(0f, -0.12f, 0f), BodyRotation = new(42f, 0f, 0f), Pelvis = Vector3.Zero, Waist = Vector3.Zero, Look = new(-30f, 0f, 0f),
        LeftArm = new(0.05f, 0.1f, 0.6f) { Grip = 1f }, RightArm = new(0.2f, -0.4f, -0.7f) { Grip = 1f },
        RightLeg = Leg.Free(0.03f, -0.4f, 0.4f), LeftLeg = Leg.Free(0.03f, -0.95f, -0.28f),
    };

    private static PoseKey Lunge(float time) => new(time)
    {
        IsSharp = true, Hips = new(0f, -0.26f, 0.22f), BodyRotation = Vector3.Zero, Pelvis = new(12f, -18f, 0f), Waist = new(16f, -36f, 0f),
        Look = Vector3.Zero, RightArm = new(-0.12f, 0.08f, 0.98f) { Grip = 1f, Roll = 90f },
        LeftArm = new(0.3f, -0.4f, -0.6f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.06f, 0.55f), RightLeg = Leg.Planted(0.06f, -0.35f) with { Heel = 50f },
    };

    private static PoseKey ChestOut(float time) => new(time)
    {
        IsSharp = true, Hips = new(0f, -0.04f, 0.08f), Pelvis = new(4f, 0f, 0f), Waist = new(-24f, 0f, 0f), Look = new(-18f, 0f, 0f),
        Arms = new(0.75f, 0.1f, -0.6f) { Grip = 0f }, LeftLeg = Leg.Planted(0.08f, 0.2f), RightLeg = Leg.Planted(0.08f, -0.2f),
    };
}
