namespace Skyline.Ui.Shop;

/// <summary>How a shop product is paid for.</summary>
public enum ShopProductType
{
    Default = 0,

    /// <summary>The free chest, opened by a rewarded ad.</summary>
    Ads = 1,
}
