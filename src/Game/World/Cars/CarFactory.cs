/*
 * Spawns a car in two steps: the container builds it from its prefab, then Construct configures it
 * before the caller receives it.
 */
using Skyline.Engine.Core.Injection;

namespace Skyline.World.Cars;

/// <summary>Instantiates car templates through the container.</summary>
public sealed class CarFactory(Container container) : ICarFactory
{
    public ICar Spawn(CarConfiguration carConfiguration)
    {
        var car = container.InstantiateTemplate(carConfiguration.Prefab);
        car.Construct(carConfiguration);
        return car;
    }
}
