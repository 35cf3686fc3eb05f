using Skyline.Metagame.Core.Contents;
using ITimer = Skyline.Metagame.Core.Timers.ITimer;

namespace Skyline.Metagame.Features.Gifts;

/// <summary>The daily gift and the wait for it.</summary>
public interface IPremiumSubscription
{
    ContentItem DailyReward { get; }

    ITimer DailyRewardTimer { get; }

    bool CanClaimDailyReward { get; }
}
