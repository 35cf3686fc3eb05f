/*
 * Shows a row of the cash shop through setters that the view model's bindings feed. Type chooses
 * between the ordinary and the ad layout, and IsCollected chooses the ready or waiting look within
 * the latter. A press of AdsButton goes back through TryShowAds to CashShopPopupViewMediator.
 */
using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Shop;

/// <summary>Shows a product; the free chest is either ready or counts down.</summary>
public sealed class ShopProductView : ComponentViewBase<ShopProductViewModel>
{
    public required Image ProductImage { get; init; }

    public required Label CountText { get; init; }

    /// <summary>
    /// May be absent, in which case the Type setter skips it.
    /// </summary>
    public SceneObject? DefaultRoot { get; init; }

    public required SceneObject AdsRoot { get; init; }

    /// <summary>Part of the ready look, since nothing else keeps the chest shut during its cooldown.</summary>
    public required Button AdsButton { get; init; }

    public required SceneObject AdsNotCollected { get; init; }

    public required SceneObject AdsCollected { get; init; }

    public required Label AdsTimerText { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public ShopProductType Type
    {
        set
        {
            DefaultRoot?.IsActive = value == ShopProductType.Default;
            AdsRoot.IsActive = value == ShopProductType.Ads;
        }
    }

    /// <summary>
    /// Exactly one of the two looks is active after each assignment.
    /// </summary>
    public bool IsCollected
    {
        set
        {
            AdsNotCollected.IsActive = !value;
            AdsCollected.IsActive = value;
        }
    }

    public int Count
    {
        set => CountText.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public Sprite? ProductIcon
    {
        set => ProductImage.Sprite = value;
    }

    public string? AdsTimer
    {
        // The text is null until a countdown has started, and the label then stays empty.
        set => AdsTimerText.Text = value ?? "";
    }

    protected override void OnBind()
    {
        ViewModel.Transform.Value = Object.Get<Element>();
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        // Passes the row along, so that the mediator's single handler knows which product was
        // pressed.
        AdsButton.Clicked += () => ViewModel.TryShowAds.Execute(ViewModel);
    }
}
