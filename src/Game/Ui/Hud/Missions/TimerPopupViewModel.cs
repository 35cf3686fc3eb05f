using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>The countdown of a phase with a time limit.</summary>
public sealed class TimerPopupViewModel : PopupViewModelBase
{
    /// <summary>Seconds left.</summary>
    [DataBinding("Time")]
    public IReactiveProperty<float> Time { get; } = new ReactiveProperty<float>();
}
