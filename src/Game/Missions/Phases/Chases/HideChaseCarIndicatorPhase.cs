using Skyline.Engine.Core.Signals;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>Asks for the fleeing car's marker to be removed.</summary>
public sealed record HideChaseCarIndicatorPhaseConfig : IPhaseConfig;

/// <summary>Removes the fleeing car's marker.</summary>
public sealed class HideChaseCarIndicatorPhase(HideChaseCarIndicatorPhaseConfig config, SignalBus signalBus, IMissionCarsRepository cars)
    : FunctionPhase<HideChaseCarIndicatorPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        cars.HideIndicator(signalBus);
        CompletePhase();
    }
}
