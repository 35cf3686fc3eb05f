using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>A chemist's poise: she raises each flask to the light before she throws it, and coughs in her own fog.</summary>
internal static class MorgenClips
{
    public static readonly TriggerId Toss = new("MorgenToss");
    public static readonly TriggerId Teleport = new("MorgenTeleport");
    public static readonly TriggerId Spill = new("MorgenSpill");

    private static readonly PoseKey Musing = new(0f)
    {
        Hips = new(0.05f, -0.03f, 0f), Pelvis = new(0f, 14f, -6f), Waist = new(-4f, 6f, 8f), Look = new(2f, 0f, -8f),
        LeftArm = new(-0.3f, -0.5f, 0.3f), RightArm = new(0.3f, -0.05f, 0.35f) { Elbow = new(0.2f, -1f, 0f), Grip = 0.4f, Roll = -80f },
        LeftLeg = Leg.Planted(0.02f, 0.2f), RightLeg = Leg.Planted(0.04f, -0.08f) with { Turn = 35f },
    };

    private static readonly PoseKey Raised = Musing with
    {
        Pelvis = new(-4f, 34f, 0f),
        Waist = new(-16f, 18f, -6f),
        Look = new(-24f, 16f, 0f),
        RightArm = new(0.3f, 0.92f, -0.15f) { Grip = 0.7f },
        LeftArm = new(0.5f, -0.3f, 0.6f) { Grip = 0f },
    };

    private static readonly PoseKey Thrown = Musing with
    {
        Hips = new(0f, -0.14f, 0.14f),
        Pelvis = new(8f, -16f, 0f),
        Waist = new(20f, -28f, 6f),
        RightArm = new(0f, 0.3f, 0.92f) { Grip = 0f, Roll = 80f },
        LeftArm = new(0.5f, -0.5f, -0.5f),
        LeftLeg = Leg.Planted(0.05f, 0.44f),
    };

    private static readonly PoseKey Ducked = Musing with
    {
        Hips = new(0f, -0.5f, -0.05f),
        Pelvis = new(20f, 0f, 0f),
        Waist = new(30f, 0f, 0f),
        Arms = new(0.6f, -0.75f, 0.2f) { Grip = 0f },
    };

    private static readonly PoseKey Coughing = Musing with
    {
        Hips = new(0f, -0.14f, -0.1f),
        Pelvis = new(16f, 0f, 0f),
        Waist = new(34f, 0f, 0f),
        Look = new(34f, 0f, 0f),
        RightArm = new(-0.22f, -0.1f, 0.36f) { Grip = 1f },
        LeftArm = new(0.4f, 0.1f, 0.7f) { Grip = 0f },
    };

    public static KeyframeClip Stance => BossClips.Stance("Morgen", Musing, seconds: 2.8f, bob: 0.015f);

    public static (PoseKey, PoseKey) Open =>
        (Coughing, Coughing with { Waist = new(14f, 0f, 0f), LeftArm = new(-0.1f, 0.2f, 0.7f) { Grip = 0f } });

    public static PoseKey Rally =>
        Musing with { Waist = new(-22f, 0f, 0f), Look = new(-30f, 0f, 0f), Arms = new(0.7f, 0.65f, 0.1f) { Grip = 0f } };

    public static KeyframeClip Throw => Flask("MorgenToss", release: 0.85f);

    public static KeyframeClip QuickThrow => Flask("MorgenQuickToss", release: 0.45f);

    public static KeyframeClip Vanish => BossClips.Vanish("MorgenVanish", Musing, Ducked, BossEffects.Fog);

    public static KeyframeClip Appear => BossClips.Appear("MorgenAppear", Ducked, Musing, BossEffects.Fog);

    /// <summary>Smashes a flask at her own feet.</summary>
    public static KeyframeClip Smash => BossClips.Attack(
        "MorgenSpill", Musing, Raised with { LeftArm = Raised.RightArm }, Ducked, BossEffects.BurstDelay, recovery: 0.5f,
        [
            BossSounds.Bubbles.At(0.02f), .. BossClips.BurstWarning(), BossSounds.GlassBreak.At(BossEffects.BurstDelay),
            BossClips.Hit(BossEffects.BurstDelay),
        ]);

    private static KeyframeClip Flask(string name, float release) => BossClips.Attack(
        name, Musing, Raised, Thrown, release, recovery: 0.3f,
        [
            BossSounds.Bubbles.At(0.02f), .. EnemyClips.Warning(release), Sounds.Swish.At(release - 0.1f),
            new(release, AnimatorEventsConfig.THROW),
        ]);
}
