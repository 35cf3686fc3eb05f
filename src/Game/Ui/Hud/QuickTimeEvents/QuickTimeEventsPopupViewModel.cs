using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>The buttons of the running quick-time event.</summary>
public sealed class QuickTimeEventsPopupViewModel : PopupViewModelBase
{
    [DataBinding("Button")]
    public IReactiveCollection<QTEButtonViewModel> Buttons { get; } = new ReactiveCollection<QTEButtonViewModel>();
}
