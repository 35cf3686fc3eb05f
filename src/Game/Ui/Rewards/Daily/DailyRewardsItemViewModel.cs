using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>One step of the daily rewards.</summary>
public sealed class DailyRewardsItemViewModel(ContentItemViewModel contentItemViewModel) : ComponentViewModelBase
{
    /// <summary>Whether the step is next, claimed or still to come.</summary>
    public enum State
    {
        Current = 0,
        Completed = 1,
        Locked = 2,
    }

    public ContentItemViewModel ContentItemViewModel { get; } = contentItemViewModel;

    [DataBinding("ItemState")]
    public IReactiveProperty<State> ItemState { get; } = new ReactiveProperty<State>(State.Locked);

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public INotifyCommand<DailyRewardsItemViewModel> Claim { get; } = new NotifyCommand<DailyRewardsItemViewModel>();
}
