using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Counters;

/// <summary>Which answer a hit can set off.</summary>
public sealed class CounterReactionConfig
{
    public required CounterReactionType CounterReaction { get; init; }

    /// <summary>Without one it never runs.</summary>
    public CounterReactionLaunchCondition? Condition { get; init; }

    public bool CanRun(IUnit unit, IReadOnlyList<DamageAttribute> attributes) => Condition?.CanRun(unit, attributes) ?? false;
}
