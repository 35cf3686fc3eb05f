using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>Shows the daily gift's reward, faded while it can't be collected.</summary>
public sealed class PremiumSubscriptionDailyRewardItemView : ComponentViewBase<PremiumSubscriptionDailyRewardItemViewModel>
{
    private const float ClaimedRewardAlpha = 0.4f;

    public required ContentItemView ContentItemView { get; init; }

    public bool IsReady
    {
        set => ViewCanvasGroup!.Opacity = value ? 1f : ClaimedRewardAlpha;
    }

    protected override void OnBind() => ContentItemView.Bind(ViewModel.ContentItemViewModel);
}
