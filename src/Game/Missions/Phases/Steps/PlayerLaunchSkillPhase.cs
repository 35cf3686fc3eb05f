using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>A skill that the mission makes the player use.</summary>
public sealed record PlayerLaunchSkillPhaseConfig(ActiveSkillModel Skill) : IPhaseConfig;

/// <summary>Gives the player a skill and starts it, without waiting for its end.</summary>
public sealed class PlayerLaunchSkillPhase(PlayerLaunchSkillPhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<PlayerLaunchSkillPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        var combat = playerProvider.Player!.CombatManager;
        combat.ActiveSkills.Add(Config.Skill);
        combat.SkillTaskManager!.StartSkill(combat.ActiveSkills.Get(Config.Skill), ButtonState.None);
        CompletePhase();
    }
}
