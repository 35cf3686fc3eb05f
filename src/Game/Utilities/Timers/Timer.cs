using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Utilities.StoredValues;

namespace Skyline.Utilities.Timers;

/// <summary>Counts down to a time stored in the preferences, so it survives restarts.</summary>
public sealed class Timer
{
    private readonly int _delayInSeconds;
    private readonly bool _autoRegisterNextTrigger;

    /// <summary>A timer of the same name goes on with the moment that is stored.</summary>
    public Timer(string timerName, int delayInSeconds = 60, bool autoRegisterNextTrigger = false, bool autoStartTimer = false)
    {
        TimerName = timerName;
        TriggerDate = new DateTimeStorageData(timerName);
        _delayInSeconds = delayInSeconds;
        _autoRegisterNextTrigger = autoRegisterNextTrigger;
        if (autoRegisterNextTrigger && UtcNow.Year - TriggerDate.Value.Year >= 2)
        {
            SetNextTrigger();
        }

        if (autoStartTimer)
        {
            Start();
        }
    }

    /// <summary>Raised when the time is up.</summary>
    public event Action? TimerTriggerAction;

    /// <summary>Raised once a second with the whole seconds left.</summary>
    public event Action<int>? TimerUpdateAction;

    public string TimerName { get; }

    /// <summary>The moment in UTC, to the second.</summary>
    public DateTimeStorageData TriggerDate { get; }

    /// <summary>The whole seconds left; negative once the moment has passed.</summary>
    public int Seconds => (int)Remaining.TotalSeconds;

    public bool IsStarted => TimerManager.Instance?.IsStarted(this) == true;

    private static DateTime UtcNow => Runtime.Current.Clock.UtcNow;

    private TimeSpan Remaining => TriggerDate.Value - UtcNow;

    /// <summary>Resumes counting toward the stored time.</summary>
    public void Start() => TimerManager.Register(this);

    public void Start(TimeSpan duration)
    {
        SetNextTriggerTime(UtcNow + duration);
        Start();
    }

    /// <summary>Stops raising events; the stored time is unchanged.</summary>
    public void Stop() => TimerManager.Unregister(this);

    /// <inheritdoc cref="SecondsToTrigger"/>
    public int Tick() => SecondsToTrigger();

    /// <summary>Raises the update or trigger event; after triggering, the timer stops or reschedules itself.</summary>
    public int SecondsToTrigger()
    {
        var seconds = Seconds;
        if (seconds >= 1)
        {
            TimerUpdateAction?.Invoke(seconds);
            return seconds;
        }

        // Reschedule before raising the event, so that listeners can restart the timer.
        if (_autoRegisterNextTrigger)
        {
            SetNextTrigger();
        }
        else
        {
            Stop();
        }

        TimerTriggerAction?.Invoke();
        return seconds;
    }

    public void SetNextTriggerTime(DateTime date) => TriggerDate.Value = date;

    /// <summary>The time left, with hours, minutes and seconds in the places {0}, {1} and {2}; whole days are left out.</summary>
    public string GetFormatedTime(string format)
    {
        var remaining = Remaining;
        return string.Format(CultureInfo.InvariantCulture, format, remaining.Hours, remaining.Minutes, remaining.Seconds);
    }

    private void SetNextTrigger() => SetNextTriggerTime(UtcNow + TimeSpan.FromSeconds(_delayInSeconds));
}
