/*
 * Copies two sprites and an amount from its view model into the controls. Data flows only in this
 * direction, and the amount is written in the invariant culture, so 1500 appears as "1500"
 * whatever the language.
 */
using System.Globalization;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>Shows a product's preview with the icon and amount of what it holds.</summary>
public sealed class ShopProductContentView : ComponentViewBase<ShopProductContentViewModel>
{
    public required Image PreviewImage { get; init; }

    public required Image ProductImage { get; init; }

    public required Label CountText { get; init; }

    public Sprite? ContentPreview
    {
        set => PreviewImage.Sprite = value;
    }

    public Sprite? ProductIcon
    {
        set => ProductImage.Sprite = value;
    }

    public int ProductCount
    {
        set => CountText.Text = value.ToString(CultureInfo.InvariantCulture);
    }
}
