using Skyline.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Grants;
using ITimer = Skyline.Metagame.Core.Timers.ITimer;
using Timer = Skyline.Metagame.Core.Timers.Timer;

namespace Skyline.Metagame.Features.Gifts;

/// <inheritdoc cref="IPremiumSubscriptionService"/>
public sealed class PremiumSubscriptionService(
    IGameStateStorage gameStateStorage,
    IConfigProviderService configProvider,
    IDateTimeProvider dateTimeProvider,
    IContentModel contentModel) : IPremiumSubscriptionService, IPremiumSubscriptionProvider
{
    private DailyGiftSettings Settings => configProvider.Get<DailyGiftSettings>()!;

    public IPremiumSubscription Get()
    {
        var gameState = gameStateStorage.Get();
        var state = (gameState.PremiumSubscription ??= new PremiumSubscriptionState()).DailyRewardTimer;
        var startTime = state.StartTime;
        var timer = new Timer(state, dateTimeProvider);
        if (timer.StartTime != startTime)
        {
            // The clock was set back, and the wait begins anew. Unless that is saved, it would do so at each start of the game.
            gameStateStorage.Save(gameState);
        }

        return new Subscription(Settings.Reward, timer);
    }

    public bool CanClaimDailyReward() => Get().CanClaimDailyReward;

    public ContentItem ClaimDailyReward()
    {
        if (!CanClaimDailyReward())
        {
            throw new InvalidOperationException("Can't claim daily reward now");
        }

        contentModel.ApplyContent(new Game(gameStateStorage.Get()), Settings.Reward.Content);
        RefreshDailyRewardTimer();
        return Settings.Reward;
    }

    public void RefreshDailyRewardTimer()
    {
        Get().DailyRewardTimer.Start(Settings.Period);
        gameStateStorage.Save(gameStateStorage.Get());
    }

    private sealed record Subscription(ContentItem DailyReward, ITimer DailyRewardTimer) : IPremiumSubscription
    {
        public bool CanClaimDailyReward => DailyRewardTimer.IsExpired;
    }
}
