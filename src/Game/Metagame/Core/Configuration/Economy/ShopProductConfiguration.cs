using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IShopProductConfiguration"/>
public sealed class ShopProductConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IShopProductConfiguration
{
    public SpriteAssetId GetIconId(OfferId offerId) => Config.GetShopProductConfig(offerId).IconId;

    public SpriteAssetId GetContentPreviewId(OfferId offerId) => Config.GetShopProductConfig(offerId).ContentPreviewId;
}
