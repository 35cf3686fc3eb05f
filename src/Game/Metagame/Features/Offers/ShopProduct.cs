using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Offers;

/// <summary>An offer as the shop shows it.</summary>
public sealed class ShopProduct(Offer offer, IShopProductConfiguration shopProductConfiguration)
{
    private readonly Offer _offer = AssertUtils.Required(offer);
    private readonly IShopProductConfiguration _shopProductConfiguration = AssertUtils.Required(shopProductConfiguration);

    public OfferId OfferId => _offer.Id;

    public IPrice Price => _offer.Price;

    public SpriteAssetId IconId => _shopProductConfiguration.GetIconId(OfferId);

    public SpriteAssetId ContentPreviewId => _shopProductConfiguration.GetContentPreviewId(OfferId);
}
