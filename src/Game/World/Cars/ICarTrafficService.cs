using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Utilities.Geometry;

namespace Skyline.World.Cars;

/// <summary>Owns every car that drives in the city.</summary>
public interface ICarTrafficService
{
    /// <summary>Raised when a traffic car goes back to the pool, whoever asked for it; its holder must let go of it.</summary>
    event Action<ICar>? TrafficCarRemoved;

    IReadOnlyList<Sphere> StopAreas { get; }

    IReadOnlyList<ICar> TrafficCars { get; }

    void PreCreateCars(int amount);

    /// <summary>Fails when the lane is closed, or another car is too near.</summary>
    bool TrySpawnTrafficCar(CarSpawnAreaSegment spawnAreaSegment, [NotNullWhen(true)] out ICar? car);

    ICar SpawnCarFar(CarConfiguration carConfig, Vector3 playerPosition);

    ICar SpawnCarClose(CarConfiguration carConfig, Vector3 playerPosition);

    /// <summary>Places a mission car at the start of the lane that another is on.</summary>
    ICar SpawnCarForChase(CarConfiguration carConfig, ICar forwardCar);

    /// <summary>Clears a sphere of cars, and makes others stop in front of it.</summary>
    void AddStopArea(Vector3 areaCenter, float radius);

    /// <summary>Removes one area that was added with these measures.</summary>
    void RemoveStopArea(Sphere area);

    void ClearStopAreas();

    /// <summary>Removes all cars; the stop areas stay.</summary>
    void Clear();

    void RemoveTrafficCar(ICar trafficCar);

    void Destroy(ICar missionCar);
}
