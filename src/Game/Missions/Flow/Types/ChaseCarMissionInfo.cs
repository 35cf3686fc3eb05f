using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Chases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Screens;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using Skyline.Units.Attributes;
using Skyline.World.TrafficLights;

namespace Skyline.Missions.Flow.Types;

/// <summary>A placed chase: the cars, the chase between its optional cutscenes, and the return of the traffic.</summary>
public sealed class ChaseCarMissionInfo(MissionBaseData data, ChaseCarMissionConfig chase) : MissionInfo(data, chase)
{
    private const float FadeDuration = 0.8f;

    private static SetActiveScreenPhaseConfig HideHud => new(MissionScreensUtility.MakeInvisibleMissionScreensConfig, 0f);

    private static SetActiveScreenPhaseConfig ShowHud => new(MissionScreensUtility.MakeVisibleMissionScreensConfig, 0f);

    protected override IEnumerable<IPhaseConfig> OnGetPhases()
    {
        List<IPhaseConfig> phases =
        [
            .. Opening(), MainSequence(), .. Closing(), new ResetRoadsPhaseConfig(), new HideChaseCarIndicatorPhaseConfig(),
        ];
        return chase.SetRedTrafficLights
            ? [new SetStateTrafficLightsPhaseConfig(TrafficLightState.Stop), .. phases, new ResetTrafficLightsPhaseConfig()]
            : phases;
    }

    private IEnumerable<IPhaseConfig> Opening()
    {
        var spawn = new SpawnMissionCarPhaseConfig(chase.EnemyCar, chase.PoliceCars, chase.Path, chase.EntryCutscenePhase is not null);
        if (chase.EntryCutscenePhase is not { } cutscene)
        {
            yield return spawn;
            yield break;
        }

        if (chase.ShowHideScreen)
        {
            yield return MissionScreensUtility.GetShowFadeScreenConfig(FadeDuration, startOnPrepare: true);
        }

        yield return HideHud;
        yield return spawn;
        yield return new SetPlayerAttributesPhaseConfig { AttributesToAdd = [UnitAttributesUtility.CinematicPlaying] };
        yield return new ParallelPhasesPhaseConfig(
            chase.ShowHideScreen ? [cutscene, MissionScreensUtility.GetHideFadeScreenConfig(0f)] : [cutscene]);
        yield return new SetPlayerAttributesPhaseConfig { AttributesToRemove = [UnitAttributesUtility.CinematicPlaying] };
        yield return new FinishMissionCarCinematicStatePhaseConfig();
        yield return ShowHud;
        if (!ShowMissionNarrativeOnStart)
        {
            yield return new ShowMissionNarrativePhaseConfig();
        }
    }

    /// <summary>A lost quick-time event starts over from the zip; wrecking the car wins at any time.</summary>
    private CompleteAnyPhaseConfig MainSequence()
    {
        var (heroes, freeze, unfreeze) = (chase.AvailableCharacters, chase.TimeFreezeDuration, chase.TimeUnfreezeDuration);
        return new CompleteAnyPhaseConfig(
            new NonLoosePhasesQueuePhaseConfig(
                new ZipToChaseCarPhaseConfig(chase.ZipSkillTutorialTag, heroes, freeze, unfreeze, chase.TimeScale),
                chase.StopCarCinematicConfig),
            new DestroyCarPhaseConfig(chase.RocketSkillTutorialTag, heroes, freeze, unfreeze, chase.TimeScale));
    }

    private IEnumerable<IPhaseConfig> Closing()
    {
        if (chase.CutsceneAfterChase is not { } cutscene)
        {
            yield break;
        }

        yield return new WaitForHeroPhaseConfig();
        yield return HideHud;
        if (chase.ShowFadeScreen)
        {
            yield return MissionScreensUtility.GetShowFadeScreenConfig(FadeDuration, startOnPrepare: false);
        }

        if (chase.DestroyCar)
        {
            yield return new RemoveMissionCarsPhaseConfig();
        }

        yield return chase.ShowFadeScreen
            ? new ParallelPhasesPhaseConfig(MissionScreensUtility.GetHideFadeScreenConfig(FadeDuration), cutscene)
            : cutscene;
        yield return ShowHud;
    }
}
