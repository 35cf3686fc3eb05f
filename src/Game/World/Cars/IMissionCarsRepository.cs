using Skyline.Engine.Core.Reactive;

namespace Skyline.World.Cars;

/// <summary>The cars of the running mission. Whoever destroys one also takes it out of here.</summary>
public interface IMissionCarsRepository
{
    /// <summary>The one that flees.</summary>
    ICar? HidingFromChaseCar { get; }

    IReadOnlyReactiveCollection<ICar> MissionCars { get; }

    void Add(ICar car, bool hidingFromChase);

    void Remove(ICar car);

    void Clear();
}
