using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers;

/// <summary>What the popups of all offers share.</summary>
public abstract class OfferViewModel : PopupViewModelBase
{
    public IActionCommand Close { get; } = new ActionCommand();
}
