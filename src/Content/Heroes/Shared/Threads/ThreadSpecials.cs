using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Combat.Webs.Throwing;
using Skyline.Skills.Framework.States;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The moves of the Special button: a strand at an enemy, and what follows on it.</summary>
public sealed class ThreadSpecials
{
    /// <param name="key">Tells the heroes' moves apart.</param>
    /// <param name="reach">How far a strand flies.</param>
    public ThreadSpecials(string key, float reach)
    {
        Strikes = [Strike($"{key}Kick", reach, variant: 0), Strike($"{key}Punch", reach, variant: 1)];
        Yank = CreateYank(key, reach);
        Throws =
        [
            Throw($"{key}Weapon", WebThrowSkillModel.ThrowTarget.Weapon, reach, ThreadTargets.CanBeDisarmed),
            Throw($"{key}Enemy", WebThrowSkillModel.ThrowTarget.Enemy, reach / 2f, ThreadTargets.IsThrowable),
        ];
        AirYank = CreateAirYank(key, reach);
        AirStrike = CreateAirStrike(key, reach * 1.4f);
        Launcher = new WebSkillLauncherModel
        {
            Key = key,
            SkillFamily = SkillFamilies.Special,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Light,
            SearchConfig = AirYank.SearchConfig,
            ExtraSearchConfigs = [Strikes[0].SearchConfig!],
            WebShootTrigger = ThreadAnimations.Cast[0],
            WaitForContinueDuration = 0.08f,
            WebImpactDamage = new DamageObject { Effects = new DamageEffects { Sound = Sounds.StrandHold } },
            WebAirYankSkillModel = AirYank,
            WebThrowSkillModels = Throws,
            WebYankSkillModels = [Yank],
            WebStrikeSkillModels = [Strikes[0]],
            WebStrikeSkillModelsVariant2 = [Strikes[1]],
        };
    }

    public WebSkillLauncherModel Launcher { get; }

    public WebStrikeSkillModel[] Strikes { get; }

    public WebYankSkillModel Yank { get; }

    /// <summary>A weapon from afar, or a light enemy from nearby; one farther away is yanked.</summary>
    public WebThrowSkillModel[] Throws { get; }

    public WebAirYankSkillModel AirYank { get; }

    /// <summary>The thread dive. Velkar's tree calls it "WebShot", which isn't the shot of his gadget.</summary>
    public AirWebStrikeModel AirStrike { get; }

    private static WebStrikeSkillModel Strike(string key, float reach, int variant) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(reach, ThreadTargets.IsGrounded, ThreadTargets.IsStanding),
        Jump = new JumpData
        {
            JumpPrepareTrigger = ThreadAnimations.Coil[0],
            JumpTrigger = ThreadAnimations.Leap[0],
            JumpDamageTrigger = ThreadAnimations.Strike[variant],
            DamageAnimationTimeScale = 0.75f,
            JumpAceleration = Curve.Smooth((0f, 0f), (0.4f, 0.35f), (1f, 1f)),
            JumpCurve = Curve.Smooth((0f, 0f), (0.5f, 1f), (1f, 0f)),
            JumpHeight = 1.2f,
            JumpMaxHeightFunction = Curve.Linear((2f, 0.2f), (12f, 1f)),
            StrikeDamage = ThreadHits.Daze(12f, seconds: 0.5f),
        },
    };

    private static WebYankSkillModel CreateYank(string key, float reach) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(reach, ThreadTargets.IsGrounded, ThreadTargets.IsMovable),
        YankBeginTrigger = ThreadAnimations.Yank[0],
        YankTrigger = ThreadAnimations.Yank[1],

        // The ease of the other axes, which makes the path straight.
        YankCurve = Curve.Smooth((0f, 0f), (0.25f, 0.4375f), (0.5f, 0.75f), (0.75f, 0.9375f), (1f, 1f)),
        YankStun = ThreadHits.Yank(6f),
    };

    private static WebThrowSkillModel Throw(string key, WebThrowSkillModel.ThrowTarget load, float reach, IUnitCondition target) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(reach, ThreadTargets.IsGrounded, target),
        ThrowTargetType = load,
        ValidTargetDistance = new Vector2(1f, 18f),
        MinRotation = 420f,
        RotateToThrowAngle = 120f,
        RotateDistance = 2.4f,
        RotateHeight = 0.9f,
        RotateWeaponHeight = 0.5f,
        ThrowDistance = 9f,
        MinimalThrowDistance = 4f,
        CorrectDistanceDuration = 0.4f,
        RotateHeightCurve = Curve.Smooth((0f, 0f), (0.5f, 0.8f), (1f, 1f)),
        ThrowHeightCurve = Curve.Smooth((0f, 0f), (0.35f, 0.6f), (0.65f, 0.3f), (1f, -1f)),
        PullTrigger = ThreadAnimations.Throw[0],
        RotateTrigger = ThreadAnimations.Throw[1],
        RotateToThrowTrigger = ThreadAnimations.Throw[2],
        ThrowTrigger = ThreadAnimations.Throw[3],
        EnemyStunnTrigger = Triggers.Tossed[2],
        EnemyPullTrigger = Triggers.Tossed[2],
        EnemyRotateLoopTrigger = Triggers.Tossed[1],
        EnemyRotateToThrowTrigger = Triggers.Tossed[1],
        EnemyFallTrigger = Triggers.KnockDownDown,
        FallDamage = ThreadHits.Slam(20f),
        FallSplashDamage = ThreadHits.Splash(14f, radius: 1.5f),
        KnockOffLayerMask = CombatLayers.Enemies,
        KnockOffDamage = ThreadHits.Knockdown(8f),
    };

    private static WebAirYankSkillModel CreateAirYank(string key, float reach) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(reach, AttributeConditions.IsAlive, ThreadTargets.IsFloating),
        WebShootTrigger = ThreadAnimations.Cast[1],
        YankTrigger = ThreadAnimations.Yank[2],
        ImpactStunAnimation = Triggers.Tossed[0],
        ImpactStunDuration = 1f,
        EnemyFallTrigger = Triggers.Hit[CommonAnimations.SpikeHit],
        FallDamage = ThreadHits.Slam(26f, new GroundHitReactionData { KnockDownAnimation = Triggers.KnockDownEnd[1] }),
    };

    private static AirWebStrikeModel CreateAirStrike(string key, float reach) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(reach, ThreadTargets.IsAirborne, ThreadTargets.IsStanding),
        JumpPrepareAnimation = ThreadAnimations.Coil[1],
        JumpAnimation = ThreadAnimations.Leap[0],
        DamageAnimation = ThreadAnimations.Strike[0],
        JumpAcceleration = Curve.Smooth((0f, 0f), (0.4f, 0.25f), (1f, 1f)),
        StrikeDamage = ThreadHits.Knockdown(22f),
        WebLifetime = 0.4f,
    };
}
