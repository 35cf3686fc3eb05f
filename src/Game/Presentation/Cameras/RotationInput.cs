using System.Numerics;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;

namespace Skyline.Presentation.Cameras;

/// <summary>Reads look input from the mouse and the right stick, and passes it to the player's camera.</summary>
public sealed class RotationInput(
    IDevelopmentSettings developmentSettings, IPlayerInputActivator playerInputActivator, ICameraManager cameraManager) : IRotationInput, ITick
{
    private const float FramesASecond = 60f;

    /// <summary>Degrees per pixel of mouse movement.</summary>
    private const float PointerSpeed = 0.12f;

    /// <summary>Degrees for 1/60 s with the stick held fully.</summary>
    private const float StickSpeed = 2.2f;

    private readonly ReactiveProperty<Vector2> _swipe = new();
    private readonly ReactiveProperty<bool> _isScreenTouched = new();

    public IReactiveProperty<Vector2> Swipe => _swipe;

    public IReadOnlyReactiveProperty<bool> IsScreenTouched => _isScreenTouched;

    public bool IsActive { get; set; } = true;

    /// <summary>While disabled, this frame's input is dropped.</summary>
    public void SetActive(bool state)
    {
        IsActive = state;
        if (!state)
        {
            (_swipe.Value, _isScreenTouched.Value) = (Vector2.Zero, false);
        }
    }

    public void Tick()
    {
        _swipe.Value = playerInputActivator.IsActivePlayerInput ? ReadTurn() : Vector2.Zero;
        _isScreenTouched.Value = _swipe.Value != Vector2.Zero;
        cameraManager.PlayerCamera.AxisRotationsInput = _swipe.Value;
        cameraManager.IsControlledByJoystick = _isScreenTouched.Value;
    }

    /// <summary>
    /// The mouse gives a delta per frame, the stick a rate. The camera itself scales the horizontal axis by the frame time.
    /// </summary>
    private Vector2 ReadTurn()
    {
        var runtime = Runtime.Current;
        var frames = runtime.Clock.FrameTime > 0f ? runtime.Clock.FrameTime * FramesASecond : 1f;

        // A pointer that isn't captured belongs to the UI.
        var pointer = runtime.Input.CapturesPointer ? runtime.Input.PointerDelta : Vector2.Zero;
        var turn = pointer * PointerSpeed + runtime.Input.RightStick * (StickSpeed * frames);
        return new Vector2(turn.X * (1f + developmentSettings.CameraSensitivity) / frames, -turn.Y);
    }
}
