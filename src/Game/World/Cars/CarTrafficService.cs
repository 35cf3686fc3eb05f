using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;
using Skyline.World.Roads;

namespace Skyline.World.Cars;

/// <summary>Updates the pooled traffic cars and the cars of missions, and keeps the stop areas.</summary>
public sealed class CarTrafficService(
    ICarTrafficConfigurations configurations, ICarFactory factory, ICarPool pool, IRoadsSystemService roads, Runtime runtime,
    IPlayerProvider playerProvider)
    : ICarTrafficService, ITick, IFixedTick
{
    /// <summary>A car's length and the distance that the one behind it needs to stop.</summary>
    private const float SpawnGap = 15f;

    /// <summary>From a car's middle to where its ends are looked for in the picture.</summary>
    private const float HalfLength = 2f;

    /// <summary>Within this distance the hero may be standing on a wreck that the camera doesn't show.</summary>
    private const float WreckDistance = 6f;

    private readonly List<ICar> _missionCars = [];
    private readonly List<ICar> _trafficCars = [];
    private readonly List<SceneObject> _movementBlockingObjects = [];
    private readonly List<Sphere> _stopAreas = [];
    private bool _allowUpdatePhysic;

    public event Action<ICar>? TrafficCarRemoved;

    public IReadOnlyList<Sphere> StopAreas => _stopAreas;

    public IReadOnlyList<ICar> TrafficCars => _trafficCars;

    public void Tick()
    {
        _allowUpdatePhysic = true;
        _missionCars.ForEach(static car => car.OnUpdate());
        _trafficCars.ForEach(static car => car.OnUpdate());
        RemoveUnseenWrecks();
    }

    public void FixedTick()
    {
        if (_allowUpdatePhysic)
        {
            _allowUpdatePhysic = false;
            _missionCars.ForEach(static car => car.OnFixedUpdate());
            _trafficCars.ForEach(static car => car.OnFixedUpdate());
        }
    }

    public void PreCreateCars(int amount) => pool.PreCreate(amount);

    public bool TrySpawnTrafficCar(CarSpawnAreaSegment spawnAreaSegment, [NotNullWhen(true)] out ICar? car)
    {
        var (road, lane, range) = spawnAreaSegment;
        var along = RandomServiceProvider.GetDefault().Range(range.X, range.Y);
        var position = road.GetLane(lane).GetPoint(along);
        if (!roads.IsAvailable(CarType.Base, road, lane)
            || IsInTheWay(_trafficCars, road, position) || IsInTheWay(_missionCars, road, position))
        {
            car = null;
            return false;
        }

        car = pool.Retrieve();
        car.Initialize(road, lane, along);
        _trafficCars.Add(car);
        return true;
    }

    public ICar SpawnCarFar(CarConfiguration carConfig, Vector3 playerPosition) =>
        SpawnMissionCar(carConfig, car => roads.GetFarRoadAndLane(car, playerPosition), RandomServiceProvider.GetDefault().Value());

    public ICar SpawnCarClose(CarConfiguration carConfig, Vector3 playerPosition) =>
        SpawnMissionCar(carConfig, car => roads.GetCloseRoadAndLane(car, playerPosition), RandomServiceProvider.GetDefault().Value());

    public ICar SpawnCarForChase(CarConfiguration carConfig, ICar forwardCar) =>
        SpawnMissionCar(carConfig, _ => (forwardCar.State.CurrentRoad, forwardCar.State.CurrentLane), along: 0f);

    public void AddStopArea(Vector3 areaCenter, float radius)
    {
        var area = new Sphere(areaCenter, radius);
        var signal = new SceneObject($"CarStopSignal_{radius}_{areaCenter}")
        {
            Position = areaCenter,
            Layer = UnitUtils.CarStopSignalLayer,
        };
        signal.Add(new SphereCollider { Radius = radius, IsTrigger = true });
        _movementBlockingObjects.Add(runtime.Scenes.Add(signal, scene: runtime.Scenes.Persistent));
        _stopAreas.Add(area);
        foreach (var car in _missionCars.FindAll(car => area.Contains(car.State.Position)))
        {
            Destroy(car);
            SpawnCarFar(configurations.PickCar(), areaCenter);
        }

        _trafficCars.FindAll(car => area.Contains(car.State.Position)).ForEach(RemoveTrafficCar);
    }

    public void RemoveStopArea(Sphere area)
    {
        if (_stopAreas.IndexOf(area) is >= 0 and var index)
        {
            _movementBlockingObjects[index].Destroy();
            _movementBlockingObjects.RemoveAt(index);
            _stopAreas.RemoveAt(index);
        }
    }

    public void ClearStopAreas()
    {
        _movementBlockingObjects.ForEach(static signal => signal.Destroy());
        _movementBlockingObjects.Clear();
        _stopAreas.Clear();
    }

    public void Clear()
    {
        _missionCars.ToList().ForEach(Destroy);
        _trafficCars.ToList().ForEach(RemoveTrafficCar);
    }

    public void RemoveTrafficCar(ICar trafficCar)
    {
        if (_trafficCars.Remove(trafficCar))
        {
            pool.Return(trafficCar);
            TrafficCarRemoved?.Invoke(trafficCar);
        }
    }

    public void Destroy(ICar missionCar)
    {
        _missionCars.Remove(missionCar);
        missionCar.Destroy();
    }

    private static bool IsInTheWay(List<ICar> cars, Road road, Vector3 position)
    {
        foreach (var car in cars)
        {
            if ((car.State.CurrentRoad == road || car.State.NextRoad == road) && car.State.DistanceTo(position) < SpawnGap)
            {
                return true;
            }
        }

        return false;
    }

    private bool IsInPicture(Vector3 point)
    {
        var camera = runtime.Cameras.Output;
        var toPoint = point - camera.Position;
        return camera.Shows(point) && !runtime.Physics.Raycast(
            camera.Position, toPoint, toPoint.Length(), LayerMask.Of(UnitUtils.EnvironmentLayer), out _, withTriggers: false);
    }

    /// <summary>They would hold up the whole neighbourhood for as long as the player stays.</summary>
    private void RemoveUnseenWrecks()
    {
        for (var i = _trafficCars.Count - 1; i >= 0; i--)
        {
            if (_trafficCars[i].State.IsCrashed && !IsSeen(_trafficCars[i].State))
            {
                RemoveTrafficCar(_trafficCars[i]);
            }
        }
    }

    private bool IsSeen(CarState car)
    {
        var (middle, toFront) = (car.Position + Maths.Up, car.Body.Forward * HalfLength);
        return IsInPicture(middle + toFront) || IsInPicture(middle - toFront)
            || (playerProvider.Player is { } player && car.DistanceTo(player.Body.Position) < WreckDistance);
    }

    private ICar SpawnMissionCar(CarConfiguration configuration, Func<ICar, (Road Road, int Lane)> findLane, float along)
    {
        var car = factory.Spawn(configuration);
        var (road, lane) = findLane(car);
        car.Initialize(road, lane, along);
        _missionCars.Add(car);
        return car;
    }
}
