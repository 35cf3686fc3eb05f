using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Enemies.Bosses.Biggy;

/// <summary>Belly first: he stamps before a charge, lands on his seat, and gasps with his hands on his knees.</summary>
internal static class BiggyClips
{
    public static readonly TriggerId Charge = new("BiggyCharge");
    public static readonly TriggerId Leap = new("BiggyLeap");
    public static readonly TriggerId Kick = new("BiggyKick");
    public static readonly TriggerId Shout = new("BiggyShout");

    private static readonly Leg Wide = Leg.Planted(0.16f, 0f) with { Turn = 28f, Knee = 0.4f };

    private static readonly PoseKey Inspecting = new(0f)
    {
        Hips = new(0f, -0.05f, 0.02f), Pelvis = new(-4f, 0f, 0f), Waist = new(-6f, 0f, 0f), Look = new(6f, 0f, 0f),
        LeftArm = new(0.55f, -0.55f, 0.3f) { Grip = 1f }, RightArm = new(0.5f, -0.55f, 0f) { Elbow = new(1f, 0f, -0.4f), Grip = 1f },
        Legs = Wide,
    };

    private static readonly PoseKey Lowered = Inspecting with
    {
        Hips = new(0f, -0.2f, -0.08f),
        Pelvis = new(18f, 0f, 0f),
        Waist = new(22f, 0f, 0f),
        Look = new(26f, 0f, 0f),
        Arms = new(0.7f, -0.3f, -0.5f) { Grip = 1f },
    };

    private static readonly PoseKey LegUp = Inspecting with
    {
        Hips = new(-0.16f, 0f, 0f),
        Pelvis = new(-8f, 0f, 18f),
        Waist = new(-8f, 0f, -6f),
        Arms = new(0.85f, 0.35f, 0.1f) { Grip = 1f },
        RightLeg = Leg.Free(0.55f, -0.3f, 0.4f),
    };

    private static readonly PoseKey Raging = Lowered with
    {
        Look = new(-12f, 0f, 0f),
        Arms = new(0.55f, -0.6f, 0.35f) { Elbow = new(1f, 0f, -0.3f), Grip = 1f, Shrug = 0.6f },
        Legs = Leg.Planted(0.24f, 0f) with { Turn = 34f, Knee = 0.5f },
    };

    private static readonly PoseKey Airborne = Inspecting with
    {
        Hips = Vector3.Zero,
        Pelvis = new(-20f, 0f, 0f),
        Look = new(24f, 0f, 0f),
        Arms = new(0.85f, 0.5f, 0f) { Grip = 0f },
        Legs = Leg.Free(0.45f, -0.45f, 0.6f),
    };

    private static readonly PoseKey Squashed = Lowered with { Hips = new(0f, -0.42f, -0.1f), Arms = new(0.85f, -0.4f, 0.2f) };

    private static readonly PoseKey Gasping = Lowered with
    {
        Pelvis = new(28f, 0f, 0f),
        Waist = new(26f, 0f, 0f),
        Look = new(36f, 0f, 0f),
        Arms = new(0.3f, -0.82f, 0.05f) { Elbow = new(1f, 0f, 0f) },
    };

    private static readonly PoseKey Hailing = Inspecting with
    {
        Waist = new(-20f, 10f, 0f),
        Look = new(-14f, 0f, 0f),
        LeftArm = new(-0.3f, 0.25f, 0.5f) { Elbow = new(1f, -0.6f, 0f), Grip = 1f },
    };

    public static KeyframeClip Stance => BossClips.Stance("Biggy", Inspecting, seconds: 2.6f, bob: 0.03f);

    /// <summary>Over budget: head down like a bull, and panting.</summary>
    public static KeyframeClip Fury => BossClips.Stance("BiggyFury", Raging, seconds: 0.9f, bob: 0.08f);

    /// <summary>Every step shakes the ground.</summary>
    public static GaitClip Storm => PersonalityClips.HeavyWalk with
    {
        Name = "BiggyStorm",
        Length = 0.94f,
        Peel = 0.8f,
        Lift = 0.3f,
        Sway = 0.12f,
        Twist = 14f,
        Sink = 0.16f,
        Lean = 30f,
        ArmAhead = new Arm(0.5f, -0.5f, 0.6f) { Grip = 1f },
        ArmBack = new Arm(0.7f, -0.5f, -0.3f) { Grip = 1f },
        Events = [.. Stamp(0f), .. Stamp(0.47f)],
    };

    public static GaitClip Trample => PersonalityClips.HeavyRun with
    {
        Name = "BiggyTrample",
        Lift = 0.3f,
        Sway = 0.1f,
        Twist = 14f,
        Sink = 0.18f,
        Lean = 38f,
        ArmAhead = new Arm(0.5f, -0.3f, 0.7f) { Grip = 1f },
        ArmBack = new Arm(0.8f, -0.3f, -0.4f) { Grip = 1f },
        Events = [.. Stamp(0f), .. Stamp(0.39f)],
    };

    public static GaitClip Recoil => LocomotionClips.WalkBack with
    {
        Name = "BiggyRecoil",
        Lift = 0.2f,
        Sway = 0.12f,
        Twist = -10f,
        Sink = 0.18f,
        Lean = 24f,
        Width = 0.08f,
        ArmAhead = Storm.ArmAhead,
        ArmBack = Storm.ArmBack,
        Events = [.. Stamp(0f), .. Stamp(0.5f)],
    };

    public static (PoseKey, PoseKey) Open => (Gasping, Gasping with { Waist = new(12f, 0f, 0f), Look = new(10f, 0f, 0f) });

    public static PoseKey Rally => Hailing with { RightArm = new(0.4f, 0.88f, 0f) { Grip = 1f } };

    public static KeyframeClip Stamps => new("BiggyStamps", 1.1f)
    {
        Events = [BossSounds.Megaphone.At(0.02f), .. Footfall(0.4f), .. Footfall(0.85f)],
        Keys =
        [
            Inspecting, LegUp.At(0.26f), Lowered.At(0.4f) with { IsSharp = true }, LegUp.Mirrored().At(0.7f),
            Lowered.At(0.85f) with { IsSharp = true },
        ],
    };

    public static KeyframeClip Run => BossClips.Run("BiggyRun", Lowered, BossSounds.Stamp, EffectTags.DustLand);

    public static KeyframeClip Skid => BossClips.Move(
        "BiggySkid", Lowered, Inspecting with { Pelvis = new(-16f, 0f, 0f), Arms = new(0.9f, 0.2f, 0.2f) }, 0.4f, Footfall(0.05f));

    public static KeyframeClip Squat => BossClips.Move("BiggySquat", Inspecting, Squashed, 0.75f, EnemySounds.Bellow.At(0.02f));

    public static KeyframeClip Flight =>
        BossClips.Move("BiggyFlight", Squashed, Airborne, 1.25f, Sounds.Jump.At(0f), Sounds.Whoosh.At(0.8f));

    public static KeyframeClip Landing => new("BiggyLanding", 0.6f)
    {
        Events = [Sounds.HeavyLand.At(0f), BossClips.Hit(0.08f), BossClips.Shake(0.05f, 1.8f)],
        Keys = [Airborne, Squashed.At(0.1f) with { IsSharp = true }, Inspecting.At(0.6f)],
    };

    public static KeyframeClip Stomp => BossClips.Attack(
        "BiggyStomp", Inspecting, LegUp, Squashed, hit: 1f, recovery: 0.6f,
        [EnemySounds.Growl.At(0.02f), .. EnemyClips.Warning(1f), .. Footfall(1f), BossClips.Hit(1f)]);

    /// <summary>Draws breath, and roars through the traffic cone.</summary>
    public static KeyframeClip Roar => BossClips.Attack(
        "BiggyShout", Inspecting, Hailing, Hailing with { Hips = new(0f, -0.16f, 0.1f), Waist = new(24f, 0f, 0f), Look = new(8f, 0f, 0f) },
        BossEffects.BurstDelay, recovery: 0.6f,
        [
            EnemySounds.Growl.At(0.02f), .. BossClips.BurstWarning(), BossSounds.Megaphone.At(0.8f),
            BossClips.Hit(BossEffects.BurstDelay),
        ]);

    private static ClipEvent[] Stamp(float time) => [BossSounds.Stamp.At(time), BossClips.Effect(time, EffectTags.DustLand)];

    private static ClipEvent[] Footfall(float time) =>
        [BossSounds.Stamp.At(time), BossClips.Effect(time, EffectTags.RollLanding), BossClips.Shake(time, 0.6f)];
}
