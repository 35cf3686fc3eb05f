using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>The battle screen's button for the daily gift.</summary>
public sealed class MainScreenSubscriptionRewardViewModel : ComponentViewModelBase
{
    public IReactiveProperty<TimeSpan> TimeLeft { get; } = new ReactiveProperty<TimeSpan>();

    [DataBinding("IsActive")]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsReady")]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>();

    [CommandBinding("StartTimer")]
    public IActionCommand StartTimer { get; } = new ActionCommand();

    public IActionCommand Click { get; } = new ActionCommand();

    public IActionCommand UpdateTimer { get; } = new ActionCommand();
}
