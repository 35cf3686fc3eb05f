/*
 * Builds one product view per offer when the popup is bound and shows the current cash. The rows
 * come from the view model, where CashShopPopupViewMediator puts them in Initialize; later changes
 * to their contents arrive through each row's own bindings.
 */
using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>Lists the shop's products.</summary>
public sealed class CashShopPopupView : PopupViewBase<CashShopPopupViewModel>
{
    private readonly List<ShopProductView> _productViews = [];

    public required SceneObject ListParent { get; init; }

    public required Button BackBtn { get; init; }

    public required Label CashLabel { get; init; }

    public int Cash
    {
        set => CashLabel.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Focuses the first ad button that is running, or the back button if there is none, as during
    /// the chest's cooldown.
    /// </summary>
    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);
        (_productViews.Select(static view => view.AdsButton).FirstOrDefault(static button => button.IsRunning) ?? BackBtn).Focus();
    }

    protected override void OnBind()
    {
        BackBtn.Clicked += ViewModel.Back.Execute;
        // Gives the mediator the place from which collected cash flies, which is the popup's own
        // element.
        ViewModel.CashSpawnAnchor.Value = Object.Get<Element>();
        foreach (var product in ViewModel.Products)
        {
            AddProduct(product);
        }
    }

    private void AddProduct(ShopProductViewModel row)
    {
        // Rows are told apart by OfferId, so a second row with the same offer gets no view.
        if (!HasProduct(row))
        {
            _productViews.Add((ShopProductView)ComponentFactory.Build(row, ListParent, useDi: true));
        }
    }

    private bool HasProduct(ShopProductViewModel row) => _productViews.Exists(view => view.ViewModel.OfferId.Value == row.OfferId.Value);
}
