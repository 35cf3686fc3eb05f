/*
 * Applies one of two actions to every current enemy, then completes in the same call. Enabling
 * adds skill models from the enemy's preset, while disabling works on the skills he already holds.
 */
using System.Collections;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Whether the enemies' passive skills run.</summary>
public sealed record SetEnemyPassiveSkillEnablePhaseConfig(bool IsEnabled) : IPhaseConfig;

/// <summary>Switches the passive skills of all the mission's enemies on or off.</summary>
public sealed class SetEnemyPassiveSkillEnablePhase(SetEnemyPassiveSkillEnablePhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<SetEnemyPassiveSkillEnablePhaseConfig>(config)
{
    protected override IEnumerator OnPrepare()
    {
        yield return base.OnPrepare();
        // Switching off takes one more yield of preparation than switching on.
        if (!Config.IsEnabled)
        {
            yield return null;
        }
    }

    protected override void OnEnter()
    {
        Action<IUnit> apply = Config.IsEnabled ? Enable : Disable;
        // ToList copies the enemies first, so a change to the source collection cannot break the
        // loop.
        playerProvider.Player!.CombatManager.EnemyProvider.AllEnemies.ToList().ForEach(apply);
        CompletePhase();
    }

    private static void Enable(IUnit enemy)
    {
        var preset = enemy.Stats.Preset;
        // Two preset skills plus two weapons with one each give four Add calls; duplicates are not
        // filtered here.
        var ofWeapons = preset.Weapons.SelectMany(static weapon => weapon.SettingsForUnit.PassiveSkills);
        foreach (var model in preset.Skills.PassiveSkills.Concat(ofWeapons))
        {
            enemy.CombatManager.PassiveSkills.Add(model);
        }
    }

    private static void Disable(IUnit enemy)
    {
        foreach (var skill in enemy.CombatManager.PassiveSkills.Skills)
        {
            skill.Deactivate();
            skill.IsEnabled = false;
        }
    }
}
