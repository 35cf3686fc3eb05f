using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Passive;

/// <summary>The passive skills of everyone but the player's heroes: those of the preset, and the stages of its behaviour.</summary>
public sealed class EnemyPassiveSkillsManagerFactory : AbstractPassiveSkillsManagerFactory
{
    public override IPassiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var skills = base.Create(unit, preset, container);
        if (preset.BehaviourConfig is { Stages: { Count: > 0 } stages })
        {
            skills.Add(new UnitStagesModel { Stages = stages });
        }

        return skills;
    }
}
