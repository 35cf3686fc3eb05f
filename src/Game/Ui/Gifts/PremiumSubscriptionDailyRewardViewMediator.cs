using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Gifts;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Progression;
using Skyline.Units.Services;

namespace Skyline.Ui.Gifts;

/// <summary>Runs the popup of the daily gift.</summary>
public sealed class PremiumSubscriptionDailyRewardViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IVisualNotificationsService badges,
    IPremiumSubscriptionProvider giftProvider,
    IPremiumSubscriptionService giftService,
    IContentItemViewModelFactory itemFactory,
    CashFlight cashFlight,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<PremiumSubscriptionDailyRewardViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    private PremiumSubscriptionDailyRewardItemViewModel Item => ViewModel.RewardViewModels[0];

    protected override void OnInitialize()
    {
        ViewModel.Back.AddListener(() => navigator.Show<BattleScreenViewModel>());
        ViewModel.Collect.AddListener(Collect);
    }

    protected override void OnShown()
    {
        ViewModel.RewardViewModels.Add(new PremiumSubscriptionDailyRewardItemViewModel());
        ViewModel.UpdateTimer.AddListener(UpdateView);
        ViewModel.Refresh.Execute();
    }

    protected override void OnHidden()
    {
        badges.SetAmount(VisualNotificationsList.SubscriptionDailyRewardUpdate, 0);
        ViewModel.RewardViewModels.Clear();
        ViewModel.UpdateTimer.RemoveListener(UpdateView);
    }

    private void UpdateView()
    {
        var gift = giftProvider.Get();
        if (!gift.DailyRewardTimer.IsStarted)
        {
            giftService.RefreshDailyRewardTimer();
        }

        itemFactory.FillItemViewModel(Item.ContentItemViewModel, gift.DailyReward.Content, gift.DailyReward.Rarity);
        Item.IsReady.Value = ViewModel.IsReady.Value = gift.CanClaimDailyReward;
        ViewModel.RefreshTimer.Value = gift.DailyRewardTimer.RemainingTime;
    }

    private void Collect()
    {
        if (!giftService.CanClaimDailyReward())
        {
            return;
        }

        var reward = giftService.ClaimDailyReward();

        // First, because it replaces the item's view that the coins start from.
        ViewModel.Refresh.Execute();
        if (reward.Content is ResourceContent { Resource: Cash cash })
        {
            var source = Item.ContentItemViewModel.ViewTransform.Value!;
            source.LayoutNow();
            cashFlight.Fly(source, cash.Amount);
        }
    }
}
