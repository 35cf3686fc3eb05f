using Skyline.Combat.Counters;

namespace Skyline.Units.Events;

/// <summary>The unit counters a hit.</summary>
public readonly record struct StartCounterReactionSignal(CounterReactionType ReactionType);
