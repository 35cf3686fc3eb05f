using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Combat.Senders;

/// <summary>An attribute that attacks get while their unit is in a certain state.</summary>
public sealed record UnitToDamageAttributeConfig(IUnitCondition Condition, DamageAttribute DamageAttribute);
