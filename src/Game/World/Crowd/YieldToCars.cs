using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.World.Crowd;

/// <summary>Holds a pedestrian back while a car is across the way or couldn't stop; drivers only see who is in front of them.</summary>
public sealed class YieldToCars(CityCrowdUnit unit) : Component
{
    private const int FramesBetweenLooks = 4;
    private const float ProbeRadius = 0.25f;
    private const float ProbeLength = 0.6f;

    /// <summary>While the cosine between his way and the normal of the car's side is below this, he walks into it.</summary>
    private const float Brushing = -0.2f;

    /// <summary>Seconds after which the pedestrian turns back: the car may be a wreck, or be waiting for someone who waits too.</summary>
    private const double Patience = 8;

    /// <summary>Seconds that a car or a pedestrian goes on at full speed before it stands, generously.</summary>
    private const float StoppingTime = 0.4f;

    /// <summary>Farther than any car goes in that time.</summary>
    private const float ViewRadius = 8f;

    /// <summary>Half a car's width and half a pedestrian's.</summary>
    private const float HalfTrack = 1.4f;

    /// <summary>Half the way across a wide street.</summary>
    private const float RetreatDistance = 8f;

    private readonly Collider[] _cars = new Collider[8];
    private double _lastFreeTime;

    private static LayerMask Cars => LayerMask.Of(UnitUtils.CarObjectLayer);

    private float Reach => ProbeLength + unit.State.NavigationAgent.Speed * StoppingTime;

    protected override void OnFrame()
    {
        var (agent, now) = (unit.State.NavigationAgent, Runtime.Clock.GameTime);
        if (!agent.IsEnabled || !agent.UpdatesPosition || agent.RemainingDistance == 0f)
        {
            _lastFreeTime = now;
            return;
        }

        if (Runtime.Clock.Frame % FramesBetweenLooks != 0)
        {
            return;
        }

        var (isBlocked, isRunning) = (IsBlocked(agent.Heading), agent.Speed == unit.Configuration.RunSpeed);
        _lastFreeTime = isBlocked ? _lastFreeTime : now;
        if (now - _lastFreeTime >= Patience)
        {
            agent.SetDestination(isRunning ? FindPavementBehind(agent.Heading) : TurnBack());
            isBlocked = IsBlocked(agent.Heading);
            _lastFreeTime = now;
        }

        if (isBlocked != agent.IsStopped)
        {
            agent.IsStopped = isBlocked;
            unit.State.Animator.SetTrigger(
                isBlocked ? CityCrowdAnimatorHelper.Idle : isRunning ? CityCrowdAnimatorHelper.Run : CityCrowdAnimatorHelper.Walk);
        }
    }

    /// <summary>Whether the car couldn't stop before this point, or is about to turn into it.</summary>
    private static bool IsBefore(CarState car, Vector3 point) =>
        IsAhead(car.RaycastAnchor.Position, car.Body.Forward, car.Velocity * StoppingTime, point)
        || (car.CurrentSignal != SignalType.None && car.NextRoad is { } next
            && IsAhead(next.GetInputPosition(car.NextLane), next.GetDirection(car.NextLane), car.Velocity, point));

    private static bool IsAhead(Vector3 start, Vector3 direction, float distance, Vector3 point)
    {
        var offset = point - start;
        return Vector3.Dot(offset, direction) is > 0f and var ahead && ahead < distance
            && MathF.Abs(Vector3.Cross(direction, offset).Y) < HalfTrack;
    }

    private Vector3 TurnBack()
    {
        unit.State.TurnBack();
        return unit.State.NextWaypoint!.Position;
    }

    /// <summary>There he looks for another way to flee, or watches the fight.</summary>
    private Vector3 FindPavementBehind(Vector3 heading)
    {
        Runtime.Navigation.TryFindNearest(
            Object.Position - heading * RetreatDistance, 2f * RetreatDistance, NavAreas.Walkable, out var pavement);
        return pavement;
    }

    private bool IsBlocked(Vector3 heading) => !heading.IsZero() && (IsCarAcross(heading) || IsCarComing(heading));

    /// <summary>
    /// A car may be waiting for whoever is before its middle: he walks on if he only brushes against it or is past a front corner, or he
    /// would find it in his way in both directions.
    /// </summary>
    private bool IsCarAcross(Vector3 heading)
    {
        // It begins behind him: a cast ignores what it begins in, and he may touch the car already.
        if (!Runtime.Physics.SphereCast(
            Object.Position + Maths.Up * 0.8f - heading * (2f * ProbeRadius), ProbeRadius, heading, Reach, Cars, out var hit))
        {
            return false;
        }

        var along = hit.Object.ToLocal(Object.Position).Z;
        var isBeside = hit.Collider is BoxCollider box && along < box.Center.Z + box.Size.Z / 2f;
        var isPastCorner = !isBeside && Vector3.Dot(hit.Point - Object.Position, heading) <= 0f;
        var isBrushing = Vector3.Dot(hit.Normal, heading) >= Brushing;
        return along < 0f || !(isBrushing || isPastCorner);
    }

    /// <summary>Whoever is before it already had better walk on, too.</summary>
    private bool IsCarComing(Vector3 heading)
    {
        var count = Runtime.Physics.OverlapSphere(Object.Position, ViewRadius, Cars, _cars);
        foreach (var collider in _cars.AsSpan(0, count))
        {
            if (collider.Object.Get<CarController>()?.State is { } car
                && !IsBefore(car, Object.Position) && IsBefore(car, Object.Position + heading * Reach))
            {
                return true;
            }
        }

        return false;
    }
}
