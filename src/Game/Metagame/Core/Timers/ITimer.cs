namespace Skyline.Metagame.Core.Timers;

/// <summary>A wall-clock period that goes on while the game is closed.</summary>
public interface ITimer
{
    bool IsExpired { get; }

    bool IsStarted { get; }

    void Start(TimeSpan duration);

    /// <summary>The time left; negative once the timer has run out.</summary>
    TimeSpan RemainingTime { get; }

    /// <summary>The share of the period that has passed, at most 1.</summary>
    float Progress { get; }
}
