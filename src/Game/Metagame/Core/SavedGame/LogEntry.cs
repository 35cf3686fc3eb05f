namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How often something happened, and when it last did.</summary>
public sealed class LogEntry
{
    public int Count { get; set; }

    public DateTime LastTimestamp { get; set; }
}
