using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The way to a point and its cutscene run beside the waves; the closing cutscene follows both.</summary>
public sealed class TimelineCinematicReachPointAndFightMissionInfo(
    MissionBaseData data, TimelineCinematicReachPointAndFightMissionConfig mission, SceneObject environment)
    : TimelineFightMissionInfo(data, mission, environment)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        .. mission.Equipment.Select(static item => new EquipEquipmentPhaseConfig(item)),
        new ParallelPhasesPhaseConfig(
            new SequenceOfPhasesPhaseConfig(GetReachPointAndFirstCinematicPhases()), new SequenceOfPhasesPhaseConfig(GetFightPhases())),
        .. If(HasSecondCinematic, new SequenceOfPhasesPhaseConfig(GetCompleteCutscenePhases())),
        .. ResetLights,
    ];

    private IPhaseConfig[] GetReachPointAndFirstCinematicPhases() =>
    [
        .. If(mission.HideMissionEnvironmentDuringCutscene, new SetEnemyPassiveSkillEnablePhaseConfig(false)),
        .. IfAny(mission.ReachPointConfig),

        // With a point to reach first, a fade from the start would leave the player in the dark on the way.
        .. SetUpCutscene(fadesOnPrepare: mission.ReachPointConfig is null),
        .. HideFadeScreen,
        new SequenceOfPhasesPhaseConfig(GetBeginCutscenePhases(
            hide: [new SetEnemyEnablePhaseConfig(false)],
            show: [new SetEnemyEnablePhaseConfig(true), new SetEnemyPassiveSkillEnablePhaseConfig(true)])),
    ];
}
