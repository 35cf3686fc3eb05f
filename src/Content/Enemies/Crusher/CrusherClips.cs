using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Crusher;

/// <summary>A hunched bulk with hanging fists, his leap, and his stomp.</summary>
internal static class CrusherClips
{
    public static readonly TriggerId Leap = new("CrusherLeap");
    public static readonly TriggerId Strike = new("CrusherStrike");

    private static readonly PoseKey Hunched = new(0f)
    {
        Hips = new(0f, -0.12f, -0.05f), Pelvis = new(8f, 0f, 0f), Waist = new(20f, 0f, 0f), Look = new(0f, 0f, 0f),
        Arms = new(0.45f, -0.78f, 0.3f) { Elbow = new(1f, 0f, -0.5f), Grip = 1f, Roll = 60f, Shrug = 0.6f },
        Legs = Leg.Planted(0.18f, 0f) with { Turn = 22f, Knee = 0.4f },
    };

    private static readonly PoseKey Squatting = Hunched with
    {
        Hips = new(0f, -0.48f, -0.14f),
        Pelvis = new(26f, 0f, 0f),
        Waist = new(26f, 0f, 0f),
        Arms = new(0.4f, -0.2f, -0.85f) { Grip = 1f },
    };

    private static readonly PoseKey FistsUp = new(0f)
    {
        Hips = Vector3.Zero, Pelvis = new(-8f, 0f, 0f), Waist = new(-18f, 0f, 0f), Look = new(24f, 0f, 0f),
        Arms = new(0f, 0.85f, -0.2f) { Elbow = new(1f, 0.2f, 0.4f), Grip = 1f }, Legs = Leg.Free(0.2f, -0.6f, -0.15f),
    };

    private static readonly PoseKey Swinging = FistsUp with { Waist = new(16f, 0f, 0f), Arms = new(0f, 0.2f, 0.9f) { Grip = 1f } };

    private static readonly PoseKey FistsDown = Hunched with
    {
        IsSharp = true,
        Hips = new(0f, -0.52f, 0f),
        Pelvis = new(32f, 0f, 0f),
        Waist = new(40f, 0f, 0f),
        Look = new(30f, 0f, 0f),
        Arms = new(0f, -0.85f, 0.5f) { Grip = 1f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("CrusherStance", Hunched, seconds: 2.6f, bob: 0.035f);

    public static KeyframeClip Squat => new("CrusherSquat", 0.7f)
    {
        Events = [EnemySounds.Roar.At(0.02f)],
        Keys = [Hunched, Squatting.At(0.45f), Squatting.At(0.7f) with { Hips = new(0f, -0.54f, -0.16f) }],
    };

    public static KeyframeClip Flight => new("CrusherFlight", 1.3f)
    {
        Events = [Sounds.Jump.At(0f), new(0f, nameof(UnitAnimator.ShowDustEffectLand)), Sounds.Whoosh.At(0.8f)],
        Keys = [Squatting, FistsUp.At(0.2f) with { Legs = Leg.Free(0.1f, -0.98f, -0.1f) }, FistsUp.At(1.15f), Swinging.At(1.3f)],
    };

    public static KeyframeClip Landing => new("CrusherLanding", 1.3f)
    {
        Events = [Sounds.HeavyLand.At(0f), new(0.08f, AnimatorEventsConfig.CHECK_FOR_HIT)],
        Keys = [Swinging, FistsDown.At(0.12f), FistsDown.At(0.8f) with { IsSharp = false }, Hunched.At(1.3f)],
    };

    public static KeyframeClip Swipe => EnemyAttackClips.Haymaker.WithTell("CrusherSwipe", EnemySounds.Roar).WithStep(0.3f);

    /// <summary>Pounds the ground with both fists.</summary>
    public static KeyframeClip Pound => new("CrusherPound", 1.7f)
    {
        Events =
        [
            EnemySounds.Roar.At(0.02f), .. EnemyClips.Warning(0.9f), Sounds.HeavyLand.At(0.88f),
            new(0.9f, AnimatorEventsConfig.CHECK_FOR_HIT),
        ],
        Keys =
        [
            Hunched, Rearing(0.35f), Rearing(0.7f) with { Waist = new(-28f, 0f, 0f) }, FistsDown.At(0.9f),
            FistsDown.At(1.25f) with { IsSharp = false }, Hunched.At(1.7f),
        ],
    };

    private static PoseKey Rearing(float time) => FistsUp.At(time) with { LeftLeg = Hunched.LeftLeg, RightLeg = Hunched.RightLeg };
}
