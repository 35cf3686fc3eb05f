using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Rewards.SkillChoice;

/// <summary>One skill that is offered after a mission.</summary>
public sealed class LevelRewardsSkillViewModel : ComponentViewModelBase
{
    public required SkillId SkillId { get; init; }

    /// <summary>Whose skill it is.</summary>
    public required string HeroName { get; init; }

    public SkillPreviewViewModel Preview { get; } = new();

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillDescription")]
    public IReactiveProperty<string?> SkillDescription { get; } = new ReactiveProperty<string?>();

    [DataBinding("Price")]
    public IReactiveProperty<int> Price { get; } = new ReactiveProperty<int>();

    /// <summary>The skill costs a rewarded ad instead of cash.</summary>
    public IReactiveProperty<bool> IsAdRewardButtonEnabled { get; } = new ReactiveProperty<bool>();

    /// <summary>The player has taken the skill on this screen.</summary>
    [DataBinding("IsUnlocked")]
    public IReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>();

    public IActionCommand Click { get; } = new ActionCommand();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public IActionCommand WatchAd { get; } = new ActionCommand();
}
