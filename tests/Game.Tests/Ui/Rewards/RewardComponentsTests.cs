using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Ads;
using Skyline.Services.Badges;
using Skyline.Services.Device;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Badges;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Flight;

namespace Skyline.Tests.Ui.Rewards;

public sealed class RewardComponentsTests : GameTest
{
    [Fact]
    public void A_report_reaches_only_the_screen_that_asked_and_still_holds_the_wrapper()
    {
        var ads = new PendingAds();
        var wrapper = new RewardedAdProcessingUiWrapper(ads, null!, Dummy.Of<INetwork>());
        var (first, second) = (new ProcessingButtonViewModel(), new ProcessingButtonViewModel());
        Take(first, "first");
        first.Click.Execute();
        first.Click.Execute();
        Assert.Single(ads.Requests);

        wrapper.Dispose(invokeFailAction: true);
        Take(second, "second");
        second.Click.Execute();
        ads.Requests[0]("unit");
        Assert.Equal(("first:AdLoadingInterrupted", false, true), (Told(), first.IsProcessing.Value, second.IsProcessing.Value));

        ads.Requests[1]("unit");
        ads.IsRewardedReady = false;
        second.Click.Execute();
        Assert.Equal(("second:paid second:NoInternet", false), (Told(), second.IsProcessing.Value));

        void Take(ProcessingButtonViewModel button, string name) =>
            wrapper.Initialize(button, null, _ => Story.Add($"{name}:paid"), (_, reason) => Story.Add($"{name}:{reason}"), name);
    }

    [Theory]
    [InlineData(30, "collect 150 done")]
    [InlineData(100, "collect 100 collect 50 done")]
    public void An_amount_joins_a_running_count_but_waits_for_one_that_is_being_collected(int framesBetween, string expected)
    {
        var income = CreateIncome();
        Count(income, 100);
        Frames(framesBetween);
        Count(income, 50);
        Frames(300);
        Assert.Equal(expected, Told());
    }

    [Fact]
    public void Hiding_the_income_counter_hands_over_all_that_is_pending_once()
    {
        var income = CreateIncome();
        Count(income, 100);
        Frames(100);
        Count(income, 50);
        income.IsVisible = false;
        income.IsVisible = true;
        Frames(300);
        Assert.Equal("collect 150 done", Told());
    }

    [Fact]
    public void A_badge_sums_its_counters_and_hides_at_zero()
    {
        var counters = new VisualNotificationsService();
        var label = Place<Element>().Object.Add<Label>();
        var badge = Place<Element>().Object.Add(new VisualNotificationKeyView { CountLabel = label, Selectors = [new("a"), new("b")] });
        badge.Construct(counters);
        Assert.False(badge.Object.IsActive);
        counters.SetAmount("a", 2);
        counters.SetAmount("b", 1);
        Assert.Equal((true, "3"), (badge.Object.IsActive, label.Text));
    }

    private void Count(IncomeView income, int cash) =>
        income.PlayCashAnimation(cash, () => Story.Add("done"), amount => Story.Add($"{amount}"));

    /// <summary>Counts for 1 s, holds for 0.5 s and hides for 0.5 s.</summary>
    private IncomeView CreateIncome()
    {
        var counter = Place<Element>().Object;
        var income = counter.Add(new IncomeView
        {
            Text = counter.Add<Label>(),
            Animation = counter.Add<UiAnimator>().With(new UiClip("Show", 0.1f), new UiClip("Hide", 0.5f)),
            ShowCashView = "Show",
            HideCashView = "Hide",
            DelayBeforeCollection = 0.5f,
        });
        income.PlayCollectEffect += () => Story.Add("collect");
        return income;
    }

    private sealed class PendingAds : IAdsService
    {
        public event Action? OnRewardedCompleted { add { } remove { } }

        public List<Action<string>> Requests { get; } = [];

        public bool IsRewardedReady { get; set; } = true;

        public bool IsInterstitialReady => false;

        public bool IsInitialized => true;

        public ShowAdResult ShowRewarded(Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement)
        {
            Requests.Add(onComplete!);
            return ShowAdResult.Success;
        }

        public ShowAdResult ShowInterstitial(Action<string>? onClose, AdFailed? onFail, InterstitialPlacementName placement) =>
            throw new NotSupportedException();

        public void Initialize(Action<bool>? callback = null) => throw new NotSupportedException();

        public void LoadInterstitial() => throw new NotSupportedException();

        public void LoadRewarded() => throw new NotSupportedException();

        public void ClearInterstitialCallbacks() => throw new NotSupportedException();

        public void ThrottleInterstitial(ThrottleReason reason) => throw new NotSupportedException();
    }
}
