/*
 * Reads offers by id, and finds the offer behind a store product.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IOfferConfiguration"/>
public sealed class OfferConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IOfferConfiguration
{
    public bool IsConstant(OfferId offerId) => Config.GetOfferConfig(offerId).IsConstant;

    public IPrice GetPrice(OfferId offerId) => Config.GetOfferConfig(offerId).Price;

    public ContentPackId GetContentPack(OfferId offerId) => Config.GetOfferConfig(offerId).ContentPackId;

    /// <summary>
    /// Goes from product to purchase to offer, because an offer's price names the purchase's id,
    /// not the store's product id. Offers with another kind of price are skipped, and if several
    /// match, the first wins.
    /// </summary>
    public OfferId? FindByInAppProductId(InAppProductId inAppProductId)
    {
        AssertUtils.NotEmpty(inAppProductId, nameof(inAppProductId));

        // Read once, so that both searches use the same configuration object.
        var config = Config;
        var purchase = config.InAppPurchaseSet.FirstOrDefault(purchase => purchase.ProductId == inAppProductId);
        return purchase is null
            ? null
            : config.OfferSet.FirstOrDefault(offer => offer.Price is InAppPurchasePrice price && price.PurchaseId == purchase.Id)?.Id;
    }
}
