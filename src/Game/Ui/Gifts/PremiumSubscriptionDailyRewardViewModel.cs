using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>The popup of the daily gift.</summary>
public sealed class PremiumSubscriptionDailyRewardViewModel : PopupViewModelBase
{
    public List<PremiumSubscriptionDailyRewardItemViewModel> RewardViewModels { get; } = [];

    [DataBinding("IsReady")]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>();

    /// <summary>The time until the gift can be collected.</summary>
    public IReactiveProperty<TimeSpan> RefreshTimer { get; } = new ReactiveProperty<TimeSpan>();

    public IActionCommand Collect { get; } = new ActionCommand();

    public IActionCommand UpdateTimer { get; } = new ActionCommand();

    [CommandBinding("Refresh")]
    public IActionCommand Refresh { get; } = new ActionCommand();

    public IActionCommand Back { get; } = new ActionCommand();
}
