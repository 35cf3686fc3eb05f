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
