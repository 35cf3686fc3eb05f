using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The moves of the Attack button that go into the air or come out of it.</summary>
public sealed class ThreadAirAttacks(string key)
{
    /// <summary>Of the swing kick, in metres.</summary>
    private const float Reach = 8.5f;

    private static readonly AnimatorTriggerInfo Drop = ThreadAnimations.Land[0];

    public AirLauncherSkillModel Launcher { get; } = new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(7f, ThreadTargets.IsGrounded, ThreadTargets.IsLiftable),
        MinDashDistance = 1.7f,
        DashConfig = new DashConfig
        {
            JumpAnimation = ThreadAnimations.Dash,
            JumpCurve = Curve.Smooth((0f, 0f), (0.6f, 0.8f), (1f, 1f)),
            JumpToTargetOffsetVector = new Vector2(1.5f, 0f),
            DamageAnimation = ThreadAnimations.Launch,
        },
        AirLaunchCombo = new ComboModel { Attacks = [ThreadHits.Launch(8f)] },
        BonusAttackRadius = 2.5f,
        BonusAttack = ThreadHits.Knockdown(10f),
        BonusEffectUnderFeet = EffectTags.Shockwave,
    };

    /// <summary>Follows the launch on a tap, or by itself while the button stays down.</summary>
    public AirLauncherAttackSkillModel Juggle { get; } = new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(5f, AttributeConditions.IsAlive, ThreadTargets.IsFloating),
        JumpPrepareAnimation = ThreadAnimations.Coil[0],
        JumpAnimation = ThreadAnimations.Leap[1],
        JumpCurve = Curve.Smooth((0f, 0f), (0.4f, 0.7f), (0.85f, 1f)),
        DistanceBetweenUnits = 1.1f,
        AttackAnimations = [.. Enumerable.Range(0, 4).Select(static variant => ThreadAnimations.Juggle[variant])],
        LandAnimations = [Drop],
        AttackCombo = new ComboModel
        {
            Attacks = [ThreadHits.Juggle(8f), ThreadHits.Juggle(9f), ThreadHits.Juggle(10f), ThreadHits.Slam(18f)],
        },
        AvailableForContinueAttackIndexes = [0, 1, 2, 3],
        HitsForExit = [new(AttackIndex: 3, CommonAnimations.SpikeHit, KnockDownIndex: 1)],
        MinHoverHeight = 1.8f,
        HoverTime = 0.3f,
        HoverCurve = Curve.Smooth((0f, 0f), (1f, 1f)),
        HoverAnimationsSlowDownCurve = Curve.Linear((0f, 0.6f), (1f, 1f)),
        BeginFallId = 0,
    };

    public WebSwingSkillModel SwingKick { get; } = new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(
            Reach, new UnitAndCondition { AndConditions = [ThreadTargets.IsAirborne, new IsAboveNobody()] }, ThreadTargets.IsStanding),
        SwingTrigger = ThreadAnimations.SwingKick,
        WebConstraintOffset = new Vector2(5f, 7f),
        DamageObject = new DamageObject(ThreadHits.Knockdown(18f))
        {
            Collider = new DamageCollider { Collider = new Vector3(2.4f, 3f, 2.4f), HeightOffset = 0.3f },
        },
    };

    /// <summary>The swing passes over whoever stands far below; the combo's leap doesn't.</summary>
    private sealed class IsAboveNobody : IUnitCondition
    {
        private const float LowestKick = 4.2f;

        /// <summary>How much deeper it reaches with each metre ahead.</summary>
        private const float Slope = 1.2f;

        public bool IsPassed(IUnit unit)
        {
            var enemies = unit.CombatManager.EnemyAround;
            for (var i = 0; i < enemies.Count; i++)
            {
                if (enemies[i] is { IsExist: true } enemy && IsPassedOver(unit.Body.Position - enemy.Body.Position)
                    && ThreadTargets.IsStanding.IsPassed(enemy))
                {
                    return false;
                }
            }

            return true;
        }

        private static bool IsPassedOver(Vector3 offset) =>
            offset.Y > LowestKick + offset.Flat().Length() * Slope && offset.Length() < Reach;
    }
}
