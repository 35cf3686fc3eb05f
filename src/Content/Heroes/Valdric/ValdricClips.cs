using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>Valdric's moves with wings, shield and ice axe.</summary>
public static class ValdricClips
{
    public const string BeginFrost = "beginFrost";
    public const string EndFrost = "endFrost";
    public const string ShowRadius = "showRadius";

    /// <summary>A little more than his jump rises.</summary>
    private const float Plunge = 14f;

    /// <summary>A quick throw, then the heavy one that waits for the shield.</summary>
    public static readonly TriggerId Throw = new("ValdricThrow");

    /// <summary>Pointed at one enemy, raised, then driven into the ground.</summary>
    public static readonly TriggerId Axe = new("ValdricAxe");

    /// <summary>The launch, the updraught, then the dart ahead.</summary>
    public static readonly TriggerId Wings = new("ValdricWings");

    /// <summary>The run-up, the three blows, then the avalanche.</summary>
    public static readonly TriggerId Finisher = new("ValdricFinisher");

    private static KeyframeClip QuickThrow => PowerClips.ThrowShield.Mirrored("ValdricQuickThrow") with
    {
        Events = [new(0.34f, "shieldStartMove"), ValdricSounds.ShieldWhirr.At(0.3f)],
    };

    private static KeyframeClip HeavyThrow => new("ValdricHeavyThrow", 1.2f)
    {
        Events =
        [
            ValdricSounds.ShieldWhirr.At(0.3f), new(0.38f, ValdricGear.ReleaseShield), new(0.38f, AnimatorEventsConfig.THROW),
            new(0.98f, ValdricGear.CatchShield),
        ],
        Keys =
        [
            PowerClips.Ready(0f) with { BodyRotation = Vector3.Zero },
            new(0.14f) { Hips = new(0f, -0.24f, 0f), BodyRotation = new(0f, 40f, 0f), LeftArm = new(-0.7f, -0.2f, 0.3f) { Grip = 1f } },
            new(0.27f) { BodyRotation = new(0f, -180f, 0f), LeftArm = new(0.95f, 0f, 0f) { Grip = 1f } },
            new(0.38f)
            {
                IsSharp = true, BodyRotation = new(0f, -360f, 0f), Waist = new(8f, 20f, 0f),
                LeftArm = new(0.1f, 0.1f, 0.98f) { Grip = 0f },
            },
            new(0.92f) { Hips = new(0f, -0.14f, 0.05f), BodyRotation = new(0f, -360f, 0f), LeftArm = new(0.15f, 0.3f, 0.9f) { Grip = 0f } },
            new(1.04f) { Hips = new(0f, -0.2f, -0.14f), Waist = new(-6f, -24f, 0f), LeftArm = new(0.3f, 0f, 0.3f) { Grip = 1f } },
            PowerClips.Ready(1.2f),
        ],
    };

    private static KeyframeClip PointAxe => new("ValdricPointAxe", 0.8f)
    {
        Events = [new(0.28f, BeginFrost), ValdricSounds.FrostCrack.At(0.26f), new(0.58f, EndFrost)],
        Keys =
        [
            PowerClips.Ready(0f),
            Raised(0.17f),
            new(0.28f)
            {
                IsSharp = true, Hips = new(0f, -0.18f, 0.14f), Waist = new(10f, -34f, 0f), Look = Vector3.Zero,
                RightArm = new(-0.05f, 0f, 0.98f) { Grip = 1f }, LeftLeg = Leg.Planted(0.08f, 0.42f),
            },
            new(0.58f) { Hips = new(0f, -0.16f, 0.06f), Waist = new(4f, -30f, 0f), RightArm = new(-0.05f, 0.04f, 0.92f) { Grip = 1f } },
            PowerClips.Ready(0.8f),
        ],
    };

    private static KeyframeClip WhirlAxe => new("ValdricWhirlAxe", 1.15f)
    {
        Events =
        [
            new(0.1f, BeginFrost), ValdricSounds.FrostGale.At(0.05f), new(0.15f, ShowRadius), new(0.7f, AnimatorEventsConfig.CHECK_FOR_HIT),
        ],
        Keys =
        [
            PowerClips.Ready(0f),
            Raised(0.15f),
            .. Enumerable.Range(1, 4).Select(static i => new PoseKey(0.15f + 0.1f * i)
            {
                RightArm = new(0.2f + 0.35f * MathF.Sin(i * 1.9f), 0.85f, 0.35f * MathF.Cos(i * 1.9f)) { Grip = 1f },
            }),
            Raised(0.62f),
            Chop(0.7f),
            Chop(0.88f) with { IsSharp = false },
            PowerClips.Ready(1.15f),
        ],
    };

    private static KeyframeClip PlantAxe => new("ValdricPlantAxe", 0.8f)
    {
        Events = [.. MeleeClips.HitEvents(0.34f)],
        Keys = [PowerClips.Ready(0f), Raised(0.24f), Chop(0.34f), Chop(0.54f) with { IsSharp = false }, PowerClips.Ready(0.8f)],
    };

    /// <summary>The shield twice, then the axe from above.</summary>
    private static KeyframeClip ThreeBlows => new("ValdricThreeBlows", 1.45f)
    {
        Events = [.. MeleeClips.HitEvents(0.16f), .. MeleeClips.HitEvents(0.46f), .. MeleeClips.HitEvents(1f)],
        Keys =
        [
            PowerClips.Ready(0f),
            Bash(0.16f, twist: 40f),
            new(0.33f) { Hips = new(0f, -0.26f, -0.05f), Waist = new(20f, 50f, 0f), LeftArm = new(-0.6f, -0.3f, 0.3f) { Grip = 1f } },
            Bash(0.46f, twist: -30f) with { LeftArm = new(0.5f, 0.3f, 0.75f) { Grip = 1f } },
            ThreadAirClips.Crouched(0.62f),
            Raised(0.86f) with { Hips = new(0f, 0.6f, 0.1f), Legs = Leg.Free(0.1f, -0.65f, -0.4f) },
            Chop(1f),
            Chop(1.2f) with { IsSharp = false },
            PowerClips.Ready(1.45f),
        ],
    };

    private static KeyframeClip Avalanche => new("ValdricAvalanche", 1.5f)
    {
        Events =
        [
            ValdricSounds.FrostGale.At(0.05f), new(0.85f, nameof(UnitAnimator.ShowEffect), ValdricEffects.Avalanche),
            new(0.85f, AnimatorEventsConfig.CHECK_FOR_HIT),
        ],
        Keys =
        [
            PowerClips.Ready(0f),
            ThreadAirClips.Crouched(0.16f),
            Raised(0.5f) with { Hips = new(0f, 0.8f, 0f), Legs = Leg.Free(0.1f, -0.6f, -0.5f) },
            Raised(0.72f) with { Hips = new(0f, 0.9f, 0.1f), Legs = Leg.Free(0.1f, -0.7f, -0.4f) },
            Chop(0.85f),
            Chop(1.2f) with { IsSharp = false },
            PowerClips.Ready(1.5f),
        ],
    };

    /// <summary>So long that he has nearly stopped rising when the flight begins, which is level.</summary>
    private static KeyframeClip Launch => new("ValdricLaunch", 0.78f)
    {
        Events = [Sounds.Jump.At(0.01f), new(0.01f, nameof(UnitAnimator.ShowEffect), EffectTags.DustJump)],
        Keys = [Arrow(0f, pitch: 5f), Arrow(0.45f, pitch: 25f), Arrow(0.78f, pitch: 55f) with { Arms = new(0.9f, 0f, -0.1f) }],
    };

    private static KeyframeClip Updraught => new("ValdricUpdraught", 0.75f)
    {
        Events = [Sounds.Whoosh.At(0.01f), new(0.01f, nameof(UnitAnimator.ShowEffect), ValdricEffects.Drift)],
        Keys =
        [
            Arrow(0f, pitch: 0f) with { Arms = new(0.85f, 0.45f, 0f) },
            Arrow(0.14f, pitch: 0f) with { BodyRotation = new(0f, 60f, 0f) },
            Arrow(0.55f, pitch: 0f) with { BodyRotation = new(10f, 360f, 0f) },
            Arrow(0.75f, pitch: 0f) with { BodyRotation = new(55f, 360f, 0f), Arms = new(0.9f, 0f, -0.1f) },
        ],
    };

    private static KeyframeClip Dart => new("ValdricDart", 0.5f)
    {
        Events = [Sounds.Whoosh.At(0.01f)],
        Keys = [Arrow(0f, pitch: 80f), Arrow(0.35f, pitch: 88f), Arrow(0.5f, pitch: 75f) with { Arms = new(0.9f, 0f, -0.1f) }],
    };

    public static AnimationSet AddTo(AnimationSet set, ClipLibrary clips)
    {
        var glide = Motion.Blend1D(
            "ForwardTilt", (0f, clips[FlightClips.Glide]), (-1f, clips[FlightClips.GlideDive]), (1f, clips[FlightClips.GlideUp]));

        // The glide is a stance, so that it comes back by itself after a dash.
        return set
            .AddStance(new Stance(glide, static a => a.GetBool(ValdricGear.IsGliding)))
            .On(Triggers.ShowWings, 0, null)
            .On(Triggers.WingsLand, Fast(FlightClips.GlideLand, 1.8f))
            .On(Triggers.Jump, Leap(JumpClips.Jump) with { Speed = 1.3f }, Leap(JumpClips.Somersault))
            .On(Triggers.Hit, Struck(ReactionClips.HitInFace), Struck(ReactionClips.HitInBody), Struck(ReactionClips.HitFromLeft),
                Struck(ReactionClips.HitFromRight))
            .On(Throw, Fast(QuickThrow, 1.6f), Fast(HeavyThrow) with { OnExit = ShowShield })
            .On(Axe, Fast(PointAxe), Fast(WhirlAxe), Fast(PlantAxe))
            .On(Wings, Fast(Launch), Fast(Updraught), Fast(Dart))
            .On(Finisher, Fast(ThreadClips.LowDash), Fast(ThreeBlows), Fast(Avalanche));

        AnimatorAction Fast(KeyframeClip clip, float speed = 1f) => new(clips[clip]) { FadeIn = 0.08f, Speed = speed };

        // Off a wall he flies on: a leap that held its last pose would hide the glide.
        AnimatorAction Leap(KeyframeClip clip) =>
            CommonAnimations.InAir(clips[clip with { Name = $"Valdric{clip.Name}", HoldsLastPose = false }]) with { FadeIn = 0.18f };

        AnimatorAction Struck(KeyframeClip clip) => new(clips[Plunging(clip)]) { FadeIn = 0.03f };
    }

    /// <summary>
    /// A flinch that takes him down to the ground from wherever he jumped: his wings open as soon as it ends, and would carry him out of
    /// the fight.
    /// </summary>
    private static KeyframeClip Plunging(KeyframeClip flinch)
    {
        var staggered = flinch.Keys.First(static key => key.Travel is not null);
        return flinch with { Name = $"Valdric{flinch.Name}", Keys = [.. flinch.Keys.Select(Lower)] };

        PoseKey Lower(PoseKey key)
        {
            var drop = Maths.Up * (-Plunge * MathF.Pow(key.Time / flinch.Length, 2f));
            var back = key.Travel ?? staggered.Travel!.Value * (key.Time / staggered.Time);
            return key with { Travel = back + drop, LeftLeg = Follow(key.LeftLeg), RightLeg = Follow(key.RightLeg) };

            Leg? Follow(Leg? leg) => leg is { } foot ? foot with { Step = foot.Step + drop } : null;
        }
    }

    private static void ShowShield(Animator animator) => animator.Object.Get<UnitAnimator>()?.AnimatorEvent(ValdricGear.CatchShield);

    private static PoseKey Raised(float time) => new(time)
    {
        Hips = new(0f, -0.04f, -0.05f), Pelvis = new(0f, 10f, 0f), Waist = new(-18f, 18f, 0f), Look = new(-8f, 0f, 0f),
        RightArm = new(0.15f, 0.9f, -0.25f) { Grip = 1f, Elbow = new(1f, 0f, 0.4f) }, LeftArm = new(0.3f, -0.2f, 0.55f) { Grip = 1f },
    };

    private static PoseKey Chop(float time) => new(time)
    {
        IsSharp = true, Hips = new(0f, -0.48f, 0.14f), Pelvis = new(26f, -10f, 0f), Waist = new(40f, -20f, 0f), Look = new(16f, 0f, 0f),
        RightArm = new(-0.05f, -0.75f, 0.62f) { Grip = 1f }, LeftArm = new(0.7f, -0.1f, -0.45f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.14f, 0.36f), RightLeg = Leg.Planted(0.12f, -0.3f) with { Heel = 48f },
    };

    private static PoseKey Bash(float time, float twist) => new(time)
    {
        IsSharp = true, Hips = new(0f, -0.18f, 0.24f), Waist = new(14f, twist, 0f),
        LeftArm = new(-0.3f, 0.1f, 0.7f) { Grip = 1f, Elbow = new(1f, 0f, 0.3f) }, RightArm = new(0.4f, -0.4f, -0.4f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.08f, 0.45f),
    };

    private static PoseKey Arrow(float time, float pitch) => new(time)
    {
        BodyRotation = new(pitch, 0f, 0f), Waist = new(-8f, 0f, 0f), Look = new(-25f, 0f, 0f), Arms = new(0.22f, -0.93f, -0.2f),
        Legs = Leg.Free(0.03f, -0.97f, -0.08f) with { Heel = 60f },
    };
}
