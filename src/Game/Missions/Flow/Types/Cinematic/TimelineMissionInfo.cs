using Skyline.Missions.Phases;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Flow.Types.MissionScreensUtility;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>One cutscene between two fades; it ends in the dark.</summary>
public sealed class TimelineMissionInfo(MissionBaseData data, TimelineMissionConfig timelineConfig) : MissionInfo(data, timelineConfig)
{
    private const float ShowFadeScreenDuration = 0.4f;

    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: true),
        Screens(MakeInvisibleMissionScreensConfig),
        GetHideFadeScreenConfig(0f),
        timelineConfig.CutsceneConfig,
        GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: false),
    ];
}
