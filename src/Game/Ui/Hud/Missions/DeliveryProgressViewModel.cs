using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>How many of a phase's tasks are done.</summary>
public sealed class DeliveryProgressViewModel : PopupViewModelBase
{
    [DataBinding("MaxItemsCount")]
    public IReactiveProperty<int> MaxItemsCount { get; } = new ReactiveProperty<int>();

    /// <summary>The number of tasks done.</summary>
    [DataBinding("CurrentItemIndex")]
    public IReactiveProperty<int> CurrentItemIndex { get; } = new ReactiveProperty<int>();

    /// <summary>The view ignores all updates until this is set.</summary>
    [DataBinding("CanShow")]
    public IReactiveProperty<bool> CanShow { get; } = new ReactiveProperty<bool>();

    [CommandBinding("Clear")]
    public IActionCommand Clear { get; } = new ActionCommand();
}
