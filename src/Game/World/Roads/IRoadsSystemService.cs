using System.Numerics;
using Skyline.World.Cars;

namespace Skyline.World.Roads;

/// <summary>Answers where a car may drive, by the mask of the car's type.</summary>
public interface IRoadsSystemService
{
    event Action<CarType>? OnMaskChanged;

    void ActivateRoads(IRoadSystem roadSystem);

    void SetMask(RoadSystemMask mask, CarType carType);

    void ResetMasks();

    /// <summary>The type's own mask, if it has one.</summary>
    RoadSystemMask? GetMask(CarType type);

    /// <summary>False for a type without a mask of its own.</summary>
    bool IsAvailable(CarType car, Road road, int lane);

    RoadMask GetRoadMask(ICar car, Road road);

    /// <summary>The road is null when the lane leads to no open one.</summary>
    (Road? Road, int Lane) GetNextRoad(ICar car, Road currentRoad, int lane);

    /// <summary>The next road whose roadside begins nearest to the end of this one's, open or not.</summary>
    Road GetNextRoadSide(Road currentRoad);

    (Road Road, int Lane) GetRandomRoadAndLane(ICar car);

    (Road Road, int Lane) GetCloseRoadAndLane(ICar car, Vector3 point);

    (Road Road, int Lane) GetFarRoadAndLane(ICar car, Vector3 point);

    void ResetRightTurnPriority();

    void SetRightTurnPriority(CarType type, bool state);
}
