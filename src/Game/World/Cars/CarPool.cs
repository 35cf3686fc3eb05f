/*
 * Recycles cars through a first-in, first-out queue. PreCreate fills it, Return adds to it, and
 * Retrieve takes from it or spawns a new car when it is empty.
 */
namespace Skyline.World.Cars;

/// <summary>Keeps unused traffic cars switched off, and hands them out as new.</summary>
public sealed class CarPool(ICarFactory factory, ICarTrafficConfigurations configuration) : ICarPool
{
    private readonly Queue<ICar> _pooledCars = [];

    public void PreCreate(int amount)
    {
        for (var i = 0; i < amount; i++)
        {
            Return(factory.Spawn(configuration.PickCar()));
        }
    }

    public ICar Retrieve()
    {
        var car = _pooledCars.TryDequeue(out var pooled) ? pooled : factory.Spawn(configuration.PickCar());
        // Reset clears only flags, so health and speeds left from the last use are restored
        // separately, before the car is shown.
        car.State.Reset();
        car.State.ResetHealth();
        car.State.Velocity = 0f;
        car.State.CachedMaxVelocity = 0f;
        car.SetActive(true);
        return car;
    }

    public void Return(ICar car)
    {
        car.SetActive(false);
        _pooledCars.Enqueue(car);
    }
}
