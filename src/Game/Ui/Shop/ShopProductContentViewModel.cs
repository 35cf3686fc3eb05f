/*
 * Carries a preview, an icon and an amount to ShopProductContentView through the binding names;
 * the sprites are null and the amount 0 until they are set.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>What a shop product holds.</summary>
public sealed class ShopProductContentViewModel : ComponentViewModelBase
{
    [DataBinding("ContentPreview")]
    public IReactiveProperty<Sprite?> ContentPreview { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("ProductIcon")]
    public IReactiveProperty<Sprite?> ProductIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("ProductCount")]
    public IReactiveProperty<int> ProductCount { get; } = new ReactiveProperty<int>();
}
