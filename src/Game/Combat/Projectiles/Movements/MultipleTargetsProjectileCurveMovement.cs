using System.Numerics;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Flies along a Bézier curve to the first living unit of a list, and on to the next if that one dies.</summary>
public sealed class MultipleTargetsProjectileCurveMovement(ProjectileMovementConfig movementConfig, IProjectileTarget target)
    : ForwardProjectileMovement(movementConfig, target)
{
    /// <summary>Degrees; a target closer to the initial heading is flown at directly.</summary>
    private const float MinCurveAngle = 70f;

    private const int PathSegments = 30;

    private Vector3 _startPoint;
    private Vector3 _intermediatePoint1;
    private Vector3 _intermediatePoint2;
    private double _flightStartTime;
    private float _flightDuration;
    private bool _isCurveMovement;

    private bool IsOnCurve => _isCurveMovement && Target!.HasTarget;

    public override void OnMoveStart()
    {
        base.OnMoveStart();
        SetUpPath();
    }

    protected override void OnUpdate()
    {
        if (IsOnCurve)
        {
            FollowCurve(Clock.GameTime);
        }
        else
        {
            MoveToNextPosition(Clock.FrameTime);
            AimToTarget();
        }

        TryChangeTarget();
    }

    protected override void OnFixedUpdate()
    {
        if (!IsOnCurve)
        {
            FinishStep();
            CurrentVelocity = VelocityToTarget;
            NextPosition = Transform.Position + CurrentVelocity * Clock.StepTime;
        }
        else if (SecondsFlown > 0f)
        {
            FollowCurve(Clock.GameTime - Clock.FrameTime + SecondsFlown);
        }

        FindColliderInFront();
    }

    private void FollowCurve(double time)
    {
        var t = (float)(time - _flightStartTime) / _flightDuration;
        Transform.Position = NextPosition =
            BezierCurvePathUtility.CalculatePathPoint(_startPoint, _intermediatePoint1, _intermediatePoint2, Target!.Position, t);
    }

    private void SetUpPath()
    {
        if (!Target!.HasTarget)
        {
            return;
        }

        _startPoint = Transform.Position;
        _intermediatePoint1 = _startPoint + 2f * Config.ForwardDirection;
        _intermediatePoint2 = _startPoint + 3f * Config.SideDirection;
        _flightDuration = BezierCurvePathUtility.GetPathLength(
            _startPoint, _intermediatePoint1, _intermediatePoint2, Target.Position, PathSegments) / Config.Speed;
        _flightStartTime = Clock.GameTime;
        Transform.Forward = Config.ForwardDirection;
        _isCurveMovement |= Maths.Angle(Config.ForwardDirection, Target.Position - _startPoint) >= MinCurveAngle;
    }

    private void TryChangeTarget()
    {
        if (Projectile.UnitTarget is not { IsExist: true, Health.CurrentHp: > 0f }
            && UnitsListProjectileTarget.FindLiving(Config.Targets ?? []) is { } next)
        {
            Projectile.UnitTarget = next;
            SetUpPath();
        }
    }
}
