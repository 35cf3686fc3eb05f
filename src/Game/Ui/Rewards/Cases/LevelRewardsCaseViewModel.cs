/*
 * Carries the state of one case between its view and the mediator: the mediator writes the flags
 * and the amount, the view sends Click and fills in Transform.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Cases;

/// <summary>One case to pick after a mission.</summary>
public sealed class LevelRewardsCaseViewModel : ComponentViewModelBase
{
    [DataBinding("IsCollected")]
    public IReactiveProperty<bool> IsCollected { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Starts as true, so that the player may choose any case first; opening one turns it off for
    /// all of them.
    /// </summary>
    [DataBinding("IsFree")]
    public IReactiveProperty<bool> IsFree { get; } = new ReactiveProperty<bool>(true);

    [DataBinding("IsBoss")]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>();

    /// <summary>The cash found in it.</summary>
    [DataBinding("Amount")]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>
    /// Null until a view has been bound to this case.
    /// </summary>
    public IReactiveProperty<Element?> Transform { get; } = new ReactiveProperty<Element?>();

    public INotifyCommand<LevelRewardsCaseViewModel> Click { get; } = new NotifyCommand<LevelRewardsCaseViewModel>();
}
