using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Content.Missions.Talks;

/// <summary>Builds the mission of a boss who talks before and after his fight.</summary>
public static class BossFights
{
    /// <summary>Long enough to see him fall.</summary>
    private const float SecondsAfterFight = 2.5f;

    /// <summary>The boss waits at the given spot, facing south, and stands there again for his last word.</summary>
    public static DialogAndBossFightMissionConfig BossFight(this MissionLayout layout, UnitId boss, Vector3 spot, Talk before, Talk after)
    {
        var squad = layout.Squad(SpawnVariantType.Single, spot, heading: 180f, (1, boss));
        var (unit, point) = (squad.GetUnitPresetByIndex(0), layout.Waypoint(spot, heading: 180f));
        return new DialogAndBossFightMissionConfig
        {
            DialogWithEnemy = new DialogWithEnemyPhaseConfig(unit, TalkSteps.Boss(before, BossDefinition.CreateFlourish(), size: 1.15f)),
            Fight = new SingleWavePhaseConfig
            {
                Wave = MissionLayout.FirstWave(squad), SpawnPointId = point, EnemyGroupId = new EnemyGroupId(before.Name),
            },
            DelayAfterFight = new DelayPhaseConfig(SecondsAfterFight),
            FinishMissionDialog = new AcceptDialogPhaseConfig
            {
                DialogueUnit = unit,
                UnitPosition = point,
                Interaction = TalkSteps.Closing(after, size: 1.15f),
                AutoStartDialogue = true,
                CompleteOnDialogueFinish = true,
            },
        };
    }
}
