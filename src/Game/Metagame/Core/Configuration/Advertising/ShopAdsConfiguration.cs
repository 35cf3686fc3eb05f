using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <inheritdoc cref="IShopAdsConfiguration"/>
public sealed class ShopAdsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IShopAdsConfiguration
{
    public OfferId? OfferId => Config.ShopAdsConfig.Offer;

    public int CooldownMinutes => Config.ShopAdsConfig.CooldownMinutes;
}
