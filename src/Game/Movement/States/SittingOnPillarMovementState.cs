using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States;

/// <summary>Perching: the hero turns to where the player looks, walks along what he sits on, and gets off at its side.</summary>
public sealed class SittingOnPillarMovementState(IUnit unit, ICameraManager cameraManager, SittingOnPillarStateSettings settings)
    : AbstractGroundedMovementState(unit, cameraManager)
{
    /// <summary>Seconds for which the hero is pushed over the edge.</summary>
    private const float GetOffDuration = 0.1f;

    private readonly CoroutineContainer _getOff = new();
    private readonly LayerMask _handles = Runtime.Current.Physics.Layers.MaskOf(settings.WebHandleLayerMask);
    private double _rotationStopTime;
    private Vector3? _walkingSurfaceRight;
    private float _speed;
    private bool _isGetOffStarted;

    private Vector3 Stick => Unit.Input.ReactiveDirection.Value;

    public override void Enter()
    {
        base.Enter();
        Body.Velocity = Vector3.Zero;
        Animator.SetTrigger(settings.IdleAnimation);
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsOnPillarParameterHash, true);
        _isGetOffStarted = false;
        _walkingSurfaceRight = FindHandle() is { IsFixed: false } handle ? handle.Object.Right.Flat() : null;
    }

    public override void Exit()
    {
        _getOff.Stop();
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsOnPillarParameterHash, false);
        Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        UpdateSpeed(Vector3.Zero, 0f);

        // Whoever has stopped him meanwhile, such as a won mission, has left the pace of his steps.
        Animator.AnimatorSpeed = 1f;
        base.Exit();
    }

    /// <summary>The hero rides on the anchor that the zip has put him on, not on the ground below it.</summary>
    public override void OnFixedUpdate()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        TurnToCamera();
        if (!_isGetOffStarted && State.IsSitting && _walkingSurfaceRight is { } right && !TryGetOff(right))
        {
            MoveOnSurface(right, speed);
        }
    }

    private static Vector3 Along(Vector3 direction, float drop) => direction.WithY(-drop).Normalized();

    private WebHandle? FindHandle()
    {
        var length = Body.Height + Body.Radius;
        return HasHandle(Body.ColliderCenter, -Body.Transform!.Up, length, out var hit) ? hit.Object.Get<WebHandle>() : null;
    }

    private bool HasHandle(Vector3 origin, Vector3 direction, float length, out CastHit hit) =>
        Runtime.Current.Physics.SphereCast(origin, Body.Radius, direction, length, _handles, out hit);

    private void TurnToCamera()
    {
        if (_speed > 0f || Body.Transform is not { } body)
        {
            return;
        }

        body.Rotation = Animator.RootRotation;
        if (Animator.SkinTransform is { } skin)
        {
            skin.LocalRotation = Quaternion.Identity;
        }

        if (Runtime.Current.Clock.GameTime <= _rotationStopTime)
        {
            return;
        }

        if (!settings.BlockMovement)
        {
            Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
            return;
        }

        var view = Runtime.Current.Cameras.Output.Forward.Flat();
        if (!Attributes.Has(UnitAttributesUtility.BlockAirControls)
            && Maths.Angle(view, body.Forward.Flat()) >= settings.RotationAnimationAngle)
        {
            _rotationStopTime = Runtime.Current.Clock.GameTime + settings.RotationAnimationDuration;
            var isLeft = Vector3.Cross(view, body.Forward).Y >= 0f;
            Animator.SetAnimatorFloat(UnitAnimatorUtility.RotateDirectionIsRightParameterHash, isLeft ? -1f : 1f);
            Animator.ToggleTrigger(UnitAnimatorUtility.RotationStartTrigger);
        }
    }

    private float UpdateSpeed(Vector3 direction, float speed)
    {
        _speed = direction.IsZero() ? 0f : speed;
        var pace = Maths.InverseLerp(0f, Movement.MaxSpeed, _speed);
        if (pace != 0f || Animator.MovementSpeed != 0f)
        {
            Animator.MovementSpeed = pace;
            Animator.AnimatorSpeed = pace > 0f ? pace : 1f;
        }

        if (_speed <= 0f)
        {
            StandStill(direction.ToHorizontalVector2(), pace);
        }

        return _speed;
    }

    private void MoveOnSurface(Vector3 right, float speed)
    {
        var stick = Stick;
        var pace = MathF.Abs(Animator.MovementSpeed);
        UnitUtils.ResetSkinLookDirection(Unit);
        var angle = Maths.Angle(stick, right);
        var walk = UpdateSpeed(stick, MathF.Abs(MathF.Cos(angle * Maths.DegreesToRadians)) * speed);
        if (walk == 0f)
        {
            Body.Velocity = Vector3.Zero;
            return;
        }

        var direction = angle > 90f ? -right : right;
        var start = Body.Position + Maths.Up * Body.Height;
        if (!HasHandle(start, Along(direction, 2f), Body.Radius + 2f * Body.Height, out _))
        {
            UpdateSpeed(stick, 0f);
            Body.Velocity = Vector3.Zero;
            return;
        }

        Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        MovementUtility.AddMovingAttribute(State);
        Go(direction, pace * walk, pace);
    }

    private void Go(Vector3 direction, float speed, float pace)
    {
        var look = direction.ToHorizontalVector2();
        Turn(look, Stats.RotateAcceleration * FrameTime);
        Walk(direction * speed, Body.CalculatedMaxFallSpeed);
        UpdateAnimatorDirection(look, pace);
    }

    /// <summary>Down from the side, if there is a ground to land on and the hero doesn't stand on it already.</summary>
    private bool TryGetOff(Vector3 right)
    {
        var stick = Stick;
        var angle = Maths.Angle(stick, right);
        if (stick.IsZero() || angle < settings.ZipEdgeJumpOffMinAngle || angle > 180f - settings.ZipEdgeJumpOffMinAngle)
        {
            return false;
        }

        var ray = new Ray(Body.Position + Maths.Up * Body.Height, Along(stick, 1f));
        var reach = settings.ZipEdgeJumpOffDistance + Body.Height;
        if (!Unit.Detector.HasSphereHit(ray, Body.Radius, reach, Layers.WalkableLayer, out var ground)
            || ground.Distance < MathF.Sqrt(Body.Height * Body.Height + Body.Radius * Body.Radius))
        {
            return false;
        }

        _getOff.Start(MoveToGround(stick));
        return true;
    }

    private IEnumerator MoveToGround(Vector3 direction)
    {
        _isGetOffStarted = true;
        for (var time = 0f; time < GetOffDuration; time += FrameTime)
        {
            UpdateSpeed(direction, Movement.MaxSpeed);
            Go(direction, Animator.MovementSpeed * Movement.MaxSpeed, Animator.MovementSpeed);
            yield return null;
        }

        Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
    }
}
