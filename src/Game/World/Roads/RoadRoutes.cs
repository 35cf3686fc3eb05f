using Skyline.World.Cars;

namespace Skyline.World.Roads;

/// <summary>Reserves roads for a mission.</summary>
public static class RoadRoutes
{
    /// <summary>Mission cars drive only on the route; all others leave it, and prefer right turns.</summary>
    public static void SetRoadsForCars(this IRoadsSystemService roads, RoadSystemMask route)
    {
        foreach (var type in new[] { CarType.Base, CarType.Fast, CarType.Slow })
        {
            if (roads.GetMask(type) is { } mask)
            {
                roads.SetRightTurnPriority(type, true);
                roads.SetMask(mask.Subtract(route), type);
            }
        }

        roads.SetMask(route, CarType.Mission);
    }

    public static void ResetRoads(this IRoadsSystemService roads)
    {
        roads.ResetMasks();
        roads.ResetRightTurnPriority();
    }
}
