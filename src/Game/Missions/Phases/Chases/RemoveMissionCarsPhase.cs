using System.Collections;
using Skyline.Engine.Core.Signals;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>Asks for the mission's cars to be removed.</summary>
public sealed record RemoveMissionCarsPhaseConfig : IPhaseConfig;

/// <summary>Destroys the mission's cars.</summary>
public sealed class RemoveMissionCarsPhase(
    RemoveMissionCarsPhaseConfig config, ICarTrafficService traffic, IMissionCarsRepository cars, SignalBus signalBus)
    : FunctionPhase<RemoveMissionCarsPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        yield return null;
        yield return base.Clear();
    }

    protected override void OnEnter()
    {
        // Later phases can't name the marker of a car that is gone.
        cars.HideIndicator(signalBus);
        cars.DestroyAll(traffic);
        CompletePhase();
    }
}
