using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Features.Gifts;

/// <summary>Hands out the daily gift.</summary>
public interface IPremiumSubscriptionService
{
    bool CanClaimDailyReward();

    /// <summary>Grants the gift and starts the next period.</summary>
    ContentItem ClaimDailyReward();

    /// <summary>Starts the period anew.</summary>
    void RefreshDailyRewardTimer();
}
