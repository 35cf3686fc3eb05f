using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers;

/// <summary>A button that leads to an offer, with the time that is left.</summary>
public sealed class MainScreenOfferViewModel : ComponentViewModelBase
{
    [DataBinding("IsActive")]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>();

    [DataBinding("Timer")]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    public IActionCommand ClickToOffer { get; } = new ActionCommand();
}
