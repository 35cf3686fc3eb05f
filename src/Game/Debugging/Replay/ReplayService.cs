/*
 * Feeds a snapshot's actions into the game's input, one recorded frame per game frame. Play
 * restarts the mission and then sets _actions, which switches Tick and LateTick on. Tick writes
 * the camera and the touch flag, LateTick the buttons and the stick, and LateTick then takes the
 * next frame marker, which sets the length of the coming frame. Once the queue is used up, Stop
 * ends the lockstep and gives the input back to the player.
 */
using System.Numerics;
using Skyline.Debugging.Snapshots;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;

namespace Skyline.Debugging.Replay;

/// <inheritdoc cref="IReplayService"/>
/// <remarks>Each value is written where in the frame the live input writes it; a frame's delay would add up to metres.</remarks>
public sealed class ReplayService(
    Runtime runtime,
    MissionRestarter restarter,
    Lockstep lockstep,
    IInputManager inputManager,
    IRotationInput rotationInput,
    IPlayerInputActivator inputActivator) : IReplayService, ITick, ILateTick
{
    /// <summary>
    /// A delay is rounded to float and can end up just above the clock's double: 0.1f is about
    /// 0.1000000015, so at 0.1 it would come a frame late.
    /// </summary>
    private const double Tolerance = 1e-4;

    private readonly List<RawInputAction> _dueButtons = [];
    private readonly List<string> _held = [];
    private Queue<RawInputAction>? _actions;
    private double _startTime;
    private Vector2 _stick;
    private Vector2 _swipe;
    private bool _isTouched;
    /// <summary>
    /// True if the current frame began with a marker, so that its actions are due by their order
    /// and not by their time.
    /// </summary>
    private bool _isFrameRecorded;

    public bool IsPlaying => _actions is not null;

    public void Play(IGameSnapshot snapshot) => runtime.Tasks.Run(Begin(snapshot), "Replaying a snapshot");

    public void Tick()
    {
        if (IsPlaying)
        {
            TakeDueActions();
            rotationInput.Swipe.Value = _swipe;
            rotationInput.IsScreenTouched.Value = _isTouched;
        }
    }

    public void LateTick()
    {
        if (!IsPlaying)
        {
            return;
        }

        TakeDueActions();
        PlayButtons();
        inputManager.Input.Value = _stick;
        _isFrameRecorded = TakeNextFrame();
        // A marker taken just now still has its frame to play, so the replay ends only when there
        // is neither a marker nor an action left.
        if (!_isFrameRecorded && _actions is { Count: 0 })
        {
            Stop();
        }
    }

    private async Task Begin(IGameSnapshot snapshot)
    {
        // The restarter waits until the player's input is active, so it may only be switched off
        // afterwards.
        await restarter.Restart(snapshot);
        inputActivator.IsActivePlayerInput = false;
        _actions = snapshot.InputActions;
        _startTime = runtime.Clock.GameTime;
        _stick = Vector2.Zero;
        _swipe = Vector2.Zero;
        _isTouched = false;
        _isFrameRecorded = false;
    }

    private void Stop()
    {
        _actions = null;
        lockstep.Stop();
        _dueButtons.Clear();
        // A recording can end with buttons down, which would otherwise stay pressed after the
        // replay.
        _held.ForEach(inputManager.States.Release);
        _held.Clear();
        inputActivator.IsActivePlayerInput = true;
    }

    private bool TakeNextFrame()
    {
        if (_actions is null || !_actions.TryPeek(out var next) || next is not (_, InputActionType.Frame, float seconds))
        {
            return false;
        }

        _actions.Dequeue();
        runtime.Clock.NextFrameTime = seconds;
        return true;
    }

    /// <summary>
    /// Never goes past the next frame marker. In a frame that has a marker, all actions before the
    /// next one are due; otherwise each waits for its delay. An action whose data doesn't fit its
    /// type is dropped. Buttons are only collected, because Tick calls this too but LateTick alone
    /// plays them.
    /// </summary>
    private void TakeDueActions()
    {
        while (_actions!.TryPeek(out var next) && next.Type != InputActionType.Frame
            && (_isFrameRecorded || next.Delay <= runtime.Clock.GameTime - _startTime + Tolerance))
        {
            switch (_actions.Dequeue())
            {
                case (_, InputActionType.Stick, Vector2 stick):
                    _stick = stick;
                    break;
                case (_, InputActionType.Camera, Vector2 swipe):
                    _swipe = swipe;
                    break;
                case (_, InputActionType.TouchScreen, bool isTouched):
                    _isTouched = isTouched;
                    break;
                case (_, InputActionType.ButtonPress or InputActionType.ButtonRelease, string):
                    _dueButtons.Add(next);
                    break;
            }
        }
    }

    /// <summary>Works on the states themselves, since the input manager drops presses while the player's input is off.</summary>
    private void PlayButtons()
    {
        var states = inputManager.States;
        // Ends the releases of earlier frames before new ones are played. The list is complete
        // before the first reset, so changing a state can't disturb the search.
        foreach (var released in states.Inputs.Values.Where(static state => state.State == ButtonState.Release).ToList())
        {
            released.Reset();
        }

        foreach (var (_, type, data) in _dueButtons.ToList())
        {
            var action = (string)data;
            // Removing the action before adding it keeps a button that is pressed twice from being
            // held twice.
            _held.Remove(action);
            if (type == InputActionType.ButtonPress)
            {
                _held.Add(action);
                states.Press(action);
            }
            else
            {
                states.Release(action);
            }
        }

        _dueButtons.Clear();
        // A button becomes held by being pressed in every frame.
        _held.ToList().ForEach(states.Press);
    }
}
