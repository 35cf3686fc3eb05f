using Skyline.Content.Characters.Townsfolk;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters.Clips;

/// <summary>
/// Animations shared by all fighters. Heroes and enemies extend this set; a variant with a different length or hit time needs its own
/// number.
/// </summary>
public sealed class CommonAnimations
{
    /// <summary>The "IdleStyleId" of the combat idle.</summary>
    public const int GuardIdle = 1;

    /// <summary>The "IdleStyleId" of a furious boss.</summary>
    public const int FuryIdle = 5;

    /// <summary>The "IdleStyleId" of whoever has lost the weapon that gives him his stance.</summary>
    public const int DisarmedIdle = 6;

    /// <summary>The variant of "Hit" that ends on the ground, for a reaction that gets up afterwards.</summary>
    public const int KnockdownHit = 4;

    /// <summary>The variant of "Hit" that drives an airborne character into the ground.</summary>
    public const int SpikeHit = 5;

    /// <summary>The variant of "Hit" that is over at once, so that many light hits don't hold anybody in place.</summary>
    public const int GlancingHit = 6;

    public static readonly AnimatorTriggerInfo Squat = Triggers.BehaviourScenario[4];
    public static readonly AnimatorTriggerInfo FoldArms = Triggers.BehaviourScenario[5];

    public static readonly AnimatorTriggerInfo Lunch = Triggers.BehaviourScenario[6];
    public static readonly AnimatorTriggerInfo CoverEars = Triggers.BehaviourScenario[7];

    /// <summary>What an idle enemy does: chat, squat, or stand with folded arms.</summary>
    public static readonly IReadOnlyList<AnimatorTriggerInfo> Pastimes = [Triggers.BehaviourScenario[3], Squat, FoldArms];

    /// <summary>What an enemy does who has lost the hero: look out for him, or roll his shoulders.</summary>
    public static readonly IReadOnlyList<AnimatorTriggerInfo> Searches = [Triggers.BehaviourScenario[8], Triggers.BehaviourScenario[9]];

    private const float AttackStep = 0.35f;

    /// <summary>Seconds within which the members of a gang begin to pass their time.</summary>
    private const float Leisure = 1.2f;

    private readonly ClipLibrary _clips;

    public CommonAnimations(ClipLibrary clips)
    {
        _clips = clips;
        Set = new AnimationSet("Common").WithSpeedParameter("MovementSpeed").WithStopAction(clips[TraversalClips.RunStop]);
        AddStances();
        AddIdles();
        AddAttacks();
        AddReactions();
        AddFalls();
    }

    public AnimationSet Set { get; }

    public ClipLibrary Clips => _clips;

    /// <summary>A set that extends the common one, with an idle and gait of its own outside of fights.</summary>
    public AnimationSet Extend(string name, IClipSource idle, IClipSource? walk = null, IClipSource? run = null) =>
        new AnimationSet(name, Set).AddStance(new Stance(
            GaitsFrom(idle, walk, run),
            static a => a.GetInt("IdleStyleId") != GuardIdle && !a.GetBool("IsCrouch") && !a.GetBool("Falling")));

    /// <summary>A locomotion blend around the given idle.</summary>
    public Motion GaitsFrom(
        IClipSource standing, IClipSource? walk = null, IClipSource? run = null, IClipSource? back = null) => Motion.Gaits(
        _clips[standing],
        _clips[walk ?? LocomotionClips.Walk], _clips[LocomotionClips.Jog], _clips[run ?? LocomotionClips.Run],
            _clips[LocomotionClips.Sprint],
        _clips[back ?? LocomotionClips.WalkBack], _clips[LocomotionClips.RunBack], _clips[LocomotionClips.StrafeLeft],
            _clips[LocomotionClips.StrafeRight]);

    /// <summary>
    /// For motions that never end by themselves: they last until the character is back on the ground, whatever has brought him there. Many
    /// begin with the push that takes him off it, before the animator knows.
    /// </summary>
    public static AnimatorAction InAir(AnimatorAction action) => action with
    {
        OnEnter = static a => a.SetBool("isGrounded", false),
        While = static a => !a.GetBool("isGrounded"),
    };

    private void AddStances() => Set
        .AddStance(new Stance(GaitsFrom(LocomotionClips.Idle)))
        .AddStance(new Stance(GaitsFrom(MeleeClips.Guard), static a => a.GetInt("IdleStyleId") == GuardIdle))
        .AddStance(new Stance(Motion.Gaits(_clips[BlockClips.Crouch], _clips[BlockClips.Sneak]), static a => a.GetBool("IsCrouch")))
        .AddStance(new Stance(_clips[JumpClips.Fall], static a => a.GetBool("Falling")));

    private void AddIdles() => Set
        .On(Triggers.Interrupt, 0, null)
        .On(Triggers.SetWeapon, 0, null)
        .WithVariantParameter(Triggers.SetWeapon, "WeaponType")
        .On(Triggers.IdleStyle, 0, null)
        .On(Triggers.IdleStyle, GuardIdle, null)
        .On(Triggers.IdleStyle, 2, Pastime(2, IdleClips.LoosenUp))
        .On(Triggers.IdleStyle, 3, Pastime(3, IdleClips.LookOut))
        .On(Triggers.IdleStyle, 4, Pastime(4, IdleClips.ArmsFolded))
        .On(Triggers.BehaviourScenario, Slow(IdleClips.LookOut), Slow(IdleClips.ArmsFolded), Slow(IdleClips.LoosenUp),
            Relaxed(IdleClips.Chat), Relaxed(IdleClips.Squat), Relaxed(IdleClips.ArmsFolded), Relaxed(IdleClips.Lunch) with { FadeIn = 0f },
            Relaxed(IdleClips.CoverEars), Slow(IdleClips.LookOut) with { Leisure = Leisure },
            Slow(IdleClips.LoosenUp) with { Leisure = Leisure })
        .On(TownsfolkClips.Rejoice, _clips[IdleClips.Cheer])
        .On(TownsfolkClips.Beckon, _clips[IdleClips.Greet])
        .On(TownsfolkClips.Speak, Speaking(IdleClips.Chat), Speaking(IdleClips.Chat.Mirrored("ChatLeft")))
        .On(Triggers.StartRotate, Motion.Blend1D("RotateDirection", (-1f, _clips[TraversalClips.TurnLeft]),
            (1f, _clips[TraversalClips.TurnRight])));

    private void AddAttacks() => Set
        .On(
            Triggers.Attack,
            Strike(MeleeClips.Jab, LeftFingers), Strike(MeleeClips.Cross, RightFingers), Strike(MeleeClips.Hook, LeftFingers),
            Strike(MeleeClips.TurningKick, RightToes), Strike(MeleeClips.Uppercut, RightFingers),
            Strike(HeavyAttackClips.Backhand, RightFingers, speed: 1.5f), Strike(HeavyAttackClips.Sweep, RightToes),
            Strike(HeavyAttackClips.AxeKick, RightFoot), Strike(HeavyAttackClips.Stomp, RightFoot))
        .On(Triggers.AirAttack, Quick(HeavyAttackClips.AirPunch), Quick(HeavyAttackClips.AirKick), Quick(HeavyAttackClips.AirSpin),
            Quick(HeavyAttackClips.AirSmash))
        .On(
            Triggers.Power,
            Quick(PowerClips.GroundSlam), Quick(PowerClips.ShoulderCharge), Quick(PowerClips.ThrowShield), Quick(PowerClips.Cast),
            Quick(PowerClips.Yank), Quick(PowerClips.HammerThrow), Dash(PowerClips.FlyingKnee))
        .On(Triggers.StreetAttack, _clips[EnemyAttackClips.Haymaker], _clips[EnemyAttackClips.Kick], _clips[EnemyAttackClips.Smash])
        .On(Triggers.ArmedAttack, _clips[WeaponClips.SwingClub], _clips[WeaponClips.SmashDown])
        .On(Triggers.Shoot, _clips[WeaponClips.ShootPistol], _clips[WeaponClips.ShootRifle])
        .On(Triggers.Throw, _clips[WeaponClips.Throw])

        // A weapon with a stance of its own ends the clip as the hand closes on it: the slow fade lets him rise.
        .On(Triggers.PickUp, new AnimatorAction(_clips[WeaponClips.PickUp]) { FadeOut = 0.45f })
        .On(Triggers.Defend, Quick(BlockClips.BlockMiddle), Quick(BlockClips.BlockHigh), Quick(BlockClips.BlockLeft))
        .On(Triggers.DefendTrigger, 0, null)
        .On(
            Triggers.Evasion,
            Quick(TraversalClips.EvadeBack), Quick(TraversalClips.EvadeForward), Quick(TraversalClips.EvadeLeft),
                Quick(TraversalClips.EvadeRight));

    private void AddReactions() => Set
        .On(Triggers.Hit, Struck(ReactionClips.HitInFace), Struck(ReactionClips.HitInBody), Struck(ReactionClips.HitFromLeft),
            Struck(ReactionClips.HitFromRight))
        .On(Triggers.Hit, KnockdownHit, Held(Struck(ReactionClips.DieBackward)))
        .On(Triggers.Hit, SpikeHit, Struck(TossedClips.Spiked))
        .On(Triggers.Hit, GlancingHit, Struck(ReactionClips.HitFromLeft) with { Speed = 2.5f })
        .On(Triggers.Tossed, Held(Struck(TossedClips.Juggled)), Held(Struck(TossedClips.Whirled)), Struck(TossedClips.Dragged))
        .On(Triggers.Stun, Held(_clips[IdleClips.Stunned]))
        .On(Triggers.Bound, Struck(StruggleClips.Caught), _clips[StruggleClips.Wriggle], Quick(StruggleClips.BreakFree))
        .On(Triggers.KnockDownUp, Held(Struck(ReactionClips.KnockedUp)), Held(Struck(ReactionClips.Launched)))
        .On(Triggers.KnockDownDown, Held(_clips[ReactionClips.KnockedDown]), Held(_clips[ReactionClips.KnockedDown]))
        .On(Triggers.KnockDownEnd, Held(Struck(ReactionClips.GroundHit)), Held(Struck(ReactionClips.Slammed)))
        .On(
            Triggers.StandUp,
            _clips[ReactionClips.StandUp],
            Quick(ReactionClips.StandUp with { Name = "Revived", InterruptibleFrom = 0.5f }) with { Speed = 2.2f })
        .WithVariantParameter(Triggers.DeathTrigger, "DeathType")
        .On(Triggers.DeathTrigger, Dying(ReactionClips.DieBackward), Dying(ReactionClips.DieForward));

    private void AddFalls() => Set
        .On(Triggers.Fall, InAir(Motion.Blend1D(
            "FallingState", (0.2f, _clips[JumpClips.Fall]), (0.45f, _clips[JumpClips.Swoop]), (0.7f, _clips[JumpClips.Dive]))) with
        {
            FadeIn = 0.3f,
        })
        .On(EntranceClips.Entrance, new AnimatorAction(_clips[EntranceClips.DropIn]) { FadeIn = 0f })
        .On(Triggers.TakeOff, Quick(JumpClips.TakeOff) with { Speed = 2.2f })
        .On(Triggers.Jump, InAir(Leap(JumpClips.Jump)) with { Speed = 1.3f }, InAir(Leap(JumpClips.Somersault)))
        .On(Triggers.Land, Quick(JumpClips.Land), Quick(JumpClips.LandRoll), Leap(JumpClips.LandHard));

    /// <summary>For clips that never end by themselves, so that an interrupted reaction doesn't leave the character stuck.</summary>
    private static AnimatorAction Held(AnimatorAction action) => action with { While = static a => !a.GetBool(UnitAnimatorUtility.IsFree) };

    private AnimatorAction Quick(IClipSource plan) => new(_clips[plan]) { FadeIn = 0.1f };

    /// <summary>A combo waits for each attack's whole clip, so the speed sets its beat.</summary>
    private AnimatorAction Strike(KeyframeClip clip, HumanBone limb, float speed = 1.25f) =>
        StrikeArc.AddTo(Quick(clip.WithStep(AttackStep)) with { Speed = speed, FadeIn = 0.06f }, limb, clip.HitTime());

    /// <summary>Taps during a dash are lost, so it ends right after its hit and recovers during the fade.</summary>
    private AnimatorAction Dash(KeyframeClip clip) => Quick(clip with { Length = clip.HitTime() + 0.1f }) with { Speed = 1.3f };

    private AnimatorAction Leap(IClipSource plan) => new(_clips[plan]) { FadeIn = 0.18f };

    private AnimatorAction Struck(IClipSource plan) => new(_clips[plan]) { FadeIn = 0.03f };

    private AnimatorAction Slow(IClipSource plan) => new(_clips[plan]) { FadeIn = 0.4f, FadeOut = 0.4f };

    /// <summary>An idle variation; changing the idle style ends it.</summary>
    private AnimatorAction Pastime(int style, IClipSource plan) => Slow(plan) with { While = a => a.GetInt("IdleStyleId") == style };

    /// <summary>Goes on until the enemy notices somebody.</summary>
    private AnimatorAction Relaxed(IClipSource plan) => Slow(plan) with
    {
        Leisure = Leisure,
        FadeOut = 0.2f,
        While = static a => a.GetBool(UnitAnimatorUtility.IsRelaxed),
    };

    /// <summary>With the arms alone, so that a beaten boss stays on his knee.</summary>
    private AnimatorAction Speaking(KeyframeClip clip) => Slow(clip with { Name = $"Speak{clip.Name}", Loops = false }) with
    {
        Mask = BodyMask.Upper,
        While = static a => a.GetBool(TownsfolkClips.IsSpeaking),
    };

    private AnimatorAction Dying(IClipSource plan) => new(_clips[plan]) { While = static a => a.GetBool("Death") };
}
