namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The daily rewards of the current period.</summary>
public sealed class DailyRewardsState
{
    public string? RewardSetId { get; set; }

    public int ClaimedCount { get; set; }

    /// <summary>Runs until the next period.</summary>
    public TimerState Timer { get; set; } = new();
}
