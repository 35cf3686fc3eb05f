using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads how the cash shop shows an offer.</summary>
public interface IShopProductConfiguration
{
    SpriteAssetId GetIconId(OfferId offerId);

    SpriteAssetId GetContentPreviewId(OfferId offerId);
}
