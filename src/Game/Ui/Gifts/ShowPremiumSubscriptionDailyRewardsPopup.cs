using Skyline.Guidance.Actions;
using Skyline.Metagame.Features.Gifts;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>Greets the player with the daily gift if it is ready.</summary>
public sealed class ShowPremiumSubscriptionDailyRewardsPopup(IUINavigator navigator, IPremiumSubscriptionService giftService)
    : ITriggerableAction
{
    public int Priority => 1;

    /// <summary>Only the navigator takes down the loading screen, which would cover the popup.</summary>
    public Task Trigger() => giftService.CanClaimDailyReward()
        ? navigator.Show<PremiumSubscriptionDailyRewardViewModel>(asSingle: true).WhenHidden()
        : Task.CompletedTask;
}
