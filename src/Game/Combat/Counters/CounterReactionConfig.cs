using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Counters;

/// <summary>Which counter a hit can trigger.</summary>
public sealed class CounterReactionConfig
{
    public required CounterReactionType CounterReaction { get; init; }

    /// <summary>Null never triggers.</summary>
    public CounterReactionLaunchCondition? Condition { get; init; }

    public bool CanRun(IUnit unit, IReadOnlyList<DamageAttribute> attributes) => Condition?.CanRun(unit, attributes) ?? false;
}
