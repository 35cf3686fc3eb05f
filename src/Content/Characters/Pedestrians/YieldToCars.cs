using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Cars;
using Skyline.World.Crowd;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>Holds a walking pedestrian back while a car is across the way or couldn't stop; drivers only see who is in front of them.</summary>
internal sealed class YieldToCars(CityCrowdUnit unit) : Component
{
    private const int FramesBetweenLooks = 4;
    private const float ProbeRadius = 0.25f;
    private const float ProbeLength = 0.85f;

    /// <summary>Seconds after which the pedestrian turns back: the car may be a wreck, or be waiting for someone who waits too.</summary>
    private const double Patience = 8;

    /// <summary>Seconds that a car goes on at its speed before it stands, generously.</summary>
    private const float StoppingTime = 0.4f;

    /// <summary>Farther than any car goes in that time.</summary>
    private const float ViewRadius = 8f;

    /// <summary>Half a car's width and half a pedestrian's.</summary>
    private const float HalfTrack = 1.2f;

    private readonly Collider[] _cars = new Collider[8];
    private double _lastFreeTime;
    private double _turnEnd;

    private static LayerMask Cars => LayerMask.Of(UnitUtils.CarObjectLayer);

    protected override void OnFrame()
    {
        var (agent, now) = (unit.State.NavigationAgent, Runtime.Clock.GameTime);
        if (!agent.IsEnabled || !agent.UpdatesPosition || agent.Speed != unit.Configuration.WalkSpeed)
        {
            _lastFreeTime = now;
            return;
        }

        if (Runtime.Clock.Frame % FramesBetweenLooks != 0 || now < _turnEnd)
        {
            return;
        }

        var isBlocked = IsCarAcross() || IsCarComing();
        _lastFreeTime = isBlocked ? _lastFreeTime : now;
        if (now - _lastFreeTime >= Patience)
        {
            unit.State.TurnBack();
            agent.SetDestination(unit.State.NextWaypoint!.Position);
            (isBlocked, _lastFreeTime, _turnEnd) = (false, now, now + 180f / agent.AngularSpeed);
        }

        if (isBlocked != agent.IsStopped)
        {
            agent.IsStopped = isBlocked;
            unit.State.Animator.SetTrigger(isBlocked ? CityCrowdAnimatorHelper.Idle : CityCrowdAnimatorHelper.Walk);
        }
    }

    private static bool IsBefore(CarState car, Vector3 point)
    {
        var offset = point - car.RaycastAnchor.Position;
        return Vector3.Dot(offset, car.Body.Forward) is > 0f and var distance && distance < car.Velocity * StoppingTime
            && MathF.Abs(Vector3.Dot(offset, car.Body.Right)) < HalfTrack;
    }

    /// <summary>A cast ignores what it begins in: whoever is past the car's side already had better walk on, but not whoever touches it.</summary>
    private bool IsCarAcross() => Runtime.Physics.SphereCast(
        Object.Position + Maths.Up * 0.8f - Object.Forward * ProbeRadius, ProbeRadius, Object.Forward, ProbeLength, Cars, out _);

    /// <summary>Whoever is before it already had better walk on, too.</summary>
    private bool IsCarComing()
    {
        var count = Runtime.Physics.OverlapSphere(Object.Position, ViewRadius, Cars, _cars);
        foreach (var collider in _cars.AsSpan(0, count))
        {
            if (collider.Object.Get<CarController>()?.State is { } car
                && !IsBefore(car, Object.Position) && IsBefore(car, Object.Position + Object.Forward * ProbeLength))
            {
                return true;
            }
        }

        return false;
    }
}
