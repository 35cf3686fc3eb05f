using Skyline.Combat.Counters;
using Skyline.Combat.Reactions;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Units.Attributes;

namespace Skyline.Content.Combat;

/// <summary>How enemies answer hits: by blocking light ones, or by striking back after a few in a row.</summary>
public static class Counters
{
    private static readonly CounterReactionType Block = new("Block");
    private static readonly CounterReactionType Retaliation = new("Retaliation");
    private static readonly UnitAttribute Retaliating = new("Retaliating");

    private static readonly DamageAttributeCondition IsRanged = new() { Attribute = DamageAttributesUtility.Ranged };

    private static readonly CounterReactionLaunchCondition IsOnGuard = Guard(IsRanged);

    private static readonly CounterReactionLaunchCondition IsOnGuardAgainstPulls = Guard(new DamageAttributesAndCondition
    {
        AndConditions =
        [
            IsRanged,
            new DamageAttributeCondition
            {
                Attribute = DamageAttributesUtility.PullToSource, Operator = AttributeConditionOperator.Excluded,
            },
        ],
    });

    public static CounterReactionsConfig CreateRules() => new()
    {
        CounterReactions = [Rule(Retaliation, Retaliating), Rule(Block, UnitAttributesUtility.MeleeBlocking)],
    };

    /// <summary>Makes a unit block every light hit while it isn't attacking.</summary>
    public static SkillsList WithBlock(this SkillsList skills, BlockSkillModel block) => skills.With(block, new()
    {
        Key = Block.Name,
        ReactionType = Block,
        InstantAttributes = [UnitAttributesUtility.CanAutoMeleeBlock],
        TemporarryAttributes = [UnitAttributesUtility.MeleeBlocking],
        ConditionToTrigger = IsOnGuard,
        Priority = HitPriority.Light,
    });

    /// <summary>Makes a unit answer with an attack once it has taken so many hits in quick succession.</summary>
    /// <param name="strongestHit">The priority above which hits don't count.</param>
    /// <param name="countsPulls">Whether lashes that draw the unit closer count, too. Other ranged hits never do.</param>
    public static SkillsList WithRetaliation(
        this SkillsList skills, ActiveSkillModel attack, int afterHits, float cooldown, int strongestHit = HitPriority.Light,
        bool countsPulls = false) =>
        skills.With(attack, new()
        {
            Key = Retaliation.Name,
            ReactionType = Retaliation,
            TemporarryAttributes = [Retaliating],
            ConditionToTrigger = countsPulls ? IsOnGuardAgainstPulls : IsOnGuard,
            Priority = strongestHit,
            AttemptsQuantityForLaunch = afterHits,
            ResetLaunchAttemptsDelay = 2f,
            Cooldown = cooldown,
        });

    private static CounterReactionLaunchCondition Guard(IDamageAttributeCondition piercing) => new()
    {
        AllowedUnitAttributesCondition = AttributeConditions.LacksAll(
            UnitAttributesUtility.UsingSkill, UnitAttributesUtility.Stunned, UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp,
            UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown),
        TriggerDamageCondition = new DamageAttributesAndCondition(),
        PiercingDamageCondition = piercing,
    };

    private static SkillsList With(this SkillsList skills, ActiveSkillModel answer, CounterReactionPassiveSkillModel gate) => new()
    {
        ActiveSkills = skills.ActiveSkills,
        PassiveSkills = [.. skills.PassiveSkills, gate],
        CounterReactions = new UnitCounterReactionsConfig
        {
            CounterReactions =
            [
                .. skills.CounterReactions?.CounterReactions ?? [],
                new() { CounterReaction = gate.ReactionType, Reactions = [new ActiveSkillReactionData { Skill = answer }] },
            ],
        },
    };

    private static CounterReactionConfig Rule(CounterReactionType type, UnitAttribute attribute) => new()
    {
        CounterReaction = type,
        Condition = new CounterReactionLaunchCondition
        {
            AllowedUnitAttributesCondition = AttributeConditions.Has(attribute),
            TriggerDamageCondition = new DamageAttributesAndCondition(),
        },
    };
}
