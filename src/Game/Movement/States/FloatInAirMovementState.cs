using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Transitions;
using static Skyline.Engine.Animation.Animator;

namespace Skyline.Movement.States;

/// <summary>
/// Hovering: the stick moves the hero, two buttons and the camera's pitch change the altitude, and he faces where the camera does.
/// </summary>
public sealed class FloatInAirMovementState : AbstractMovementState
{
    private readonly FloatInAirMovementStateSettings _settings;
    private readonly InputStates _inputs;
    private readonly ICameraManager _cameraManager;
    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private readonly (int X, int Y, int Z) _axisHashes;
    private FloatTransition _velocityTransition = null!;
    private FloatTransition _inertiaTransition = null!;
    private Vector3 _currentSpeed;
    private Vector3 _inertiaDirection;
    private bool _isMoveUpPressed;
    private bool _isMoveDownPressed;
    private bool _isPlayerDisabled;

    public FloatInAirMovementState(IUnit unit, FloatInAirMovementStateSettings settings, IInputManager inputs, ICameraManager cameraManager)
        : base(unit)
    {
        _settings = settings;
        _inputs = inputs.States;
        _cameraManager = cameraManager;
        _axisHashes = (
            HashName(settings.FlyXDirectionParameterName),
            HashName(settings.FlyYDirectionParameterName),
            HashName(settings.FlyZDirectionParameterName));
        AddSkill(settings.AltitudeIncreasingSkill);
        AddSkill(settings.AltitudeReductionSkill);
    }

    private string MoveUpFamily => _settings.AltitudeIncreasingSkill.SkillFamily;

    private string MoveDownFamily => _settings.AltitudeReductionSkill.SkillFamily;

    public override void Enter()
    {
        UnitUtils.SetDecorCollisions(false);
        Attributes.TryApply(UnitAttributesUtility.FloatInAir);
        Animator.Thrusters?.SetUnit(Unit);
        _cameraManager.SetCamera(CameraType.WebSwing);
        _inputs.OnSetState += OnButtonChangeState;
        _isMoveUpPressed = _inputs.GetActionState(MoveUpFamily).State == ButtonState.Hold;
        _isMoveDownPressed = _inputs.GetActionState(MoveDownFamily).State == ButtonState.Hold;
        _currentSpeed = Body.Velocity;
        _velocityTransition = new(_settings.VelocityTransitionSettings with { MaxObservedValue = Unit.Settings.MaxFallSpeed });
        _inertiaTransition = new(_settings.InertiaTransitionSettings);
        Animator.SetTrigger(_settings.FlyParameterTrigger, _settings.FlyParameterId);
        _inertiaDirection = GetTargetInertia(GetTargetVelocity());
        Unit.Events.Subscribe<PlayerDisableSignal>(OnPlayerDisableSignal);
    }

    public override void Exit()
    {
        UnitUtils.SetDecorCollisions(true);
        _inputs.OnSetState -= OnButtonChangeState;
        Unit.Events.Unsubscribe<PlayerDisableSignal>(OnPlayerDisableSignal);
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (_isPlayerDisabled)
        {
            _isPlayerDisabled = false;
            _cameraManager.SetCamera(CameraType.WebSwing);
        }

        TurnBody();
        var target = GetTargetVelocity();
        var acceleration = _velocityTransition.GetCurrentAcceleration(FrameTime, Body.Velocity.Length()) * _settings.Acceleration;
        Body.Velocity = _currentSpeed = Maths.MoveTowards(_currentSpeed, target, acceleration * FrameTime);
        Body.ApplyVelocity(FrameTime);
        UpdateAnimatorState(target);
        if (State.IsOnGround)
        {
            Attributes.TryApply(UnitAttributesUtility.Landing);
        }
    }

    private void OnButtonChangeState(string button, ButtonState state, float duration)
    {
        var isPressed = state is ButtonState.Press or ButtonState.Hold;
        _isMoveUpPressed = button == MoveUpFamily ? isPressed : _isMoveUpPressed;
        _isMoveDownPressed = button == MoveDownFamily ? isPressed : _isMoveDownPressed;
    }

    private void OnPlayerDisableSignal() => _isPlayerDisabled = true;

    private void TurnBody()
    {
        if (Body.Transform is { } body && UnitUtils.GetCameraDirection(_cameraTransform) is var heading && !heading.IsZero())
        {
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(heading), _settings.TurnBodySpeed * FrameTime);
        }
    }

    private Vector3 GetTargetVelocity() =>
        Maths.MoveTowards(Vector3.Zero, GetInputVector() + GetButtonsVector(), _settings.HorizontalSpeed);

    private Vector3 GetInputVector()
    {
        var stick = State.StickDirection.ToVector3() * _settings.HorizontalSpeed;
        return stick.IsZero() ? Vector3.Zero : stick.WithY(GetCameraDirectionY(stick));
    }

    private float GetCameraDirectionY(Vector3 stick)
    {
        var view = _cameraTransform?.Forward ?? Body.Forward;
        return Maths.Angle(view, view.Y > 0f ? Maths.Up : -Maths.Up) >= _settings.IgnoreVerticalMovementAngle
            ? 0f
            : view.Y * _settings.VerticalSpeed * (Vector3.Dot(stick, view) < 0f ? -1f : 1f);
    }

    private Vector3 GetButtonsVector() =>
        _isMoveUpPressed == _isMoveDownPressed ? Vector3.Zero : Maths.Up * (_isMoveUpPressed ? 1f : -1f) * _settings.VerticalSpeed;

    /// <summary>The lean, in the body's axes and as a share of the top speed. A braking hero leans against his motion.</summary>
    private Vector3 GetTargetInertia(Vector3 targetVelocity)
    {
        var velocity = targetVelocity.IsZero() ? -Body.Velocity : (Body.Velocity + targetVelocity) / 2f;
        var toLocal = Maths.Euler(0f, Maths.SignedAngle(Body.Forward, Maths.Forward, Maths.Up), 0f);
        return Vector3.Transform(velocity / _settings.HorizontalSpeed, toLocal);
    }

    private void UpdateAnimatorState(Vector3 targetVelocity)
    {
        var target = GetTargetInertia(targetVelocity);
        var rate = _inertiaTransition.GetCurrentAcceleration(FrameTime, target.Length());
        _inertiaDirection = Maths.MoveTowards(_inertiaDirection, target, rate * FrameTime);
        Animator.SetAnimatorFloat(_axisHashes.X, _inertiaDirection.X);
        Animator.SetAnimatorFloat(_axisHashes.Y, _inertiaDirection.Z);
        Animator.SetAnimatorFloat(_axisHashes.Z, _inertiaDirection.Y);
        Animator.Thrusters?.Power = Maths.Lerp(_settings.MinimalThrusterPower, 1f, MathF.Min(target.Length(), 1f));
    }
}
