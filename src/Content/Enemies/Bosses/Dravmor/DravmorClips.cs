using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>A fencer: he salutes before he lunges, and bows to an audience that isn't there.</summary>
internal static class DravmorClips
{
    public static readonly TriggerId Lunge = new("DravmorLunge");
    public static readonly TriggerId Cut = new("DravmorCut");
    public static readonly TriggerId Parry = new("DravmorParry");
    public static readonly TriggerId Flourish = new("DravmorFlourish");
    public static readonly TriggerId Teleport = new("DravmorTeleport");
    public static readonly TriggerId Pounce = new("DravmorPounce");

    private static readonly Arm Curled = new(0.5f, 0.35f, -0.45f) { Elbow = new(1f, -0.5f, -0.3f), Grip = 0.2f, Wrist = 50f };

    private static readonly PoseKey OnGuard = new(0f)
    {
        Hips = new(0f, -0.14f, 0f), Pelvis = new(0f, -46f, 0f), Waist = new(-2f, -14f, 0f), Look = new(0f, 0f, 0f),
        RightArm = new(0.1f, -0.42f, 0.66f) { Grip = 1f }, LeftArm = Curled,
        RightLeg = Leg.Planted(0f, 0.34f) with { Turn = 0f }, LeftLeg = Leg.Planted(0f, -0.3f) with { Turn = 70f },
    };

    private static readonly PoseKey Saluting = OnGuard with
    {
        Hips = new(0f, -0.02f, -0.1f),
        Waist = new(-10f, 0f, 0f),
        RightArm = new(-0.15f, 0.3f, 0.34f) { Elbow = new(0.3f, -1f, 0.3f), Grip = 1f },
    };

    private static readonly PoseKey Thrusting = OnGuard with
    {
        Hips = new(0f, -0.38f, 0.3f),
        Pelvis = new(12f, -56f, 0f),
        Waist = new(10f, -20f, 0f),
        RightArm = new(0f, -0.05f, 1f) { Grip = 1f },
        LeftArm = new(0.3f, -0.2f, -0.92f) { Grip = 0f },
        RightLeg = Leg.Planted(0f, 0.75f),
        LeftLeg = Leg.Planted(0f, -0.55f) with { Turn = 70f },
    };

    private static readonly PoseKey Across = OnGuard with { Waist = new(4f, -40f, 0f), RightArm = new(-0.6f, 0.35f, 0.45f) { Grip = 1f } };

    private static readonly PoseKey Wide = OnGuard with
    {
        Hips = new(0f, -0.24f, 0.14f),
        Waist = new(12f, 34f, 0f),
        RightArm = new(0.85f, -0.2f, 0.45f) { Grip = 1f, Roll = 80f },
    };

    private static readonly PoseKey Bowing = OnGuard with
    {
        Hips = new(0f, -0.16f, -0.14f),
        Pelvis = new(24f, -10f, 0f),
        Waist = new(36f, 0f, 0f),
        Look = new(44f, 0f, 0f),
        RightArm = new(0.9f, -0.2f, -0.3f) { Grip = 1f },
        LeftArm = new(-0.3f, -0.4f, 0.25f) { Grip = 0f },
    };

    private static readonly PoseKey Diving = Thrusting with
    {
        Hips = Vector3.Zero,
        Look = new(26f, 0f, 0f),
        RightArm = new(0.2f, 0.9f, -0.1f) { Grip = 1f },
        Legs = Leg.Free(0.1f, -0.6f, 0f),
    };

    public static KeyframeClip Stance => BossClips.Stance("Dravmor", OnGuard, seconds: 0.9f, bob: 0.03f);

    public static (PoseKey, PoseKey) Open => (Bowing, Bowing with { Waist = new(28f, 10f, 0f), Look = new(34f, 14f, 0f) });

    public static PoseKey Rally => Saluting with { Look = new(-20f, 0f, 0f), RightArm = new(0.3f, 0.92f, 0.2f) { Grip = 1f } };

    public static KeyframeClip Salute =>
        BossClips.Move("DravmorSalute", OnGuard, Saluting, 0.75f, [.. Glint(), .. EnemyClips.Warning(0.74f, goesOn: true)]);

    public static KeyframeClip Dash => BossClips.Move(
        "DravmorDash", Saluting, Thrusting, 0.2f, Sounds.Whoosh.At(0f), BossClips.Effect(0f, EffectTags.DustLand));

    public static KeyframeClip Thrust => new("DravmorThrust", 0.3f)
    {
        Events = [BossClips.Hit(0.03f)],
        Keys = [Thrusting, Thrusting.At(0.14f), OnGuard.At(0.3f)],
    };

    public static KeyframeClip Forehand => Slash("DravmorForehand", Wide, Across, hit: 0.28f);

    public static KeyframeClip Backhand => Slash("DravmorBackhand", Across, Wide, hit: 0.28f);

    public static KeyframeClip Finish => Slash("DravmorFinish", Saluting, Thrusting, hit: 0.42f);

    public static KeyframeClip Deflect => new("DravmorParry", 0.35f)
    {
        Events = [BossSounds.BladeRing.At(0f), new(0f, nameof(UnitAnimator.ShowDefendEffect))],
        Keys = [OnGuard, Across.At(0.06f) with { IsSharp = true }, OnGuard.At(0.35f)],
    };

    public static KeyframeClip Sweep => BossClips.Attack(
        "DravmorFlourish", OnGuard, Across with { Hips = new(0f, -0.32f, -0.08f) }, Wide with { Waist = new(10f, 60f, 0f) },
        BossEffects.BurstDelay, recovery: 0.45f,
        [.. Glint(), .. BossClips.BurstWarning(), Sounds.Whoosh.At(0.78f), BossClips.Hit(BossEffects.BurstDelay)]);

    public static KeyframeClip Vanish => BossClips.Vanish("DravmorVanish", OnGuard, Bowing, BossEffects.Feathers);

    public static KeyframeClip Appear => BossClips.Appear("DravmorAppear", Across, OnGuard, BossEffects.Feathers);

    public static KeyframeClip Crouch => BossClips.Move("DravmorCrouch", OnGuard, Across with { Hips = new(0f, -0.4f, 0f) }, 0.4f, Glint());

    public static KeyframeClip Flight => BossClips.Move("DravmorFlight", Across, Diving, 1f, Sounds.Jump.At(0f), Sounds.Whoosh.At(0.6f));

    public static KeyframeClip Landing => new("DravmorLanding", 0.6f)
    {
        Events = [Sounds.HeavyLand.At(0f), BossSounds.BladeRing.At(0.05f), BossClips.Hit(0.08f)],
        Keys = [Diving, Thrusting.At(0.1f) with { IsSharp = true, RightArm = new(0f, -0.7f, 0.7f) { Grip = 1f } }, OnGuard.At(0.6f)],
    };

    private static ClipEvent[] Glint() => [BossSounds.BladeRing.At(0.02f), BossClips.Effect(0.1f, BossEffects.Glint)];

    private static KeyframeClip Slash(string name, PoseKey from, PoseKey to, float hit) =>
        BossClips.Attack(name, OnGuard, from, to, hit, recovery: 0.16f, MeleeClips.HitEvents(hit)).WithStep(0.35f);
}
