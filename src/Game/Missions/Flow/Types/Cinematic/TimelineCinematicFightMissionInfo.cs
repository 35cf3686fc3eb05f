using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>An opening cutscene before or beside the waves, then the closing one.</summary>
public sealed class TimelineCinematicFightMissionInfo(
    MissionBaseData data, TimelineCinematicFightMissionConfig mission, SceneObject environment)
    : TimelineFightMissionInfo(data, mission, environment)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
        [.. SetUpCutscene(fadesOnPrepare: true), .. CinematicPhaseConfigs(), .. GetCompleteCutscenePhases(), .. ResetLights];

    private IPhaseConfig[] CinematicPhaseConfigs()
    {
        var fight = new SequenceOfPhasesPhaseConfig(GetFightPhases());
        var opening = new SequenceOfPhasesPhaseConfig(GetBeginCutscenePhases(hide: [], show: []));
        return mission.IsSequential
            ? [.. HideFadeScreen, opening, fight]
            : [new ParallelPhasesPhaseConfig([fight, opening, .. HideFadeScreen])];
    }
}
