using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Features.Daily;

/// <summary>Hands out the rewards of the day.</summary>
public interface IDailyRewardsService
{
    DailyRewards Get();

    bool CanClaimReward();

    ContentItem ClaimReward();

    void Refresh();
}
