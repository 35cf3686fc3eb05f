using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Crowd;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>Holds a walking pedestrian back while a car is across the way; drivers only see who is in front of them.</summary>
internal sealed class YieldToCars(CityCrowdUnit unit) : Component
{
    private const int FramesBetweenLooks = 4;
    private const float ProbeRadius = 0.25f;
    private const float ProbeLength = 0.85f;

    /// <summary>Seconds after which the pedestrian pushes past: the car may be a wreck, or be waiting for someone who waits too.</summary>
    private const double Patience = 8;

    private double _lastFreeTime;

    protected override void OnFrame()
    {
        var (agent, now) = (unit.State.NavigationAgent, Runtime.Clock.GameTime);
        if (!agent.IsEnabled || !agent.UpdatesPosition || agent.Speed != unit.Configuration.WalkSpeed)
        {
            _lastFreeTime = now;
            return;
        }

        if (Runtime.Clock.Frame % FramesBetweenLooks != 0)
        {
            return;
        }

        // A cast ignores what it begins in. Whoever is past the car's side already had better walk on, but not whoever touches it.
        var isBlocked = Runtime.Physics.SphereCast(
            Object.Position + Maths.Up * 0.8f - Object.Forward * ProbeRadius, ProbeRadius, Object.Forward, ProbeLength,
            LayerMask.Of(UnitUtils.CarObjectLayer), out _);
        _lastFreeTime = isBlocked ? _lastFreeTime : now;
        var waits = isBlocked && now - _lastFreeTime < Patience;
        if (waits != agent.IsStopped)
        {
            agent.IsStopped = waits;
            unit.State.Animator.SetTrigger(waits ? CityCrowdAnimatorHelper.Idle : CityCrowdAnimatorHelper.Walk);
        }
    }
}
