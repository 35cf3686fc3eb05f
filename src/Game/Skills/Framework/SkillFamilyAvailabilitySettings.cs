/*
 * Lets a unit start a skill only if the skill's family is listed here and the unit passes the
 * condition; an empty list refuses every family.
 */
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Framework;

/// <summary>When skill families may start.</summary>
public sealed class SkillFamilyAvailabilitySettings
{
    public List<string> FamilySet { get; init; } = [];

    public required IUnitCondition IsAvailable { get; init; }

    public bool CanLaunch(IUnit unit, string familyName) => FamilySet.Contains(familyName) && IsAvailable.IsPassed(unit);
}
