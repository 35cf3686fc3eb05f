using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Punk;

/// <summary>A sprinter's crouch, and the flying knee that follows it.</summary>
internal static class PunkClips
{
    public static readonly TriggerId Rush = new("PunkRush");

    private static readonly PoseKey Coiled = new(0f)
    {
        Hips = new(0f, -0.2f, 0f), Pelvis = new(14f, 10f, 0f), Waist = new(24f, -8f, 0f), Look = new(-6f, 0f, 10f),
        Arms = new(0.42f, -0.72f, -0.2f) { Grip = 0.1f },
        LeftLeg = EnemyClips.LeadFoot with { Heel = 14f }, RightLeg = EnemyClips.RearFoot with { Heel = 30f, Turn = 20f },
    };

    private static readonly PoseKey OnTheBlocks = new(0f)
    {
        Hips = new(0f, -0.42f, -0.08f), Pelvis = new(42f, 0f, 0f), Waist = new(34f, 0f, 0f), Look = new(-8f, 0f, 0f),
        LeftArm = new(0.12f, -0.9f, 0.38f) { Grip = 0f }, RightArm = new(0.3f, 0.25f, -0.9f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.04f, 0.2f) with { Heel = 20f }, RightLeg = Leg.Planted(0.04f, -0.62f) with { Heel = 55f },
    };

    private static readonly PoseKey InFlight = new(0f)
    {
        Hips = new(0f, 0.18f, 0f), Pelvis = new(20f, 0f, 0f), Waist = new(14f, 0f, 0f), Look = new(0f, 0f, 0f),
        Arms = new(0.35f, -0.3f, -0.8f) { Grip = 1f },
        LeftLeg = Leg.Free(0.04f, -0.7f, -0.65f), RightLeg = Leg.Free(0.04f, -0.35f, 0.35f),
    };

    public static KeyframeClip Stance => EnemyClips.Stance("PunkStance", Coiled, seconds: 0.5f, bob: 0.06f);

    public static GaitClip Run => LocomotionClips.Run with { Name = "PunkRun", Lean = 28f, Lift = 0.34f, Sink = 0.14f, Bob = 0.06f };

    public static KeyframeClip Crouch => new("PunkCrouch", 0.35f)
    {
        Events = [EnemySounds.Whoop.At(0.02f)],
        Keys = [Coiled, OnTheBlocks.At(0.17f), OnTheBlocks.At(0.35f) with { Hips = new(0f, -0.34f, 0.04f) }],
    };

    /// <summary>Its share of the time until the blow is its share of the danger sign, so that a dodge can be judged by that.</summary>
    public static KeyframeClip Dash => new("PunkDash", 0.45f)
    {
        Events = [Sounds.Whoosh.At(0f), new(0f, nameof(UnitAnimator.ShowDustEffectLand))],
        Keys = [OnTheBlocks, InFlight.At(0.15f), InFlight.At(0.45f)],
    };

    public static KeyframeClip Knee => new("PunkKnee", 1f)
    {
        Events = MeleeClips.HitEvents(0.35f),
        Keys =
        [
            InFlight,
            new(0.35f)
            {
                IsSharp = true, Hips = new(0f, 0.3f, 0.25f), Pelvis = new(-22f, 0f, 0f), Waist = new(10f, 0f, 0f),
                RightLeg = Leg.Free(0f, -0.02f, 0.5f), LeftLeg = Leg.Free(0.04f, -0.9f, -0.35f),
            },
            Coiled.At(0.6f) with { Hips = new(0f, -0.4f, 0.05f), Waist = new(38f, 0f, 0f) },
            Coiled.At(1f),
        ],
    };
}
