using System.Globalization;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Services.Review;

/// <summary>Asks for a review at the configured levels, once a run or once a day, and never before a level was played.</summary>
public sealed class RateUsService(
    IRateUsConfiguration configuration, IReviewService reviewService, ICampaignLevelProvider campaignLevelProvider,
    ICampaignStatsProvider campaignStatsProvider, IDateTimeProvider dateTimeProvider, Preferences preferences) : IRateUsService
{
    private const string ShowDateKey = "RateUsShowDate";

    private bool _isAlreadyShown;

    public bool NeedShowRateUs => configuration.ShouldShowAfterLevel(campaignLevelProvider.CurrentLevel)
        && campaignStatsProvider.GetLevelInSession() > 0
        && (configuration.ShowOncePerSession ? !_isAlreadyShown : (dateTimeProvider.UtcNow - ShowDate).Duration().TotalDays >= 1);

    public bool DoNotBlockAds => configuration.DoNotBlockAds;

    private DateTime ShowDate
    {
        get => DateTime.FromBinary(long.Parse(preferences.GetString(ShowDateKey, "0"), CultureInfo.InvariantCulture));
        set => preferences.Set(ShowDateKey, value.ToBinary().ToString(CultureInfo.InvariantCulture));
    }

    public void TryShowRateUs()
    {
        if (NeedShowRateUs)
        {
            _isAlreadyShown = true;
            ShowDate = dateTimeProvider.UtcNow;
            reviewService.Request();
        }
    }
}
