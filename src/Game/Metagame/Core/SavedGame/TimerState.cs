namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The stored form of a timer.</summary>
public sealed class TimerState
{
    /// <summary>Only kept for the stored format: a timer runs when it has a start time.</summary>
    public bool IsStarted { get; set; }

    public DateTime StartTime { get; set; }

    public TimeSpan Duration { get; set; }
}
