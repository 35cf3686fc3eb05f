using Skyline.Engine.Core.Reactive;

namespace Skyline.World.Cars;

/// <summary>A record of the running mission's cars, apart from the traffic service.</summary>
public sealed class MissionCarsRepository : IMissionCarsRepository
{
    private readonly ReactiveCollection<ICar> _missionCars = [];

    public ICar? HidingFromChaseCar { get; private set; }

    public IReadOnlyReactiveCollection<ICar> MissionCars => _missionCars;

    public void Add(ICar car, bool hidingFromChase)
    {
        HidingFromChaseCar = hidingFromChase ? car : HidingFromChaseCar;
        _missionCars.Add(car);
    }

    public void Remove(ICar car)
    {
        _missionCars.Remove(car);
        HidingFromChaseCar = HidingFromChaseCar == car ? null : HidingFromChaseCar;
    }

    public void Clear()
    {
        _missionCars.Clear();
        HidingFromChaseCar = null;
    }
}
