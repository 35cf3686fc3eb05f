using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Ui.Rewards.Cases;

/// <summary>The screen that counts a mission's cash and lets the player open cases.</summary>
public sealed class LevelRewardsCasesViewModel : LevelRewardsViewModel
{
    public IReactiveCollection<LevelRewardsCaseViewModel> Cases { get; } = new ReactiveCollection<LevelRewardsCaseViewModel>();

    /// <summary>After a boss, chests take the place of cases.</summary>
    [DataBinding("IsBoss")]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>();

    /// <summary>The most cash that one of the cases holds.</summary>
    [DataBinding("BestCaseReward")]
    public IReactiveProperty<int> BestCaseReward { get; } = new ReactiveProperty<int>();

    [CommandBinding("ShowCloseButton")]
    public IActionCommand ShowCloseButton { get; } = new ActionCommand();

    [CommandBinding("ClearCases")]
    public IActionCommand ClearCases { get; } = new ActionCommand();
}
