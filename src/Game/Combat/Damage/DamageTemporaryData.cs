using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>Who attacks, with what, and how hard it is to stand up to.</summary>
public sealed record DamageTemporaryData
{
    public IUnit? Inflictor { get; set; }

    public IActiveSkill? Skill { get; set; }

    /// <summary>A victim's skill is broken off only by an attack of at least the skill's own priority.</summary>
    public int Priority { get; set; }
}
