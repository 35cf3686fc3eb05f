using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Combo;

/// <summary>The progress of a chained attack and its damage multiplier.</summary>
public sealed class HitsDamageViewModel : ComponentViewModelBase
{
    [DataBinding("DamageMultiplier")]
    public IReactiveProperty<float> DamageMultiplier { get; } = new ReactiveProperty<float>();

    /// <summary>The number of strikes in the chain.</summary>
    [DataBinding("MaxItemsCount")]
    public IReactiveProperty<int> MaxItemsCount { get; } = new ReactiveProperty<int>();

    /// <summary>The current strike, from 0.</summary>
    [DataBinding("CurrentItemIndex")]
    public IReactiveProperty<int> CurrentItemIndex { get; } = new ReactiveProperty<int>();

    /// <summary>The view ignores all updates until this is set.</summary>
    [DataBinding("CanShow")]
    public IReactiveProperty<bool> CanShow { get; } = new ReactiveProperty<bool>();
}
