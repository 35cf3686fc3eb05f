using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Builds a hero's combo skill: a tap leaps at a distant target, and each tap next to it plays one attack.</summary>
public static class Combos
{
    /// <summary>Marks the attacks that knuckles and clubs make harder.</summary>
    public static readonly DamageAttribute BaseAttack = new(nameof(BaseAttack));

    /// <summary>Normalized time of the leap at which the knee hits.</summary>
    private const float KneeHitTime = 0.75f;

    /// <param name="key">Tells the heroes' combos apart.</param>
    /// <param name="reach">How far the hero leaps.</param>
    /// <param name="leapDamage">What the knee does.</param>
    /// <param name="combos">The attacks of each combo; each use picks one at random.</param>
    public static ComboAttackSkillModel Create(string key, float reach, float leapDamage, params IEnumerable<DamageObject[]> combos) =>
        Create(key, reach, Leap(leapDamage), HitPriority.Light, combos);

    /// <summary>A combo with a leap and an interrupt priority of its own.</summary>
    public static ComboAttackSkillModel Create(
        string key, float reach, DashConfig leap, int priority, params IEnumerable<DamageObject[]> combos) => new()
        {
            Key = key,
            SkillFamily = SkillFamilies.Attack,
            UseButtonTrigger = ButtonState.Tap,
            BreakPriority = priority,
            UsageRange = new Vector2(0f, reach),
            SearchConfig = TargetSearches.Around(reach),
            ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
            MeleeAttackDistance = 1.05f,
            ComboConfigs =
                [.. combos.Select(static attacks =>
                    new ComboModel { OptimalUsageDistance = new Vector2(0f, 2f), Attacks = [.. attacks.Select(AsBaseAttack)] })],
            DashConfigs = [leap],
            DashRunCondition = TargetSearches.Around(reach),
        };

    private static DashConfig Leap(float damage) => new()
    {
        JumpAnimation = Triggers.Power[6],
        JumpCurve = Curve.Smooth((0f, 0f), (0.08f, 0.03f), (KneeHitTime, 1f)),
        JumpToTargetOffsetVector = new Vector2(1.75f, 0f),
        PlayDamageAnimation = false,
        Damage = ComboHits.Light(0, damage, 1),
    };

    private static DamageObject AsBaseAttack(DamageObject attack)
    {
        attack.Data.Attributes.Add(BaseAttack);
        return attack;
    }
}
