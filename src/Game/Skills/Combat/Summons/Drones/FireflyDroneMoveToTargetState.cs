using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Circles the target, and teleports towards it where there is no path.</summary>
public sealed class FireflyDroneMoveToTargetState(FireflyDroneState state, FireflyDroneModel model, NavMeshAgent agent, Action playEffect)
    : FireflyDroneAbstractState(state, model)
{
    private Vector3 _destinationOffset;
    private double _changeOffsetTime = double.MinValue;

    public override void Enter()
    {
        agent.StoppingDistance = Model.StoppingDistance;
        agent.Speed = Model.MoveSpeed;
        agent.AngularSpeed = Model.AngularSpeed;
        agent.UpdatesRotation = false;
    }

    public override void OnUpdate()
    {
        var (body, target) = (State.Body, State.Target!.Body.Position);
        if (Now > _changeOffsetTime)
        {
            _destinationOffset = RandomServiceProvider.GetDefault().InsideUnitCircle().Normalized().ToVector3() * Model.DesiredDistance;
            _changeOffsetTime = Now + Model.ChangeDestinationOffsetPeriod;
        }

        agent.SetDestination(target + _destinationOffset);
        if (agent.PathStatus != NavPathStatus.Complete)
        {
            Teleport(target);
        }
        else if ((target - body.Position).Flat() is var offset && !offset.IsZero())
        {
            var step = Model.MaxRotationSpeed * Runtime.Current.Clock.FrameTime;
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(offset), step);
        }
    }

    private void Teleport(Vector3 target)
    {
        playEffect();
        agent.Warp(State.Body.Position + (target - State.Body.Position).Normalized() * Model.TeleportDistance);
        playEffect();

        // The destination itself may lie inside a wall.
        _changeOffsetTime = double.MinValue;
    }
}
