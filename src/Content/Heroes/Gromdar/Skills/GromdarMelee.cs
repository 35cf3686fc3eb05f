using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Ground;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>What Gromdar does with his hands and boots. Ordinary fists don't interrupt any of it.</summary>
public sealed class GromdarMelee
{
    private const string Key = "Gromdar";

    /// <summary>Each swing sweeps whoever stands beside its target.</summary>
    public ComboAttackSkillModel Combo { get; } = Combos.Create(
        Key,
        reach: new(11f) { Run = 6f },
        new DashConfig
        {
            JumpAnimation = GromdarAnimations.Barge,
            JumpCurve = Curve.Smooth((0f, 0f), (0.15f, 0.05f), (0.8f, 1f)),
            JumpToTargetOffsetVector = new Vector2(1.9f, 0f),
            PlayDamageAnimation = false,
            Damage = ComboHits.Light(GromdarAnimations.Barge, 11f, hit: 1).With(GromdarSounds.Wallop),
        },
        HitPriority.Heavy,
        [Swat(0, hit: 3), Swat(1, hit: 2), Smash()],
        [Swat(1, hit: 2), Swat(0, hit: 3), Smash()]);

    public JumpAndHitSkillModel Pounce { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 8f,
        SearchConfig = TargetSearches.FromTheGround(16f),
        Jump = new JumpData
        {
            JumpPrepareTrigger = GromdarAnimations.Pounce[0],
            JumpTrigger = GromdarAnimations.Pounce[1],
            JumpDamageTrigger = GromdarAnimations.Pounce[2],
            JumpAceleration = Curve.Smooth((0f, 0f), (0.5f, 0.62f), (1f, 1f)),
            JumpCurve = Curve.Smooth((0f, 0f), (0.3f, 0.8f), (0.62f, 1f), (0.85f, 0.6f), (1f, 0f)),
            JumpHeight = 3.4f,
            JumpMaxHeightFunction = Curve.Linear((3f, 0.1f), (7f, 1f)),
            StrikeDamage = ComboHits.Final(GromdarAnimations.Pounce[2], 34f).With(GromdarSounds.Wallop),
        },
    };

    public SplashSkillModel Clap { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 10f,
        SearchConfig = TargetSearches.NobodyOnTheGround(),
        SplashAttack = ComboHits.Final(GromdarAnimations.Clap, 18f).Around(5.5f),
        SplashEffectUnderFeet = GromdarEffects.Thunderclap,
    };

    public GroundKickSkillModel Stamp { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Tap,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 9f,
        SearchConfig = TargetSearches.Within(14f, TargetSearches.StandsFirm, TargetSearches.IsOnFeet),
        ExtraSearchConfigs = [TargetSearches.Nobody(TargetSearches.StandsFirm)],
        GroundKickAnimation = GromdarAnimations.Stamp,
        SentDamage = ComboHits.Final(GromdarAnimations.Stamp, 14f).WithoutHitStop(),
        ShakeCameraFactor = 1.6f,
        SpawnBone = HumanBone.RightFoot,
        ProjectileName = GromdarEffects.Furrow,
        Lifetime = 0.85f,
        ProjectileScale = new Vector3(GromdarEffects.FurrowScale),
        ProjectileSpeed = 17f,
        AttackDeflectionAngles = [new(0f, 0f, 0f), new(0f, 22f, 0f), new(0f, -22f, 0f)],
    };

    /// <summary>Three blows on the street, each felt farther away; only the last fells.</summary>
    public UltimateSkillModel Earthquake { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.Within(
            8.5f, ThreadTargets.IsGrounded, AttributeConditions.IsAlive, needsUltimate: true, hitsAll: true),
        Combo = new ComboModel
        {
            Attacks =
            [
                Tremor(GromdarAnimations.Quake[0], hit: 1).Around(5f),
                Tremor(GromdarAnimations.Quake[1], hit: 0).Around(6.5f),
                ComboHits.Final(GromdarAnimations.Quake[2], 66f).Around(8.5f).With(DamageAttributesUtility.NoFocus).AsClimax(),
            ],
        },
    };

    private static DamageObject Swat(int variant, int hit) =>
        ComboHits.Light(GromdarAnimations.Swat[variant], 12f, hit).InBox(3.6f, 2.6f, ahead: 1.4f).With(GromdarSounds.Wallop);

    /// <summary>A mere flinch would leave a boss the time to leap away from the last blow.</summary>
    private static DamageObject Tremor(AnimatorTriggerInfo animation, int hit) =>
        new(ThreadHits.Staged(hit)) { AttackTrigger = animation };

    private static DamageObject Smash() => ComboHits.Final(GromdarAnimations.Swat[2], 20f).InBox(3f, 3f, ahead: 1.7f);
}
