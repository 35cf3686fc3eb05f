using Skyline.Units.Attributes;

namespace Skyline.Units.Conditions;

/// <summary>Whether a hit gets through to a unit that would otherwise take none.</summary>
public interface ICanPierceDamageCondition
{
    bool IsPassed(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes);
}
