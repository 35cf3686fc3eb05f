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
        if (agent.PathStatus != NavPathStatus.Complete && TryTeleport(target))
        {
            return;
        }

        if ((target - body.Position).Flat() is var offset && !offset.IsZero())
        {
            var step = Model.MaxRotationSpeed * Runtime.Current.Clock.FrameTime;
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(offset), step);
        }
    }

    /// <summary>False where no ground lies nearer to the target, such as below somebody who is high in the air.</summary>
    private bool TryTeleport(Vector3 target)
    {
        // The destination itself may lie inside a wall.
        _changeOffsetTime = double.MinValue;

        // A step from a roof towards the street, or back, ends far from any ground: there it goes all the way at once.
        var (navigation, start, halfStep) = (Runtime.Current.Navigation, State.Body.Position, Model.TeleportDistance * 0.5f);
        var step = (target - start).Normalized() * Model.TeleportDistance;
        var hasGround = navigation.TryFindNearest(start + step, halfStep, agent.Areas, out var ground)
            || navigation.TryFindNearest(target, Model.AttackRange, agent.Areas, out ground);
        if (!hasGround || Vector3.Distance(ground, target) > Vector3.Distance(start, target) - halfStep)
        {
            return false;
        }

        playEffect();
        agent.Warp(ground);
        playEffect();
        return true;
    }
}
