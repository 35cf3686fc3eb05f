using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Results;

/// <summary>The headline of a reward screen.</summary>
public sealed class LevelRewardsHeaderViewModel : ComponentViewModelBase
{
    [DataBinding("IsFail")]
    public IReactiveProperty<bool> IsFail { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsDeliveryMission")]
    public IReactiveProperty<bool> IsDeliveryMission { get; } = new ReactiveProperty<bool>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();
}
