/*
 * Holds postponed actions and runs them once the game has been quiet long enough. Tick refreshes
 * two time stamps, for the last interruption of free play and the last movement of the hero, and
 * IsNow compares the clock with both. When something waits and IsNow holds, Tick starts ShowNext;
 * _isShowing prevents a second start until ShowNext ends.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Core.Time;
using Skyline.Presentation.Input;
using Skyline.Units.Player;
using Skyline.World.FreePlay;

namespace Skyline.Guidance.Actions;

/// <inheritdoc cref="IQuietMoments"/>
public sealed class QuietMoments(
    Container container, TaskPump tasks, Clock clock, IInputFocus inputFocus, IFreePlayStatusProvider freePlay, IPlayerProvider players)
    : IQuietMoments, ITick
{
    /// <summary>Seconds of play between two windows.</summary>
    private const double Pause = 15;

    /// <summary>Seconds for which the hero must have stood still: who is on his way somewhere isn't stopped.</summary>
    private const double Rest = 3;

    private readonly List<ITriggerableAction> _waiting = [];
    private double _busyAt;
    private double _movedAt;
    private bool _isShowing;

    /// <summary>
    /// Both waits must be over. Last busy at 100 and last moved at 114, the pause ends at 115 but
    /// the rest at 117, so this turns true at 117.
    /// </summary>
    public bool IsNow => IsFree && clock.UnscaledTime - _busyAt >= Pause && clock.UnscaledTime - _movedAt >= Rest;

    private bool IsFree => !_isShowing && inputFocus.IsPlaying && freePlay.IsFreePlay;

    public void Postpone<T>() where T : class, ITriggerableAction
    {
        // The new action goes to the end of the list, so postponing it again costs it its place.
        _waiting.RemoveAll(static action => action is T);
        _waiting.Add((ITriggerableAction)container.Instantiate(typeof(T)));
    }

    public void Tick()
    {
        // A missing player or one in the air counts as moving.
        if (players.Player is not { State: { IsOnGround: true, IsMoving: false } })
        {
            _movedAt = clock.UnscaledTime;
        }

        if (!IsFree)
        {
            _busyAt = clock.UnscaledTime;
        }
        else if (_waiting.Count > 0 && IsNow)
        {
            _isShowing = true;
            tasks.Run(ShowNext(), "A window in a quiet moment");
        }
    }

    /// <summary>Skips what has nothing to show any more.</summary>
    private async Task ShowNext()
    {
        try
        {
            for (var isOver = false; !isOver && _waiting.Count > 0;)
            {
                var next = _waiting[0];
                // Removed before it runs, so an action that throws isn't tried again. Those behind
                // it stay for the next quiet moment.
                _waiting.RemoveAt(0);
                var shown = next.Trigger();
                // A task that is already complete means that nothing was left open, so the loop
                // takes the next action. An unfinished one is awaited and ends the loop.
                isOver = !shown.IsCompleted;
                await shown;
            }
        }
        finally
        {
            (_isShowing, _busyAt) = (false, clock.UnscaledTime);
        }
    }
}
