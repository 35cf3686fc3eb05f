using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>The attack's owner, skill and interrupt priority.</summary>
public sealed record DamageTemporaryData
{
    public IUnit? Inflictor { get; set; }

    public IActiveSkill? Skill { get; set; }

    /// <summary>Which of the skill's uses it was.</summary>
    public int SkillUse { get; set; }

    /// <summary>Interrupts a victim's skill only if it is at least the skill's own priority.</summary>
    public int Priority { get; set; }
}
