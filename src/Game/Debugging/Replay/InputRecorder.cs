/*
 * Turns live input into a list of timed actions for a replay. Buttons arrive through an event,
 * while the stick, the camera swipe and the touch flag are compared with their last values in
 * LateTick and recorded when they differ. Both paths call RecordFrame first, so that a frame's
 * marker comes before its actions.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;

namespace Skyline.Debugging.Replay;

/// <inheritdoc cref="IInputRecorder"/>
public sealed class InputRecorder(Runtime runtime, IInputManager inputManager, IRotationInput rotationInput)
    : IInputRecorder, IInitialize, ILateTick, IDisposable
{
    private readonly List<RawInputAction> _actions = [];
    private bool _isRecording;
    private double _startTime;
    private Vector2 _stick;
    private Vector2 _swipe;
    private bool _isTouched;
    private long _frame;

    /// <summary>
    /// This is the list itself and no copy, so the next start empties it for whoever still holds
    /// it.
    /// </summary>
    public IReadOnlyList<RawInputAction> RecordedActions => _actions;

    public void Initialize() => inputManager.States.OnSetState += OnButton;

    public void Dispose() => inputManager.States.OnSetState -= OnButton;

    public void Start()
    {
        if (_isRecording)
        {
            return;
        }

        _actions.Clear();
        _isRecording = true;
        _startTime = runtime.Clock.GameTime;
        // The current frame counts as marked already, so the first marker belongs to a later
        // frame.
        _frame = runtime.Clock.Frame;
        // Compared with zero, a stick that is already pushed gets recorded in the first LateTick.
        _stick = Vector2.Zero;
        _swipe = Vector2.Zero;
        _isTouched = rotationInput.IsScreenTouched.Value;
        Record(InputActionType.TouchScreen, _isTouched);
    }

    public void Stop() => _isRecording = false;

    public void LateTick()
    {
        if (_isRecording)
        {
            RecordFrame();
            RecordChange(InputActionType.Stick, ref _stick, inputManager.Input.Value);
            RecordChange(InputActionType.Camera, ref _swipe, rotationInput.Swipe.Value);
            RecordChange(InputActionType.TouchScreen, ref _isTouched, rotationInput.IsScreenTouched.Value);
        }
    }

    private void OnButton(string action, ButtonState state, float duration)
    {
        if (_isRecording && state is ButtonState.Press or ButtonState.Release)
        {
            RecordFrame();
            Record(state == ButtonState.Press ? InputActionType.ButtonPress : InputActionType.ButtonRelease, action);
        }
    }

    /// <summary>
    /// A button event and LateTick can both ask for a marker in one frame; the frame number lets
    /// only the first of them add it.
    /// </summary>
    private void RecordFrame()
    {
        if (_frame != runtime.Clock.Frame)
        {
            _frame = runtime.Clock.Frame;
            Record(InputActionType.Frame, runtime.Clock.UnscaledFrameTime);
        }
    }

    private void RecordChange<T>(InputActionType type, ref T last, T current) where T : struct, IEquatable<T>
    {
        if (!last.Equals(current))
        {
            last = current;
            Record(type, current);
        }
    }

    /// <summary>
    /// Subtracts as double before rounding to float: with a start at 120.5, an action at 121.75
    /// gets the delay 1.25.
    /// </summary>
    private void Record(InputActionType type, object data) => _actions.Add(new((float)(runtime.Clock.GameTime - _startTime), type, data));
}
