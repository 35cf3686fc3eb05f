using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Shared;

/// <summary>How a hero gets at the target of his combo.</summary>
/// <param name="Leap">How far he leaps.</param>
public readonly record struct Approach(float Leap)
{
    /// <summary>How much farther away he sees an enemy to run to, in a fight.</summary>
    public float Run { get; init; }

    /// <summary>The gap from which his first blow lands.</summary>
    public float Blow { get; init; } = 1.05f;

    public static implicit operator Approach(float leap) => new(leap);
}

/// <summary>
/// Builds a hero's combo skill: a tap runs or leaps at a distant target, and each tap next to it plays one attack.
/// </summary>
public static class Combos
{
    /// <summary>Marks the attacks that knuckles and clubs make harder.</summary>
    public static readonly DamageAttribute BaseAttack = new(nameof(BaseAttack));

    /// <summary>Normalized time of the leap at which the knee hits.</summary>
    private const float KneeHitTime = 0.75f;

    /// <param name="key">Tells the heroes' combos apart.</param>
    /// <param name="reach">From how far away the hero gets at a target, and how.</param>
    /// <param name="leapDamage">What the knee does.</param>
    /// <param name="combos">The attacks of each combo; each use picks one at random.</param>
    public static ComboAttackSkillModel Create(string key, Approach reach, float leapDamage, params IEnumerable<DamageObject[]> combos) =>
        Create(key, reach, Leap(leapDamage), HitPriority.Light, combos);

    /// <summary>A combo with a leap and an interrupt priority of its own.</summary>
    public static ComboAttackSkillModel Create(
        string key, Approach reach, DashConfig leap, int priority, params IEnumerable<DamageObject[]> combos) => new()
        {
            Key = key,
            SkillFamily = SkillFamilies.Attack,
            UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
            BreakPriority = priority,
            UsageRange = new Vector2(0f, reach.Leap),
            SearchConfig = TargetSearches.Around(reach.Leap),
            ExtraSearchConfigs = reach.Run > 0f
                ? [TargetSearches.InFight(reach.Leap + reach.Run), TargetSearches.NobodyOnTheGround()]
                : [TargetSearches.NobodyOnTheGround()],
            AutoRunToTarget = reach.Run > 0f,
            MeleeAttackDistance = reach.Blow,
            ComboConfigs =
                [.. combos.Select(static attacks =>
                    new ComboModel { OptimalUsageDistance = new Vector2(0f, 2f), Attacks = [.. attacks.Select(AsBaseAttack)] })],
            DashConfigs = [leap],
            DashRunCondition = TargetSearches.Around(reach.Leap),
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

        // Whom it kills stays on his feet for the combo's last blow, which then follows by itself.
        foreach (var flinch in attack.Reactions.Reactions.OfType<HitReactionData>())
        {
            flinch.BlockDeath = true;
        }

        return attack;
    }
}
