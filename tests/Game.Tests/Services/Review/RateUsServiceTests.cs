using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Device;
using Skyline.Services.Review;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Review;

public sealed class RateUsServiceTests : GameTest
{
    private readonly IReviewService _review = Dummy.Of<IReviewService>();
    private readonly IDateTimeProvider _time = Dummy.Of<IDateTimeProvider>();

    [Theory]
    [InlineData(true, 3, 1, 48, "asked -")]
    [InlineData(true, 4, 1, 48, "- -")]
    [InlineData(true, 3, 0, 48, "- -")]
    [InlineData(false, 3, 1, 23, "asked -")]
    [InlineData(false, 3, 1, 24, "asked asked")]
    [InlineData(false, 3, 1, -25, "asked asked")]
    public void The_player_is_asked_at_the_chosen_levels_once_a_run_or_once_a_day(
        bool isOncePerSession, int level, int played, int hoursLater, string expected)
    {
        var service = new RateUsService(
            Dummy.Of<IRateUsConfiguration>(
                (nameof(IRateUsConfiguration.ShowOncePerSession), isOncePerSession),
                (nameof(IRateUsConfiguration.ShouldShowAfterLevel), static (int at) => at == 3)),
            _review, Dummy.Of<ICampaignLevelProvider>((nameof(ICampaignLevelProvider.CurrentLevel), level)),
            Dummy.Of<ICampaignStatsProvider>((nameof(ICampaignStatsProvider.GetLevelInSession), played)), _time, Game.Preferences);
        foreach (var hours in new[] { 0, hoursLater })
        {
            Dummy.Set(_time, nameof(IDateTimeProvider.UtcNow), Game.Clock.UtcNow.AddHours(hours));
            service.TryShowRateUs();
            Story.Add(Dummy.Calls(_review) == "" ? "-" : "asked");
        }

        Assert.Equal(expected, Told());
    }

    [Theory]
    [InlineData(true, "False")]
    [InlineData(false, "")]
    public void Without_a_store_no_review_succeeds(bool isReachable, string expected)
    {
        new StoreReviewService(new LocalStoreReviews(), Dummy.Of<INetwork>((nameof(INetwork.IsReachable), isReachable)))
            .Request(isWilling => Story.Add($"{isWilling}"));
        Assert.Equal(expected, Told());
    }
}
