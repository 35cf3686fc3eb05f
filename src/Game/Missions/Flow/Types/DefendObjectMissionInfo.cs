using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Missions.Flow.Types;

/// <summary>A placed defence. Its waves never end by themselves, so the defence decides the mission.</summary>
public sealed class DefendObjectMissionInfo(MissionBaseData data, DefendObjectMissionConfig defence) : MissionInfo(data, defence)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        new CompleteAnyPhaseConfig(
            defence.UnitToDefend,
            new InfiniteWavesPhaseConfig(
                defence.Waves, defence.BotsBrainConfig, EnemyGroupId, MissionStartPoint, StartBySignal: true, CullEnemyAnimators: false)),
    ];
}
