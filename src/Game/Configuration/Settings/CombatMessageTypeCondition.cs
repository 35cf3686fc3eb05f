using Skyline.Combat.Counters;
using Skyline.Units.Services;

namespace Skyline.Configuration.Settings;

/// <summary>One rule for the kind of a message.</summary>
public sealed record CombatMessageTypeCondition(CombatMessageType MessageType, CounterReactionLaunchCondition Condition);
