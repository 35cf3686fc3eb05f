using System.Globalization;

namespace Skyline.Ui.Shop;

/// <summary>Shows the cash and the button that opens the shop.</summary>
public sealed class CashPopupView : PopupViewBase<CashPopupViewModel>
{
    public required Label CashLabel { get; init; }

    public required Button CashShopButton { get; init; }

    public required UiAnimator Bump { get; init; }

    public int Cash
    {
        set
        {
            CashLabel.Text = value.ToString(CultureInfo.InvariantCulture);
            if (IsRunning)
            {
                Bump.Play();
            }
        }
    }

    public bool IsAddVisible
    {
        set => CashShopButton.Object.IsActive = value;
    }

    protected override void OnBind() => CashShopButton.Clicked += ViewModel.OpenCashShop.Execute;
}
