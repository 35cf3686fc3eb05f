using Skyline.Combat.Counters;
using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Settings of a <see cref="CounterReactionPassiveSkill"/>.</summary>
public sealed class CounterReactionPassiveSkillModel : PassiveSkillModel
{
    public required CounterReactionType ReactionType { get; init; }

    /// <summary>Held for as long as the skill is active.</summary>
    public List<UnitAttribute> InstantAttributes { get; init; } = [];

    /// <summary>Held from a hit that may be countered until one that may not.</summary>
    public List<UnitAttribute> TemporarryAttributes { get; init; } = [];

    public required CounterReactionLaunchCondition ConditionToTrigger { get; init; }

    /// <summary>Hits of a higher priority can't be countered.</summary>
    public int Priority { get; init; }

    /// <summary>Seconds without counters after <see cref="LaunchesForCooldown"/> of them.</summary>
    public float Cooldown { get; init; }

    public int LaunchesForCooldown { get; init; } = 1;

    /// <summary>The most counters in the unit's life; 0 is unlimited.</summary>
    public int LaunchesLimit { get; init; }

    /// <summary>Hits that the unit takes before it counters.</summary>
    public int AttemptsQuantityForLaunch { get; init; }

    /// <summary>Seconds without a hit after which the counted hits are forgotten; 0 is never.</summary>
    public float ResetLaunchAttemptsDelay { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new CounterReactionPassiveSkill(this, unit);
}
