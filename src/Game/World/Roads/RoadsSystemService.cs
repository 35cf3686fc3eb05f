/*
 * Answers which roads and lanes a car may use, by combining the active road graph with a mask for
 * the car's type. ActivateRoads must run before the road queries, because it sets the graph and
 * the index tables that lead from a road to its entry in a mask. GetNextRoad collects the
 * permitted moves in a shared list, from which GetNextRoadAccordingPriority picks one. The random,
 * close and far lookups choose among the open roads and take the lane from the same mask.
 */
using System.Numerics;
using Skyline.Utilities.Randomness;
using Skyline.World.Cars;

namespace Skyline.World.Roads;

/// <summary>Keeps the scene's road graph and a mask for each type of car.</summary>
public sealed class RoadsSystemService(IRoadConfigurations roadConfigurations) : IRoadsSystemService
{
    /// <summary>
    /// A copy, so that SetMask leaves the configured masks intact for ResetMasks to restore.
    /// </summary>
    private readonly Dictionary<CarType, RoadSystemMask> _roadMasks = new(roadConfigurations.RoadMasks);
    private readonly HashSet<CarType> _rightTurnPriority = [];
    /// <summary>
    /// GetNextRoad refills this list on each call, so two calls must not overlap.
    /// </summary>
    private readonly List<(Road Road, int Lane)> _transitionVariants = [];
    private Dictionary<Road, int> _roadIndices = [];
    private Dictionary<Road, int> _connectorIndices = [];
    private IRoadSystem _roadSystem = null!;

    public event Action<CarType>? OnMaskChanged;

    public void ActivateRoads(IRoadSystem roadSystem)
    {
        _roadSystem = roadSystem;
        // Masks hold their entries by position in Roads and Connectors, so both tables must be
        // rebuilt with each graph. A road that is listed twice, or is the input of two connectors,
        // makes ToDictionary throw.
        _roadIndices = roadSystem.Roads.Index().ToDictionary(road => road.Item, road => road.Index);
        _connectorIndices = roadSystem.Connectors.Index().ToDictionary(connector => connector.Item.Input, connector => connector.Index);
    }

    public void SetMask(RoadSystemMask mask, CarType carType)
    {
        _roadMasks[carType] = mask;
        OnMaskChanged?.Invoke(carType);
    }

    public void ResetMasks()
    {
        foreach (var (type, mask) in roadConfigurations.RoadMasks)
        {
            // Going through SetMask raises OnMaskChanged for each configured type.
            SetMask(mask, type);
        }
    }

    public RoadSystemMask? GetMask(CarType type) => _roadMasks.GetValueOrDefault(type);

    /// <summary>
    /// A type without a mask gets false here; the default mask is not consulted.
    /// </summary>
    public bool IsAvailable(CarType car, Road road, int lane) => GetMask(car)?.RoadsMask[_roadIndices[road]].IsLaneAvailable(lane) == true;

    public RoadMask GetRoadMask(ICar car, Road road) => MaskOf(car).RoadsMask[_roadIndices.GetValueOrDefault(road)];

    public (Road? Road, int Lane) GetNextRoad(ICar car, Road currentRoad, int lane)
    {
        // Lane 3 on a road with two lanes becomes lane 1, which keeps the lookups below within the
        // road.
        lane = Math.Min(lane, currentRoad.Lanes.Count - 1);
        var outputs = _roadSystem.GetConnector(currentRoad)!.Outputs;
        var connections = MaskOf(car).ConnectorMask[_connectorIndices[currentRoad]].RoadLanesConnectionMasks;
        _transitionVariants.Clear();
        for (var o = 0; o < outputs.Count; o++)
        {
            var (next, open) = (outputs[o], GetRoadMask(car, outputs[o]));
            for (var nextLane = 0; nextLane < next.Lanes.Count; nextLane++)
            {
                // The connection masks run parallel to the outputs, so both use index o.
                if (open.IsLaneAvailable(nextLane) && connections[o].IsConnected(lane, next, nextLane))
                {
                    _transitionVariants.Add((next, nextLane));
                }
            }
        }

        return _transitionVariants.Count == 0 ? (null, 0) : GetNextRoadAccordingPriority(car.Type, currentRoad.Lanes[lane]);
    }

    public Road GetNextRoadSide(Road currentRoad) =>
        _roadSystem.GetConnector(currentRoad)!.Outputs.MinBy(next => Vector3.Distance(next.Roadside.Input, currentRoad.Roadside.Output))!;

    public (Road Road, int Lane) GetRandomRoadAndLane(ICar car)
    {
        var roads = OpenRoads(car).ToList();
        return WithLane(car, roads[RandomServiceProvider.GetDefault().Range(0, roads.Count)]);
    }

    public (Road Road, int Lane) GetCloseRoadAndLane(ICar car, Vector3 point) => WithLane(car, FarthestFirst(car, point).Last());

    public (Road Road, int Lane) GetFarRoadAndLane(ICar car, Vector3 point) => WithLane(car, FarthestFirst(car, point).First());

    public void ResetRightTurnPriority() => _rightTurnPriority.ExceptWith(_roadMasks.Keys);

    public void SetRightTurnPriority(CarType type, bool state) =>
        _ = state ? _rightTurnPriority.Add(type) : _rightTurnPriority.Remove(type);

    /// <summary>
    /// A type that has no mask of its own drives by the default one.
    /// </summary>
    private RoadSystemMask MaskOf(ICar car) => GetMask(car.Type) ?? roadConfigurations.DefaultMask;

    private (Road Road, int Lane) GetNextRoadAccordingPriority(CarType type, RoadLane lane)
    {
        // With priority, the first right turn in output order wins. Otherwise the draw is over
        // pairs of road and lane, so a road with two permitted lanes is entered twice.
        foreach (var variant in _transitionVariants)
        {
            if (_rightTurnPriority.Contains(type) && lane.IsTurnRight(variant.Road.Lanes[variant.Lane]))
            {
                return variant;
            }
        }

        return _transitionVariants[RandomServiceProvider.GetDefault().Range(0, _transitionVariants.Count)];
    }

    private IEnumerable<Road> OpenRoads(ICar car) => _roadSystem.Roads.Where(road => GetRoadMask(car, road).AnyLaneAvailable);

    /// <summary>
    /// Distance is taken to the road's Position, not to its nearest point. Callers use First or
    /// Last, which throw if no road is open to the car.
    /// </summary>
    private IEnumerable<Road> FarthestFirst(ICar car, Vector3 point) =>
        OpenRoads(car).OrderByDescending(road => Vector3.Distance(road.Position, point));

    private (Road Road, int Lane) WithLane(ICar car, Road road) => (road, GetRoadMask(car, road).RandomAvailableLane);
}
