using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Units.Player;

/// <summary>Lets the player's stick and buttons move the unit and use its skills.</summary>
public sealed class PlayerController : UnitComponent
{
    private ICameraManager _cameraManager = null!;
    private IInputManager _inputManager = null!;
    private Vector2? _polledStick;
    private Vector2 _direction;

    /// <summary>Lets the unit look where the camera does while it walks elsewhere.</summary>
    public bool AllowMoveBackward { get; init; }

    private bool CanMove => Unit.IsActive && Unit.State is { DisableMovementInput: false, IsCinematicPlaying: false };

    [Inject]
    public void Construct(ICameraManager cameraManager, IInputManager inputManager)
    {
        _cameraManager = cameraManager;
        _inputManager = inputManager;
    }

    protected override void OnEnabled()
    {
        _inputManager.States.OnSetState += InputEvent;
        _polledStick = null;
    }

    protected override void OnDisabled() => _inputManager.States.OnSetState -= InputEvent;

    protected override void OnFrame()
    {
        // Polled here, because a sampled value would arrive after this callback and so a frame late.
        if (_polledStick != _inputManager.Input.Value)
        {
            // Whatever is held while the unit can't move counts as soon as it can.
            _polledStick = CanMove ? _inputManager.Input.Value : null;
            DirectionSignal(_inputManager.Input.Value);
        }

        if (!CanMove)
        {
            return;
        }

        var isRun = Unit.Movement.Settings.Stats.RunByDefault;
        var forward = _cameraManager.PlayerCamera.Forward;
        var direction = CameraUtility.ConvertToCameraDirection(_direction, forward);
        Unit.State.PureStickDirection = _direction;
        Unit.State.StickDirection = direction;
        if (AllowMoveBackward)
        {
            Unit.Movement.MoveAndLook(direction, forward, isRun);
        }
        else
        {
            Unit.Movement.Move(direction, isRun);
        }
    }

    private void InputEvent(string action, ButtonState state, float duration)
    {
        // A hero whom another key of the same frame has just replaced still hears this one.
        if (IsRunning && Unit.IsActive && Unit.State is { DisableSkillInput: false, IsCinematicPlaying: false })
        {
            Unit.CombatManager.SkillTaskManager?.HandleEvent(action, state, duration);
        }
    }

    private void DirectionSignal(Vector2 direction)
    {
        _direction = CanMove ? direction : Vector2.Zero;
        if (_direction.IsZero())
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.ControlledByJoystick);
        }
        else
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.ControlledByJoystick);
        }
    }
}
