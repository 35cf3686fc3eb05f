using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework;

/// <summary>Gives a unit the skills of its preset.</summary>
public abstract class AbstractActiveSkillsManagerFactory : IActiveSkillsManagerFactory
{
    public virtual IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var skills = new ActiveSkillsManager(unit, container);
        foreach (var skill in preset.Skills.ActiveSkills)
        {
            skills.Add(skill.SkillModel);
        }

        return skills;
    }
}
