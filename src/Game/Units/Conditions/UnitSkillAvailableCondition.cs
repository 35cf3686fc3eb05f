using Skyline.Presentation.Input;
using Skyline.Skills.Framework;

namespace Skyline.Units.Conditions;

/// <summary>Asks whether a skill of the unit is ready.</summary>
public sealed class UnitSkillAvailableCondition : IUnitCondition
{
    public required ActiveSkillModel Skill { get; init; }

    public SkillAvailabilityState State { get; init; }

    public bool IsPassed(IUnit unit)
    {
        var isAvailable = unit.CombatManager.ActiveSkills.Get(Skill).IsAvailable(Skill.SkillFamily, ButtonState.None);
        return State switch
        {
            SkillAvailabilityState.Available => isAvailable,
            SkillAvailabilityState.NotAvailable => !isAvailable,
            _ => false,
        };
    }
}
