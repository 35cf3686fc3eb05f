using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Ads;
using Skyline.Services.Ads.Mediation;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Services.Reporting.Startup;
using Skyline.Services.Watchdog;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Services.Ads;

public sealed class MediationAdsProviderTests : GameTest
{
    private readonly IGameFeaturesConfiguration _features = Dummy.Of<IGameFeaturesConfiguration>(
        (nameof(IGameFeaturesConfiguration.IsRewardedFallbackAdEnabled), true),
        (nameof(IGameFeaturesConfiguration.LoadInterstitialFromSpecificCampaignLevel), true));

    private readonly ICampaignLevelProvider _level = Dummy.Of<ICampaignLevelProvider>();
    private readonly IHangWatchdogService _watchdog = Dummy.Of<IHangWatchdogService>();
    private readonly INetwork _network = Dummy.Of<INetwork>();
    private readonly FakeMediation _sdk;
    private readonly MediationAdsProvider _provider;

    public MediationAdsProviderTests() => _provider = Provider(_sdk = new FakeMediation(Story));

    [Fact]
    public void On_a_computer_a_bulletin_is_ready_without_a_network_and_no_interstitial_ever()
    {
        var provider = Provider(new LocalMediationSdk(Dummy.Of<IBulletinPresenter>()));
        provider.Initialize(isSuccess => Story.Add($"{isSuccess}"));
        Assert.Equal((true, false), (provider.IsRewardedReady, provider.IsInterstitialReady));
        Assert.Equal("True", Told());
        Assert.Equal("Start(InitAd) Stop()", Dummy.Calls(_watchdog));
    }

    [Fact]
    public void A_request_is_refused_with_its_reason_until_the_main_unit_or_its_fallback_is_loaded()
    {
        _provider.Initialize();
        _provider.Initialize(_ => Story.Add("twice"));
        Assert.Equal(ShowAdResult.NoInternet, Show("a"));
        Dummy.Set(_network, nameof(INetwork.IsReachable), true);
        Assert.Equal(ShowAdResult.NotReady, Show("b"));
        _sdk.Loaded.UnionWith(["spare", "main"]);
        Assert.Equal((ShowAdResult.Success, ShowAdResult.Success), (Show("c"), Show("d")));
        Assert.Equal("limit load:spare load:main a:NoInternet b:NotReady show:main@c show:spare@d", Told());
    }

    [Fact]
    public void Each_report_reaches_only_the_request_that_it_belongs_to_and_every_end_stops_the_watchdog()
    {
        _sdk.Loaded.UnionWith(["spare", "main"]);
        _provider.Initialize();
        Show("a");
        Show("b");
        Told();
        Dummy.Calls(_watchdog);
        _sdk.Showings[0].OnRewardReceived("main");
        _sdk.Showings[0].OnHidden("main");
        _sdk.Showings[1].OnRewardReceived("");
        _sdk.Showings[1].OnDisplayFailed("spare");
        Assert.Equal("a:paid a:closed load:main b:EmptyAdUnitId b:DisplayFailed load:spare", Told());
        Assert.Equal("Stop() Stop()", Dummy.Calls(_watchdog));
    }

    [Fact]
    public void The_unit_that_failed_last_is_loaded_again_after_three_seconds_of_game_time()
    {
        _provider.Initialize();
        Told();
        var error = new ErrorInfo("NoFill", "", 0, "", "", null);
        _sdk.Loading.OnLoadFailed("main", error);
        _sdk.Loading.OnLoadFailed("spare", error);
        Game.Clock.TimeScale = 0f;
        Frames(50, 0.1f);
        Game.Clock.TimeScale = 1f;
        Frames(29, 0.1f);
        Assert.Empty(Story);
        Frames(40, 0.1f);
        Assert.Equal("load:spare", Told());
    }

    [Fact]
    public void The_monitor_loads_what_lacks_once_there_is_a_network_and_interstitials_from_their_level_on()
    {
        _sdk.Loaded.Add("main");
        _provider.Initialize();
        Told();
        var configuration = Dummy.Of<IAdConfiguration>(
            (nameof(IAdConfiguration.IsAdReadinessMonitoringEnabled), true), (nameof(IAdConfiguration.CheckAdLoadedIntervalSeconds), 5));
        using var monitor = new AdReadinessMonitoringService(
            new AdsService(_provider, null!, null!, null!, configuration, Game.Clock), configuration, _network);
        monitor.Initialize();
        Dummy.Set(_level, nameof(ICampaignLevelProvider.CurrentLevel), 3);
        Frames(70, 0.1f);
        Assert.Empty(Story);
        Dummy.Set(_network, nameof(INetwork.IsReachable), true);
        Frames(50, 0.1f);
        Assert.Equal("load:between", Told());
    }

    private ShowAdResult Show(string who, IAdsProvider? provider = null) => (provider ?? _provider).ShowRewarded(
        null, _ => Story.Add($"{who}:paid"), () => Story.Add($"{who}:closed"), (_, reason) => Story.Add($"{who}:{reason}"), who);

    private MediationAdsProvider Provider(IMediationSdk sdk) => new(
        sdk, Dummy.Of<IAppAnalyticService>(), Dummy.Of<IAttributionSdk>(),
        Dummy.Of<IMediationAdConfiguration>(
            (nameof(IMediationAdConfiguration.RewardedAdUnitId), "main"),
            (nameof(IMediationAdConfiguration.RewardedFallbackAdUnitId), "spare"),
            (nameof(IMediationAdConfiguration.InterstitialAdUnitId), "between")),
        Dummy.Of<IAdConfiguration>((nameof(IAdConfiguration.LoadInterstitialFromCampaignLevel), 3)), _features,
        Dummy.Of<IViewNavigationTrackingService>(), _watchdog, _level, _network);
}
