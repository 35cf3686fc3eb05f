using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Whether the mission's enemies are active.</summary>
public sealed record SetEnemyEnablePhaseConfig(bool IsEnabled) : IPhaseConfig;

/// <summary>Activates or deactivates the objects of all the mission's enemies.</summary>
public sealed class SetEnemyEnablePhase(SetEnemyEnablePhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<SetEnemyEnablePhaseConfig>(config)
{
    protected override void OnEnter()
    {
        foreach (var enemy in playerProvider.Player!.CombatManager.EnemyProvider.AllEnemies.ToArray())
        {
            // Nobody dies while he is hidden: whoever reels from his last blow would come back with the next enemy's death.
            enemy.DeathHandler.Death();

            // Whoever was beaten before has gone by now, and would stand there again.
            enemy.Body.Transform?.IsActive = Config.IsEnabled && !UnitUtils.HasAnyAttribute(enemy, UnitAttributesUtility.DeadAttributes);
        }

        CompletePhase();
    }
}
