/*
 * Displays the cash that CashPopupViewMediator puts into the view model and passes presses of the
 * shop button back as OpenCashShop.
 */
using System.Globalization;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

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
            // A value that arrives while the view is not running only changes the text, without
            // the bump animation.
            if (IsRunning)
            {
                Bump.Play();
            }
        }
    }

    public bool IsAddVisible
    {
        // Switches the button's whole scene object, so a hidden button takes no presses either.
        set => CashShopButton.Object.IsActive = value;
    }

    protected override void OnBind() => CashShopButton.Clicked += ViewModel.OpenCashShop.Execute;
}
