using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Track;

/// <summary>The row of a district's rewards.</summary>
public sealed class DistrictProgressionRewardsViewModel : ComponentViewModelBase
{
    [DataBinding("Item")]
    public IReactiveCollection<DistrictProgressionBaseRewardViewModel> Items { get; } =
        new ReactiveCollection<DistrictProgressionBaseRewardViewModel>();

    /// <summary>The track position of the pinned reward; -1 for none.</summary>
    public int CurrentHighlightIndex { get; set; } = -1;

    /// <summary>Takes the level to scroll to.</summary>
    [CommandBinding("SnapToCenter")]
    public INotifyCommand<int> SnapToCurrentElement { get; } = new NotifyCommand<int>();

    /// <summary>Takes the number of rewards and the step to run after the glide.</summary>
    [CommandBinding("FirstStart")]
    public INotifyCommand<int, Action?> FirstStart { get; } = new NotifyCommand<int, Action?>();

    [CommandBinding("ResetSettings")]
    public IActionCommand ResetSettings { get; } = new ActionCommand();
}
