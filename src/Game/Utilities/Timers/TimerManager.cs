using System.Collections;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Utilities.Coroutines;

namespace Skyline.Utilities.Timers;

/// <summary>Ticks all running timers once per real second, even while the game is paused.</summary>
public sealed class TimerManager : IInitialize, IDisposable
{
    private readonly List<Timer> _timers = [];
    private readonly CoroutineContainer _timerRoutine = new();

    /// <summary>The first one that was made serves all timers, until its game ends.</summary>
    public TimerManager() => Instance ??= this;

    public static TimerManager? Instance { get; set; }

    public static void Register(Timer? t)
    {
        if (t is not null)
        {
            Instance?.RegisterTimer(t);
        }
    }

    public static void Unregister(Timer? t)
    {
        if (t is not null)
        {
            Instance?.UnregisterTimer(t);
        }
    }

    public bool IsStarted(Timer? t) => t is not null && _timers.Contains(t);

    /// <summary>Makes the container create the manager before the first timer asks for it.</summary>
    public void Initialize()
    {
    }

    public void Dispose()
    {
        if (Instance == this)
        {
            Instance = null;
        }
    }

    private void RegisterTimer(Timer timer)
    {
        if (!IsStarted(timer))
        {
            _timers.Add(timer);
        }

        if (_timers.Count == 1)
        {
            _timerRoutine.Start(Tick());
        }
    }

    private void UnregisterTimer(Timer timer)
    {
        _timers.Remove(timer);
        if (_timers.Count == 0)
        {
            _timerRoutine.Stop();
        }
    }

    private IEnumerator Tick()
    {
        while (_timers.Count > 0)
        {
            // A copy, because a timer that is over takes itself off the list, and may take others along.
            foreach (var timer in _timers.ToArray().Where(IsStarted))
            {
                TickOne(timer);
            }

            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>One listener's error must not stop all other timers for good.</summary>
    private static void TickOne(Timer timer)
    {
        try
        {
            timer.Tick();
        }
        catch (Exception error)
        {
            Log.Error($"The timer {timer.TimerName}", error);
        }
    }
}
