using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Grappler;

/// <summary>A wrestler's open arms, his pounce, and the pounding on the ground.</summary>
internal static class GrapplerClips
{
    public static readonly TriggerId Pounce = new("Pounce");

    private static readonly PoseKey Open = new(0f)
    {
        Hips = new(0f, -0.2f, -0.04f), Pelvis = new(12f, 0f, 0f), Waist = new(20f, 0f, 0f), Look = new(-4f, 0f, 0f),
        Arms = new(0.5f, -0.28f, 0.52f) { Elbow = new(1f, -0.2f, -0.4f), Grip = 0.1f },
        Legs = Leg.Planted(0.2f, 0f) with { Turn = 24f, Knee = 0.4f },
    };

    private static readonly PoseKey Wide = Open with
    {
        Hips = new(0f, -0.34f, -0.1f),
        Waist = new(2f, 0f, 0f),
        Arms = new(0.9f, 0.4f, 0.05f) { Grip = 0f },
    };

    private static readonly PoseKey Diving = new(0f)
    {
        Hips = new(0f, 0.55f, 0f), Pelvis = new(48f, 0f, 0f), Waist = new(6f, 0f, 0f), Look = new(6f, 0f, 0f),
        Arms = new(0.55f, 0.2f, 0.78f) { Grip = 0f }, Legs = Leg.Free(0.2f, -0.6f, -0.65f),
    };

    private static readonly PoseKey Kneeling = new(0f)
    {
        Hips = new(0f, -0.42f, -0.1f), Pelvis = new(22f, 0f, 0f), Waist = new(26f, 0f, 0f), Look = new(36f, 0f, 0f),
        Arms = new(0.1f, -0.7f, 0.55f) { Grip = 1f }, Legs = Leg.Planted(0.26f, -0.2f) with { Turn = 30f, Knee = 0.5f, Heel = 40f },
    };

    private static readonly PoseKey FistUp = Kneeling with { Waist = new(4f, 30f, 0f), RightArm = new(0.35f, 0.6f, -0.1f) { Grip = 1f } };

    private static readonly PoseKey FistDown = Kneeling with
    {
        IsSharp = true,
        Waist = new(44f, -22f, 0f),
        RightArm = new(-0.1f, -0.8f, 0.58f) { Grip = 1f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("GrapplerStance", Open, seconds: 1.3f, bob: 0.04f);

    public static GaitClip Prowl =>
        LocomotionClips.Walk with { Name = "GrapplerProwl", Width = 0.12f, Sink = 0.17f, Lean = 16f, Sway = 0.05f };

    public static KeyframeClip Spread => new("GrapplerSpread", 0.65f)
    {
        Events = [EnemySounds.Growl.At(0.02f)],
        Keys = [Open, Wide.At(0.3f), Wide.At(0.65f) with { Hips = new(0f, -0.44f, -0.14f), Waist = new(18f, 0f, 0f) }],
    };

    /// <summary>As long as the crouch, so that the danger sign grows evenly and a dodge can be judged by it.</summary>
    public static KeyframeClip Leap => new("GrapplerLeap", 0.65f)
    {
        Events = [Sounds.Jump.At(0f)],
        Keys = [Wide, Diving.At(0.25f), Diving.At(0.65f) with { Hips = new(0f, 0.1f, 0f) }],
    };

    public static KeyframeClip Tackle => new("GrapplerTackle", 0.3f) { Keys = [Diving with { Hips = Vector3.Zero }, Kneeling.At(0.2f)] };

    public static KeyframeClip Pound => new("GrapplerPound", 0.95f)
    {
        Events = [new(0.24f, AnimatorEventsConfig.CHECK_FOR_HIT), new(0.6f, AnimatorEventsConfig.CHECK_FOR_HIT)],
        Keys =
        [
            Kneeling, FistUp.At(0.14f), FistDown.At(0.24f), FistUp.Mirrored().At(0.48f), FistDown.Mirrored().At(0.6f), FistUp.At(0.85f),
            FistDown.At(0.95f),
        ],
    };

    public static KeyframeClip GetOff => new("GrapplerGetOff", 0.6f)
    {
        Keys = [FistDown with { Travel = Vector3.Zero }, Open.At(0.5f) with { Travel = new(0f, 0f, -1.3f) }],
    };

    /// <summary>Flat on his face, and open to attack.</summary>
    public static KeyframeClip Miss => new("GrapplerMiss", 1.5f)
    {
        ClampsToGround = true,
        Events = [Sounds.BodyFall.At(0.12f), new(0.12f, nameof(UnitAnimator.ShowDustEffectLand))],
        Keys =
        [
            Diving with { Hips = Vector3.Zero },
            Diving.At(0.14f) with
            {
                IsSharp = true, Hips = new(0f, -0.75f, 0f), Pelvis = new(84f, 0f, 0f), Look = new(50f, 0f, 0f), Legs = Sprawled,
            },
            Diving.At(0.7f) with { Hips = new(0f, -0.75f, 0f), Pelvis = new(80f, 0f, 0f), Look = new(30f, 0f, 0f), Legs = Sprawled },
            Kneeling.At(1.1f),
            Open.At(1.5f),
        ],
    };

    private static Leg Sprawled => Leg.Free(0.2f, -0.1f, -0.95f);
}
