/*
 * Joins a product's view to CashShopPopupViewMediator, which refills the row at each opening of
 * the shop. Bound properties carry its look to the view, and TryShowAds carries a press back.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>One product of the cash shop.</summary>
public sealed class ShopProductViewModel : ComponentViewModelBase
{
    /// <summary>
    /// The view's own element, written when the view is bound and null before.
    /// </summary>
    public IReactiveProperty<Element?> Transform { get; } = new ReactiveProperty<Element?>();

    [DataBinding("Type")]
    public IReactiveProperty<ShopProductType> Type { get; } = new ReactiveProperty<ShopProductType>();

    /// <summary>
    /// Identifies the row: it is set at creation, and CashShopPopupView uses it to avoid building a
    /// product twice.
    /// </summary>
    public IReactiveProperty<string?> OfferId { get; } = new ReactiveProperty<string?>();

    /// <summary>The cash that it holds.</summary>
    [DataBinding("Count")]
    public IReactiveProperty<int> Count { get; } = new ReactiveProperty<int>();

    [DataBinding("ProductIcon")]
    public IReactiveProperty<Sprite?> ProductIcon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// Changes only while the chest waits, so the last text remains after the countdown ends.
    /// </summary>
    [DataBinding("AdsTimer")]
    public IReactiveProperty<string?> AdsTimer { get; } = new ReactiveProperty<string?>();

    /// <summary>The chest waits for its cooldown.</summary>
    [DataBinding("IsCollected")]
    public IReactiveProperty<bool> IsCollected { get; } = new ReactiveProperty<bool>();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public INotifyCommand<ShopProductViewModel> TryShowAds { get; } = new NotifyCommand<ShopProductViewModel>();
}
