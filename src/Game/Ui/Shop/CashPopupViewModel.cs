/*
 * Carries the displayed cash and the visibility of the shop button to the view, and the button's
 * press back to CashPopupViewMediator, which opens the shop.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>The cash counter.</summary>
public sealed class CashPopupViewModel : PopupViewModelBase
{
    [DataBinding("Cash")]
    public IReactiveProperty<int> Cash { get; } = new ReactiveProperty<int>();

    public IActionCommand OpenCashShop { get; } = new ActionCommand();

    [DataBinding("IsAddVisible")]
    public IReactiveProperty<bool> IsAddVisible { get; } = new ReactiveProperty<bool>();
}
