/*
 * Builds the animation set that the heroes' own sets extend. The constructor creates the set, then
 * fills it in place with stances, which are chosen by animator parameters, and with actions, which
 * are started by a trigger name and a variant number. Variants that are listed without a number
 * count from 0 in the order written, so that order is a contract with whoever fires the trigger.
 * The small helpers at the end differ in their fades and in the condition that keeps an action
 * running.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Clips;

/// <summary>
/// Animations shared by all fighters. Heroes and enemies extend this set; a variant with a different length or hit time needs its own
/// number.
/// </summary>
public sealed class CommonAnimations
{
    /// <summary>The "IdleStyleId" of the combat idle.</summary>
    public const int GuardIdle = 1;

    /// <summary>The "IdleStyleId" of the idle with a drawn gun.</summary>
    public const int GunIdle = 5;

    /// <summary>The variant of "Hit" that ends on the ground, for a reaction that gets up afterwards.</summary>
    public const int FlooringHit = 4;

    private readonly ClipLibrary _clips;

    public CommonAnimations(ClipLibrary clips)
    {
        _clips = clips;
        // Set must exist before the Add methods run, since each of them chains onto it. Their
        // return values can be dropped because the calls change this same instance.
        Set = new AnimationSet("Common").PaceBy("MovementSpeed").BrakeBy(clips[Traversing.RunStop]);
        AddStances();
        AddIdles();
        AddBlows();
        AddReactions();
        AddFalls();
    }

    public AnimationSet Set { get; }

    /// <summary>A locomotion blend around the given idle.</summary>
    public Motion GaitsFrom(IClipPlan standing, IClipPlan? walk = null, IClipPlan? run = null) => Motion.Gaits(
        _clips[standing],
        _clips[walk ?? Walking.Walk], _clips[Walking.Jog], _clips[run ?? Walking.Run], _clips[Walking.Sprint],
        _clips[Walking.WalkBack], _clips[Walking.RunBack], _clips[Walking.StrafeLeft], _clips[Walking.StrafeRight]);

    /// <summary>
    /// The first stance has no condition and serves as the default; the others apply only while
    /// their parameter holds. The guard and gun stances use the same numbers as the null
    /// "IdleStyle" variants below.
    /// </summary>
    private void AddStances() => Set
        .Stand(new Stance(GaitsFrom(Walking.Idle)))
        .Stand(new Stance(GaitsFrom(Fighting.Guard), static a => a.GetInt("IdleStyleId") == GuardIdle))
        .Stand(new Stance(GaitsFrom(Mugging.Brandish), static a => a.GetInt("IdleStyleId") == GunIdle))
        .Stand(new Stance(Motion.Gaits(_clips[Guarding.Crouch], _clips[Guarding.Sneak]), static a => a.GetBool("IsCrouch")))
        .Stand(new Stance(_clips[Jumping.Fall], static a => a.GetBool("Falling")));

    /// <summary>
    /// A null action registers a variant that plays no clip of its own. Idle styles 1 and 5 are
    /// such variants, because their look comes from a stance. Styles 2 to 4 do play a clip, and
    /// there the number is given twice, to On and to Pastime: if the two differed, the condition
    /// would compare "IdleStyleId" with the wrong style.
    /// </summary>
    private void AddIdles() => Set
        .On("interrupt", 0, null)
        .On("SetWeapon", 0, null)
        .VariantsBy("SetWeapon", "WeaponType")
        .On("IdleStyle", 0, null)
        .On("IdleStyle", GuardIdle, null)
        .On("IdleStyle", GunIdle, null)
        .On("IdleStyle", 2, Pastime(2, Moods.LoosenUp))
        .On("IdleStyle", 3, Pastime(3, Moods.LookOut))
        .On("IdleStyle", 4, Pastime(4, Moods.ArmsFolded))
        .On("BehaviourScenario", Slow(Moods.LookOut), Slow(Moods.ArmsFolded), Slow(Moods.LoosenUp))
        .On("StartRotate", Motion.Along("RotateDirection", (-1f, _clips[Traversing.TurnLeft]), (1f, _clips[Traversing.TurnRight])));

    /// <summary>
    /// Position is the variant number: "Attack" 0 is the jab, 3 the turning kick and 8 the stomp.
    /// Append new moves at the end, as inserting one shifts those behind it and callers would play
    /// the wrong move.
    /// </summary>
    private void AddBlows() => Set
        .On(
            "Attack",
            Quick(Fighting.Jab), Quick(Fighting.Cross), Quick(Fighting.Hook), Quick(Fighting.TurningKick), Quick(Fighting.Uppercut),
            Quick(Brawling.Backhand), Quick(Brawling.Sweep), Quick(Brawling.AxeKick), Quick(Brawling.Stomp))
        .On("AirAttack", Quick(Brawling.AirPunch), Quick(Brawling.AirKick), Quick(Brawling.AirSpin), Quick(Brawling.AirSmash))
        .On(
            "Power",
            Quick(Powers.GroundSlam), Quick(Powers.ShoulderCharge), Quick(Powers.ThrowShield), Quick(Powers.Cast),
            Quick(Powers.Yank), Quick(Powers.HammerThrow), Quick(Powers.FlyingKnee))
        .On("StreetAttack", _clips[Mugging.Haymaker], _clips[Mugging.Kick], _clips[Mugging.Smash])
        .On("ArmedAttack", _clips[Arming.SwingClub], _clips[Arming.SmashDown])
        .On("Shoot", _clips[Arming.ShootPistol], _clips[Arming.ShootRifle])
        .On("Throw", _clips[Arming.Throw])
        .On("PickUp", _clips[Arming.PickUp])
        .On("Defend", Quick(Guarding.BlockMiddle), Quick(Guarding.BlockHigh), Quick(Guarding.BlockLeft))
        .On("DefendTrigger", 0, null)
        .On(
            "Evasion",
            Quick(Traversing.EvadeBack), Quick(Traversing.EvadeForward), Quick(Traversing.EvadeLeft), Quick(Traversing.EvadeRight));

    /// <summary>
    /// "Hit" 0 to 3 follow the order in which ComboHits describes a flinch: face, body, left,
    /// right. FlooringHit takes the next number, 4, so a fifth clip in the first list would collide
    /// with it. The stages of "KnockDown" have two variants each, and the middle one repeats its
    /// clip so that variant 1 exists there too.
    /// </summary>
    private void AddReactions() => Set
        .On("Hit", Struck(Reacting.HitInFace), Struck(Reacting.HitInBody), Struck(Reacting.HitFromLeft), Struck(Reacting.HitFromRight))
        .On("Hit", FlooringHit, Held(Struck(Reacting.DieBackward)))
        .On("Stun", Held(_clips[Moods.Stunned]))
        .On("Bound", Struck(Struggling.Caught), _clips[Struggling.Wriggle], Quick(Struggling.BreakFree))
        .On("KnockDown_Up", Held(Struck(Reacting.KnockedUp)), Held(Struck(Reacting.Launched)))
        .On("KnockDown_Down", Held(_clips[Reacting.KnockedDown]), Held(_clips[Reacting.KnockedDown]))
        .On("KnockDown_End", Held(Struck(Reacting.GroundHit)), Held(Struck(Reacting.Slammed)))
        .On("StandUp", _clips[Reacting.StandUp])
        .VariantsBy("DeathTrigger", "DeathType")
        .On("DeathTrigger", Dying(Reacting.DieBackward), Dying(Reacting.DieForward));

    /// <summary>
    /// "FallingState" blends from an upright fall at 0 to a dive at 1, and the action lasts until
    /// "isGrounded" becomes true. The hard landing is variant 2 and fades in more slowly than the
    /// other two.
    /// </summary>
    private void AddFalls() => Set
        .On("Fall", new AnimatorAction(Motion.Along("FallingState", (0f, _clips[Jumping.Fall]), (1f, _clips[Jumping.Dive])))
        {
            FadeIn = 0.3f,
            While = static a => !a.GetBool("isGrounded"),
        })
        .On("TakeOff", Quick(Jumping.TakeOff))
        .On("Jump", Leap(Jumping.Jump), Leap(Jumping.Somersault))
        .On("Land", Quick(Jumping.Land), Quick(Jumping.LandRoll), Leap(Jumping.LandHard));

    /// <summary>For clips that never end by themselves, so that an interrupted reaction doesn't leave the character stuck.</summary>
    private static AnimatorAction Held(AnimatorAction action) => action with { While = static a => !a.GetBool(UnitAnimatorUtility.IsFree) };

    private AnimatorAction Quick(IClipPlan plan) => new(_clips[plan]) { FadeIn = 0.1f };

    private AnimatorAction Leap(IClipPlan plan) => new(_clips[plan]) { FadeIn = 0.18f };

    /// <summary>
    /// The fade equals that of Quick, but only reactions use this one, so it can be tuned without
    /// touching the attacks. Wrapping the result in Held keeps the fade, because Held replaces
    /// nothing but the condition.
    /// </summary>
    private AnimatorAction Struck(IClipPlan plan) => new(_clips[plan]) { FadeIn = 0.1f };

    private AnimatorAction Slow(IClipPlan plan) => new(_clips[plan]) { FadeIn = 0.4f, FadeOut = 0.4f };

    /// <summary>An idle variation; changing the idle style ends it.</summary>
    private AnimatorAction Pastime(int style, IClipPlan plan) => Slow(plan) with { While = a => a.GetInt("IdleStyleId") == style };

    /// <summary>
    /// Lasts as long as "Death" is set, so clearing that parameter is what releases the pose.
    /// </summary>
    private AnimatorAction Dying(IClipPlan plan) => new(_clips[plan]) { While = static a => a.GetBool("Death") };
}
