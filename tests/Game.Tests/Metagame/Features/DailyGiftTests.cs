using Skyline.Configuration;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Gifts;
using Skyline.Metagame.Features.Grants;
using Skyline.TestSupport;

namespace Skyline.Tests.Metagame.Features;

public sealed class DailyGiftTests
{
    private readonly Preferences _preferences = new();
    private readonly DailyGiftSettings _settings =
        new(new ContentItem(new ResourceContent(new Cash(400)), Rarity.Rare), TimeSpan.FromHours(20));

    [Fact]
    public void After_the_clock_was_set_back_the_gift_is_one_period_away_and_the_next_run_does_not_begin_anew()
    {
        Run((stage, gifts) =>
        {
            stage.NewGame();
            gifts.RefreshDailyRewardTimer();
            stage.Saved.PremiumSubscription!.DailyRewardTimer.StartTime += TimeSpan.FromDays(365);
        });

        Run((_, gifts) => Assert.Equal(_settings.Period, gifts.Get().DailyRewardTimer.RemainingTime));
        Run((stage, gifts) =>
        {
            stage.Time.Advance(_settings.Period);
            Assert.True(gifts.CanClaimDailyReward());
        });
    }

    private void Run(Action<MetagameFixture, PremiumSubscriptionService> act)
    {
        using var stage = MetagameFixture.Shipped(_preferences);
        var configuration = Dummy.Of<IConfigProviderService>((nameof(IConfigProviderService.Get), _settings));
        act(stage, new PremiumSubscriptionService(
            stage.Storage, configuration, new SystemTimeProvider(new Clock(stage.Time)), stage.Get<IContentModel>()));
    }
}
