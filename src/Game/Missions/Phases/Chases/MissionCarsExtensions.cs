using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Ui.Hud;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>What several phases do with a mission's cars.</summary>
internal static class MissionCarsExtensions
{
    public static void DestroyAll(this IMissionCarsRepository cars, ICarTrafficService traffic)
    {
        foreach (var car in cars.MissionCars)
        {
            traffic.Destroy(car);
        }

        cars.Clear();
    }

    public static void HideIndicator(this IMissionCarsRepository cars, SignalBus signalBus)
    {
        if (cars.HidingFromChaseCar is { } car)
        {
            signalBus.Fire(new HideMissionIndicatorSignal(car.Id));
        }
    }

    /// <summary>Whether an aim or a zip is directed at the car.</summary>
    public static bool IsHandle(this ICar? car, SceneObject? target) => target is not null && target == car?.Handle?.Object;
}
