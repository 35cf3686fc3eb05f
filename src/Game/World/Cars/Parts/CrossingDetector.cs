using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;

namespace Skyline.World.Cars.Parts;

/// <summary>Finds cars that are held up in the crossing ahead or just beyond it, where the forward rays may miss them.</summary>
public sealed class CrossingDetector(CarState car, CarConfiguration configuration)
{
    /// <summary>Covers the widest crossing and its stop lines from any of its entries.</summary>
    private const float Radius = 20f;
    private const float CenterOffset = 8f;
    private const float StandingSpeed = 2f;

    /// <summary>Whoever stands nearer to the start of the next road leaves no room for a car.</summary>
    private const float ExitRoom = 8f;

    private readonly Collider[] _found = new Collider[32];

    /// <summary>Only ever true just before the stop line, so that two cars never wait for each other.</summary>
    public bool MustGiveWay()
    {
        if (configuration.StopLineDistance is not { } line)
        {
            return false;
        }

        var toLine = car.DistanceToLaneEnd - line;
        if (toLine <= 0f || toLine > configuration.MinimalDistanceToStop)
        {
            return false;
        }

        var direction = car.CurrentRoad.GetDirection(car.CurrentLane);
        var center = car.CurrentRoadOutput + direction * CenterOffset;
        var count = Runtime.Current.Physics.OverlapSphere(center, Radius, configuration.CarLayers, _found);
        foreach (var collider in _found.AsSpan(0, count))
        {
            if (collider.Object.Get<CarController>()?.State is { IsCrashed: false } other
                && (other.DistanceToLaneEnd <= line ? IsInTheWay(other, direction) : BlocksExit(other)))
            {
                return true;
            }
        }

        return false;
    }

    private bool BlocksExit(CarState other) =>
        other.CurrentRoad == car.NextRoad && other.CurrentLane == car.NextLane && other.Velocity < StandingSpeed
        && other.DistanceTo(other.CurrentRoad.GetInputPosition(other.CurrentLane)) < ExitRoom;

    private bool IsInTheWay(CarState other, Vector3 direction) => other.CurrentRoad == car.CurrentRoad
        ? other.CurrentLane == car.CurrentLane && other.Velocity < StandingSpeed
        : !other.IsOnRoadside && MathF.Abs(Vector3.Dot(other.CurrentRoad.GetDirection(other.CurrentLane), direction)) < 0.5f
            && Meets(other);

    /// <summary>
    /// Who turns right only meets those who leave by the same road. Any other may be held up by a queue that begins with this very car.
    /// </summary>
    private bool Meets(CarState other) =>
        other.NextRoad == car.NextRoad || (other.NextSignal != SignalType.Right && car.NextSignal != SignalType.Right);
}
