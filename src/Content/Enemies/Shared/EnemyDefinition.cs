using Skyline.Ai;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Shared;

/// <summary>A kind of enemy: one unit for each appearance, whose name is the unit's id.</summary>
public abstract class EnemyDefinition : CharacterDefinition
{
    public override ModelDetail Detail => ModelDetail.Enemy;

    /// <summary>At the campaign's start. A hero's plain hit takes about 10, and one opening of a boss is worth about 35.</summary>
    public abstract int Health { get; }

    public abstract UnitPreset CreateUnit(Avatar avatar, Armory armory);

    /// <param name="idle">The idle style, unless his weapon brings its own.</param>
    protected static UnitPreset Preset(
        Avatar avatar, Physique physique, EnemyBehaviourConfig behaviour, WeaponPreset? weapon = null, SkillsList? skills = null,
        int idle = CommonAnimations.GuardIdle) => new()
        {
            SecretUniqueKey = avatar.Name,
            Id = new UnitId(avatar.Name),
            Skin = new Skin(avatar.Name, avatar.Template) { Prefetch = avatar.Model.Prefetch },
            IdleStyle = idle,

            // A pastime would end the pose that he was told to hold.
            IdleSpecial = idle,
            ColliderRadius = physique.Radius,
            Movement = physique.CreateMovement(),
            Stats = physique.CreateStats(),
            Skills = skills ?? new SkillsList(),
            Weapons = weapon is null ? [] : [weapon],
            BehaviourConfig = behaviour,
        };

    /// <summary>The common animations with a fighting stance of the kind's own, which its upper body keeps while it moves.</summary>
    protected static AnimationSet WithStance(
        CommonAnimations common, KeyframeClip stance, IClipSource? walk = null, IClipSource? run = null) =>
        AddStance(
            new AnimationSet(stance.Name, common.Set).On(Triggers.StartRotate, TurnOnTheSpot(common, stance)),
            CommonAnimations.GuardIdle, common.Clips[stance], common.GaitsFrom(stance, walk, run));

    /// <summary>Adds a second stance, with gaits and turns, for another idle style.</summary>
    protected static AnimationSet WithStyle(
        AnimationSet set, CommonAnimations common, int style, KeyframeClip stance, IClipSource walk, IClipSource run,
        IClipSource? back = null) =>
        AddStance(set, style, common.Clips[stance], common.GaitsFrom(stance, walk, run, back))
            .On(Triggers.IdleStyle, style, null)
            .WithVariantParameter(Triggers.StartRotate, UnitAnimatorUtility.IdleStyleTriggerIndex)
            .On(Triggers.StartRotate, style, TurnOnTheSpot(common, stance));

    /// <summary>Adds what a unit looks like in one idle style.</summary>
    protected static AnimationSet AddStance(AnimationSet set, int style, SkeletalClip stance, Motion gaits) => set
        .AddStance(new Stance(gaits, a => HasStyle(a, style)))
        .AddStance(new Stance(stance, a => !a.IsPlayingAction && HasStyle(a, style), Fade: 0.15f, BodyMask.Upper));

    protected static AnimatorAction TurnOnTheSpot(CommonAnimations common, KeyframeClip stance) =>
        new(Motion.Blend1D(
            UnitAnimatorUtility.RotateDirectionIsRight,
            (-1f, common.Clips[EnemyClips.Turn(stance, -1f)]), (1f, common.Clips[EnemyClips.Turn(stance, 1f)])))
        {
            FadeIn = 0.08f,
            FadeOut = 0.08f,
            While = static a => a.GetBool(UnitAnimatorUtility.RotationEnabledParameterHash),
        };

    private static bool HasStyle(Animator animator, int style) =>
        animator.GetInt(UnitAnimatorUtility.IdleStyleIndexParameterHash) == style
        && !animator.GetBool(UnitAnimatorUtility.FallingParameterHash);
}
