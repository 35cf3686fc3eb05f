/*
 * Holds the rows, cash and close command of the shop. The mediator fills Products and Cash, while
 * the view supplies CashSpawnAnchor when it is bound, so the anchor is null before that.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>The cash shop.</summary>
public sealed class CashShopPopupViewModel : PopupViewModelBase
{
    public IReactiveCollection<ShopProductViewModel> Products { get; } = new ReactiveCollection<ShopProductViewModel>();

    /// <summary>Where collected cash flies from.</summary>
    public IReactiveProperty<Element?> CashSpawnAnchor { get; } = new ReactiveProperty<Element?>();

    public IActionCommand Back { get; } = new ActionCommand();

    [DataBinding("Cash")]
    public IReactiveProperty<int> Cash { get; } = new ReactiveProperty<int>();
}
