using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.InstantMoney;

/// <summary>The alarm clock that offers cash for a rewarded ad while the player roams.</summary>
public sealed class InstantMoneyViewModel : PopupViewModelBase
{
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>Game seconds for which the offer stands.</summary>
    public float CollectRewardTime { get; set; }

    public int CashReward { get; set; }

    [CommandBinding("ShowAnimation")]
    public IActionCommand ShowAnimation { get; } = new ActionCommand();

    [CommandBinding("HideAnimation")]
    public IActionCommand HideAnimation { get; } = new ActionCommand();

    /// <summary>The clock has gone.</summary>
    public IActionCommand AnimationCompleted { get; } = new ActionCommand();

    public IActionCommand TryShowAds { get; } = new ActionCommand();
}
