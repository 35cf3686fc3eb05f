using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using Skyline.Missions.Phases.Waves;
using Skyline.World.TrafficLights;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The base of fights that open with a scripted moment.</summary>
public abstract class StagedFightMissionInfo(MissionBaseData data, StagedFightMissionConfig fight, SceneObject? environment = null)
    : MissionInfo(data, fight, environment)
{
    protected const float ShowFadeScreenDuration = 0.8f;

    protected IPhaseConfig StopTraffic => new AddCarMovementBlockAreaPhaseConfig(MissionStartPoint, fight.CarMovementBlockAreaRadius);

    protected IPhaseConfig[] GetFightPhases() =>
    [
        .. If(fight.SetTrafficLightsToRed, new SetStateTrafficLightsPhaseConfig(TrafficLightState.Stop)),
        .. If(!ShowMissionNarrativeOnStart, new ShowMissionNarrativePhaseConfig()),
        new WavesPhaseConfig(fight.Waves, fight.BotsBrainConfig, EnemyGroupId, fight.FightProgressToCompletePhase, MissionStartPoint),
    ];
}
