using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Gives a unit the passive skills of its preset.</summary>
public abstract class AbstractPassiveSkillsManagerFactory : IPassiveSkillsManagerFactory
{
    public virtual IPassiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var skills = new PassiveSkillsManager(unit, container);
        foreach (var model in preset.Skills.PassiveSkills)
        {
            skills.Add(model);
        }

        return skills;
    }
}
