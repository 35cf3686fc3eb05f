using System.Collections;
using Skyline.Engine.Core.Signals;
using Skyline.Units.Player;
using Skyline.World.Cars;
using Skyline.World.Roads;

namespace Skyline.Missions.Phases.Chases;

/// <summary>The cars of a chase.</summary>
/// <param name="Car">The one that flees.</param>
/// <param name="PoliceCars">Its pursuers, in column order; a null ends the column.</param>
/// <param name="PathMask">The roads that they drive on.</param>
/// <param name="HasEntryCinematic">The cars wait for a cutscene to move them.</param>
public sealed record SpawnMissionCarPhaseConfig(
    CarConfiguration Car, IReadOnlyList<CarConfiguration?> PoliceCars, RoadSystemMask PathMask, bool HasEntryCinematic) : IPhaseConfig;

/// <summary>Reserves the route, and puts the fleeing car and its pursuers on it, far from the player.</summary>
public sealed class SpawnMissionCarPhase(
    SpawnMissionCarPhaseConfig config,
    IRoadsSystemService roads,
    ICarTrafficService traffic,
    IMissionCarsRepository cars,
    IPlayerProvider playerProvider,
    SignalBus signalBus) : FunctionPhase<SpawnMissionCarPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        yield return null;
        cars.HideIndicator(signalBus);
        cars.DestroyAll(traffic);
        yield return base.Clear();
    }

    protected override void OnEnter()
    {
        cars.DestroyAll(traffic);
        roads.SetRoadsForCars(Config.PathMask);
        var fleeing = traffic.SpawnCarFar(Config.Car, playerProvider.Player!.Body.Position);
        ClearRoadOf(fleeing);
        Add(fleeing, pursued: null);

        var previous = fleeing;
        foreach (var configuration in Config.PoliceCars.TakeWhile(static car => car is not null))
        {
            previous = Add(traffic.SpawnCarForChase(configuration!, fleeing), previous);
        }

        CompletePhase();
    }

    /// <summary>Whoever is right before the cars has no time to make way, and they stop for nobody.</summary>
    private void ClearRoadOf(ICar fleeing) => traffic.TrafficCars
        .Where(car => car.State.CurrentRoad == fleeing.State.CurrentRoad).ToList().ForEach(traffic.RemoveTrafficCar);

    private ICar Add(ICar car, ICar? pursued)
    {
        car.State.PursuedCar = pursued;
        car.State.IsCutscenePlaying = Config.HasEntryCinematic;
        cars.Add(car, hidingFromChase: pursued is null);
        return car;
    }
}
