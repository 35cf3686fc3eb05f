using System.Numerics;
using Skyline.Content.City.Traffic;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;
using Skyline.World.Roads;
using Skyline.World.TrafficLights;

namespace Skyline.Play.Tests.Traffic;

/// <summary>Watches the traffic for what must never happen.</summary>
internal sealed class TrafficWatch(ICarTrafficService traffic)
{
    private const double LongestWait = 60;

    private readonly Dictionary<ICar, (double MovedAt, Road Road, bool WasBeforeLine)> _last = [];
    private readonly List<TrafficLightController> _lights = Runtime.Current.Scenes.FindAll<TrafficLightController>();
    private readonly float _canal = GameDriver.Plan.Bridges.First().Center.X;
    private double _sampledAt;

    public HashSet<string> Faults { get; } = [];

    public HashSet<string> States { get; } = [];

    public void Sample()
    {
        var (now, cars) = (Runtime.Current.Clock.GameTime, traffic.TrafficCars);
        foreach (var gone in _last.Keys.Except(cars).ToList())
        {
            _last.Remove(gone);
        }

        foreach (var (index, car) in cars.Index())
        {
            var (state, lane) = (car.State, car.State.CurrentRoad.GetLane(car.State.CurrentLane));
            var isBeforeLine = state.DistanceToLaneEnd > TrafficLightBuilder.StopLine;
            var last = _last.GetValueOrDefault(car, (MovedAt: now, Road: state.CurrentRoad, WasBeforeLine: isBeforeLine));
            var isParked = state.IsOnRoadside;

            // Time at a red light is a wait with a cause.
            var movedAt = state.Velocity > 0.5f || isParked ? now : last.MovedAt + (isBeforeLine && HasRed(lane) ? now - _sampledAt : 0);
            _last[car] = (movedAt, state.CurrentRoad, isBeforeLine);
            States.Add(((CarController)car).StateName);
            Expect(now - movedAt < LongestWait, car, "stands for a minute");
            Expect(MathF.Abs(state.Position.X - _canal) > 10f, car, "crosses the canal");
            Expect(!(last.WasBeforeLine && !isBeforeLine && last.Road == state.CurrentRoad && HasRed(lane)), car, "runs a red light");
            for (var other = 0; other < index; other++)
            {
                Expect(cars[other] != car, car, "is listed twice");
                if (state.DistanceTo(cars[other].State.Position) < 6f)
                {
                    Expect(!Reaches(car, cars[other]) && !Reaches(cars[other], car), car, $"overlaps {Describe(cars[other])}");
                }
            }
        }

        _sampledAt = now;
    }

    private static string Describe(ICar car) => $"{car.Id} on {car.State.CurrentRoad} in {((CarController)car).StateName}";

    /// <summary>Whether a corner or the middle of an end of one car lies inside the other.</summary>
    private static bool Reaches(ICar car, ICar other)
    {
        var (half, box) = (car.State.Body.Require<BoxCollider>().Size / 2f, other.State.Body.Require<BoxCollider>().Size / 2f);
        return (
            from x in new[] { -1f, 0f, 1f }
            from z in new[] { -1f, 1f }
            select Vector3.Abs(other.State.Body.ToLocal(car.State.Body.ToWorld(new Vector3(x * half.X, 0f, z * half.Z)))))
            .Any(point => point.X < box.X && point.Z < box.Z);
    }

    private bool HasRed(RoadLane lane) =>
        GameDriver.Plan.Crossings.MinBy(crossing => Vector3.Distance(crossing.Position.ToVector3(), lane.Output))!.HasTrafficLights
        && _lights.Single(light => light.IsStopSignalFirst == MathF.Abs(lane.Direction.X) > 0.5f).State == TrafficLightState.Stop;

    private void Expect(bool isSound, ICar car, string fault)
    {
        if (!isSound)
        {
            Faults.Add($"{Describe(car)} {fault}");
        }
    }
}
