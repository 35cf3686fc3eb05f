namespace Skyline.Metagame.Core.SavedGame;

/// <summary>When the daily gift is due.</summary>
public sealed class PremiumSubscriptionState
{
    public TimerState DailyRewardTimer { get; set; } = new();
}
