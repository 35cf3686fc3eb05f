/*
 * Turns the input manager's stick into a direction relative to the camera on each frame and
 * publishes it as a reactive value. Construct must have run before the first frame with an active
 * unit.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Cameras;
using Skyline.Utilities.Geometry;

namespace Skyline.Presentation.Input;

/// <summary>The player's movement input, relative to the camera.</summary>
public sealed class PlayerInput : AbstractUnitInput
{
    private readonly ReactiveProperty<Vector3> _direction = new(Vector3.Zero);
    private ICameraManager _cameraManager = null!;
    private IInputManager _inputManager = null!;

    /// <summary>
    /// With the stick centred this is the unit's facing, whereas ReactiveDirection reports zero.
    /// </summary>
    public override Vector3 Direction => _direction.Value.IsZero() ? Unit.Body.Forward : _direction.Value;

    public override IReadOnlyReactiveProperty<Vector3> ReactiveDirection => _direction;

    [Inject]
    public void Construct(ICameraManager cameraManager, IInputManager inputManager)
    {
        _cameraManager = cameraManager;
        _inputManager = inputManager;
    }

    /// <summary>Every frame, because the camera turns while the stick is held.</summary>
    protected override void OnFrame()
    {
        // While the unit is inactive or its movement input is disabled, the last direction stays.
        if (Unit.IsActive && !Unit.State.DisableMovementInput)
        {
            var forward = _cameraManager.PlayerCamera.Forward;
            _direction.Value = CameraUtility.ConvertToCameraDirection(_inputManager.Input.Value, forward).ToVector3();
        }
    }
}
