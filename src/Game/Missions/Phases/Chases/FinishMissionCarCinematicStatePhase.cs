using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>Asks for the mission's cars to drive by themselves.</summary>
public sealed record FinishMissionCarCinematicStatePhaseConfig : IPhaseConfig;

/// <summary>Takes the mission's cars back from a cutscene.</summary>
public sealed class FinishMissionCarCinematicStatePhase(FinishMissionCarCinematicStatePhaseConfig config, IMissionCarsRepository cars)
    : FunctionPhase<FinishMissionCarCinematicStatePhaseConfig>(config)
{
    protected override void OnEnter()
    {
        foreach (var car in cars.MissionCars)
        {
            car.State.IsCutscenePlaying = false;
        }

        CompletePhase();
    }
}
