/*
 * Checks which exits the road service offers at a junction and which roads it places cars on.
 * Approach runs along +Z to a connector with the exits Left, Straight and Right, and the fixture
 * serves as the service's configuration. Tests change the masks and read the result per lane
 * through ExitsOf. Open lists its masks in the order of All and of the connector's exits, so these
 * orders must agree.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.World.Cars;
using Skyline.World.Roads;

namespace Skyline.Tests.World.Traffic;

public sealed class RoadsSystemServiceTests : IRoadConfigurations, IDisposable
{
    private static readonly Road Approach = RoadOf(new Vector3(0f, 0f, -50f), Maths.Forward, lanes: 2);
    private static readonly Road Left = RoadOf(new Vector3(-10f, 0f, 0f), -Maths.Right, lanes: 1);
    private static readonly Road Straight = RoadOf(new Vector3(0f, 0f, 10f), Maths.Forward, lanes: 2);
    private static readonly Road Right = RoadOf(new Vector3(10f, 0f, 0f), Maths.Right, lanes: 1);
    /// <summary>
    /// Static fields are initialised in the order of the text, so this has to stay below the four
    /// roads.
    /// </summary>
    private static readonly Road[] All = [Approach, Left, Straight, Right];

    private readonly Runtime _runtime = new(new ManualTimeSource());
    private readonly RoadsSystemService _roads;

    /// <summary>Without a configuration it is of the base type.</summary>
    private readonly CarController _car = new() { RaycastAnchor = null!, WheelRotator = null! };

    public RoadsSystemServiceTests()
    {
        _roads = new RoadsSystemService(this);
        _roads.ActivateRoads(new RoadSystem(All, [new RoadConnector(Approach, [Left, Straight, Right])]));
    }

    public RoadSystemMask DefaultMask { get; } = Open(All);

    /// <summary>
    /// Only the base type is listed. After a reset Mission cars can still use Straight, while Fast
    /// ones are refused.
    /// </summary>
    public IReadOnlyDictionary<CarType, RoadSystemMask> RoadMasks => new Dictionary<CarType, RoadSystemMask>
    {
        [CarType.Base] = DefaultMask,
    };

    public void Dispose() => _runtime.Dispose();

    [Fact]
    public void A_lane_leads_where_it_is_connected_and_the_roadside_follows_the_last_lane()
    {
        Assert.Equal([(Left, 0), (Straight, 0)], ExitsOf(lane: 0));
        Assert.Equal([(Straight, 1), (Right, 0)], ExitsOf(lane: 1));
        Assert.Equal(ExitsOf(lane: 1), ExitsOf(Approach.RoadsideIndex));
        Assert.Same(Right, _roads.GetNextRoadSide(Approach));
    }

    [Fact]
    public void A_route_is_closed_to_the_traffic_which_turns_right_until_the_reset()
    {
        var changed = new List<CarType>();
        _roads.OnMaskChanged += changed.Add;

        // The mask names the route, which the traffic loses: lane 0 can no longer turn left, and
        // lane 1 keeps just the right turn.
        _roads.SetRoadsForCars(Open(Left));
        Assert.Equal([CarType.Base, CarType.Mission], changed);
        Assert.Equal([(Straight, 0)], ExitsOf(lane: 0));
        Assert.Equal([(Right, 0)], ExitsOf(lane: 1));

        _roads.SetRoadsForCars(Open(Straight));
        // With Straight as the route lane 0 has no exit left, which shows as a null road.
        Assert.Equal([(null, 0)], ExitsOf(lane: 0));

        _roads.ResetRoads();
        Assert.Equal((2, 2), (ExitsOf(lane: 0).Count, ExitsOf(lane: 1).Count));
        Assert.True(_roads.IsAvailable(CarType.Mission, Straight, 0));
        Assert.False(_roads.IsAvailable(CarType.Fast, Straight, 0));
    }

    [Fact]
    public void Cars_are_placed_on_the_nearest_or_farthest_of_the_open_roads()
    {
        _roads.SetMask(Open(Left, Straight), CarType.Base);

        // Right itself would be the closest, but this mask closes it.
        Assert.Same(Straight, _roads.GetCloseRoadAndLane(_car, Right.Position).Road);
        Assert.Same(Left, _roads.GetFarRoadAndLane(_car, Right.Position).Road);
    }

    private static Road RoadOf(Vector3 start, Vector3 direction, int lanes)
    {
        // Turns the direction a quarter to the right: +Z gives (3, 0, 0), so lanes lie 3 apart.
        // The roadside is laid out as one more lane after the last.
        var toRight = new Vector3(direction.Z, 0f, -direction.X) * 3f;
        return new Road($"{start}", [.. Enumerable.Range(0, lanes).Select(Lane)], Lane(lanes));

        RoadLane Lane(int index) => new(start + toRight * index, start + toRight * index + direction * 40f);
    }

    /// <summary>The left lane turns left, the right one right, and both go straight on.</summary>
    private static RoadSystemMask Open(params Road[] open) => new(
        [.. All.Select(road => new RoadMask([.. road.Lanes.Select(_ => open.Contains(road))]))],
        [new RoadConnectorMask([new([true, false]), new([true, false, false, true]), new([false, true])])]);

    /// <summary>
    /// Each call yields one exit, so 40 calls are gathered in a set to find all the options,
    /// whatever their order.
    /// </summary>
    private HashSet<(Road?, int)> ExitsOf(int lane) => [.. Enumerable.Range(0, 40).Select(_ => _roads.GetNextRoad(_car, Approach, lane))];
}
