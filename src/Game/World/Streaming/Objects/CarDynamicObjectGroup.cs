/*
 * Connects the streaming pool to the car traffic service, which creates, places and removes the
 * cars. The base class decides when and on which cell to spawn; Spawn then tries the cell's
 * segments until the service accepts one outside the stop areas.
 */
using System.Numerics;
using Skyline.World.Cars;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.World.Streaming.Objects;

/// <summary>Streams traffic cars.</summary>
public sealed class CarDynamicObjectGroup : AbstractDynamicObjectGroup<ICar>
{
    private readonly ICarTrafficService _carTrafficService;

    public CarDynamicObjectGroup(DynamicObjectGroupConfig config, ICarTrafficService carTrafficService) : base(config)
    {
        _carTrafficService = carTrafficService;
        carTrafficService.PreCreateCars(config.MaxObjectsAmount);

        // Stop areas pool cars too; a car that was kept here would get a second owner.
        carTrafficService.TrafficCarRemoved += Retire;
    }

    protected override ICar? Spawn(IReadOnlyList<ISpawnAreaSegment> segments)
    {
        // The segments registered for the car group must be CarSpawnAreaSegment, or the cast
        // throws.
        foreach (var segment in InSpawnOrder(segments).Cast<CarSpawnAreaSegment>())
        {
            if (!IsBlocked(segment) && _carTrafficService.TrySpawnTrafficCar(segment, out var car))
            {
                return car;
            }
        }

        return null;
    }

    protected override void DisableDynamicObjectReference(ICar body) => _carTrafficService.RemoveTrafficCar(body);

    protected override Vector3 GetPosition(ICar body) => body.State.Position;

    /// <summary>
    /// SpawnSegment holds the start and end of a stretch along the lane. Only these two points are
    /// tested, so an area lying wholly between them does not block it.
    /// </summary>
    private bool IsBlocked(CarSpawnAreaSegment segment)
    {
        var lane = segment.Road.GetLane(segment.Lane);
        var (start, end) = (lane.GetPoint(segment.SpawnSegment.X), lane.GetPoint(segment.SpawnSegment.Y));
        return _carTrafficService.StopAreas.Any(area => area.Contains(start) || area.Contains(end));
    }
}
