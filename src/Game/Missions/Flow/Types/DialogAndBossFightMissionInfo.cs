using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;

namespace Skyline.Missions.Flow.Types;

/// <summary>Lists the phases of a boss fight between two dialogues.</summary>
public sealed class DialogAndBossFightMissionInfo(MissionBaseData data, DialogAndBossFightMissionConfig boss) : MissionInfo(data, boss)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        new ParallelPhasesPhaseConfig(
            new SequenceOfPhasesPhaseConfig(boss.Fight with { EnemyGroupId = EnemyGroupId }, boss.DelayAfterFight), boss.DialogWithEnemy),
        new WaitForHeroPhaseConfig(),
        boss.FinishMissionDialog,
    ];
}
