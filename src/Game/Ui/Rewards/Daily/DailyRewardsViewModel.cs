using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>The day's rewards and the time until the next set.</summary>
public sealed class DailyRewardsViewModel : PopupViewModelBase
{
    public List<DailyRewardsItemViewModel> DailyRewardsItemViewModels { get; } = [];

    [DataBinding("RefreshTimer")]
    public IReactiveProperty<TimeSpan> RefreshTimer { get; } = new ReactiveProperty<TimeSpan>();

    public IActionCommand UpdateTimer { get; } = new ActionCommand();

    /// <summary>Has the view rebuild its steps.</summary>
    [CommandBinding("Refresh")]
    public IActionCommand Refresh { get; } = new ActionCommand();

    public IActionCommand Back { get; } = new ActionCommand();
}
