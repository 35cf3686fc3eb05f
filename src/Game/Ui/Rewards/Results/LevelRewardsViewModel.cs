using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>What the screens that count a mission's cash have in common.</summary>
public abstract class LevelRewardsViewModel : ScreenViewModelBase
{
    public LevelRewardsHeaderViewModel Header { get; } = new();

    [DataBinding("Type")]
    public IReactiveProperty<MissionCompleteType> Type { get; } = new ReactiveProperty<MissionCompleteType>();

    /// <summary>Counts an amount up; takes the amount, a callback for its arrival and one for the end of all counting.</summary>
    [CommandBinding("LevelReward")]
    public INotifyCommand<int, Action<int>?, Action?> LevelReward { get; } = new NotifyCommand<int, Action<int>?, Action?>();

    /// <summary>The screen's income counter, which coins fly to.</summary>
    public IReactiveProperty<Element?> CashTransform { get; } = new ReactiveProperty<Element?>();
}
