using Skyline.Metagame.Features.Gifts;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>Keeps the battle screen's gift button and its badge up to date.</summary>
public sealed class GiftButtonPresenter(
    IUINavigator navigator,
    IVisualNotificationsService badges,
    IPremiumSubscriptionProvider giftProvider,
    IPremiumSubscriptionService giftService)
{
    private MainScreenSubscriptionRewardViewModel _button = null!;

    public void Enable(MainScreenSubscriptionRewardViewModel button)
    {
        _button = button;
        button.Click.AddListener(OpenPopup);
        button.UpdateTimer.AddListener(UpdateTimer);
        button.IsActive.Value = true;
        button.StartTimer.Execute();
    }

    private void OpenPopup() => navigator.Show<PremiumSubscriptionDailyRewardViewModel>(asSingle: true);

    private void UpdateTimer()
    {
        var gift = giftProvider.Get();
        if (!gift.DailyRewardTimer.IsStarted)
        {
            giftService.RefreshDailyRewardTimer();
        }

        badges.SetAmount(VisualNotificationsList.SubscriptionDailyRewardUpdate, gift.CanClaimDailyReward ? 1 : 0);
        _button.TimeLeft.Value = gift.DailyRewardTimer.RemainingTime;
        _button.IsReady.Value = gift.CanClaimDailyReward;
    }
}
