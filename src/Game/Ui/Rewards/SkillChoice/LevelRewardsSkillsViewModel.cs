using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Ui.Rewards.SkillChoice;

/// <summary>The screen that counts a mission's cash, offers to multiply it, and proposes skills.</summary>
public sealed class LevelRewardsSkillsViewModel : LevelRewardsViewModel
{
    [DataBinding("IsCloseButtonEnabled")]
    public IReactiveProperty<bool> IsCloseButtonEnabled { get; } = new ReactiveProperty<bool>();

    /// <summary>The mission's cash, with the bonus once that is collected.</summary>
    [DataBinding("LevelRewardAmount")]
    public IReactiveProperty<int> LevelRewardAmount { get; } = new ReactiveProperty<int>();

    [DataBinding("ShowRewardMultiplier")]
    public IReactiveProperty<bool> ShowRewardMultiplier { get; } = new ReactiveProperty<bool>();

    [DataBinding("CashMultiplier")]
    public IReactiveProperty<int> CashMultiplier { get; } = new ReactiveProperty<int>();

    [DataBinding("ShowSkills")]
    public IReactiveProperty<bool> ShowSkills { get; } = new ReactiveProperty<bool>();

    public IReactiveCollection<LevelRewardsSkillViewModel> Skills { get; } = new ReactiveCollection<LevelRewardsSkillViewModel>();

    /// <summary>Where the coins of the regular reward start.</summary>
    public IReactiveProperty<Element?> RewardTransform { get; } = new ReactiveProperty<Element?>();

    public IReactiveProperty<Element?> BonusRewardTransform { get; } = new ReactiveProperty<Element?>();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public IActionCommand CollectMissionReward { get; } = new ActionCommand();

    [CommandBinding("ClearSkills")]
    public IActionCommand ClearSkills { get; } = new ActionCommand();

    public IActionCommand WatchAd { get; } = new ActionCommand();
}
