using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Heroes;
using Skyline.Skills.Framework.Usage;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework;

/// <summary>A hero's skills: those of the preset, and those that the player obtained for the hero and its gadgets.</summary>
public sealed class PlayerActiveSkillsManagerFactory(IConfigProviderService configProviderService, ICharacterProvider characterProvider)
    : AbstractActiveSkillsManagerFactory
{
    private readonly ObtainedSkills _obtainedSkills = new(configProviderService, characterProvider);

    public override IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var skills = base.Create(unit, preset, container);
        foreach (var model in _obtainedSkills.Decode(preset).SelectMany(static storage => storage.ActiveSkills))
        {
            skills.Add(model);
        }

        return skills;
    }
}
