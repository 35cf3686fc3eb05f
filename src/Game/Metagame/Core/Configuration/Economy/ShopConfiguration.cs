/*
 * Lists the ids of the offers in the cash shop, in configured order, as a new list on each call.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IShopConfiguration"/>
public sealed class ShopConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IShopConfiguration
{
    public IReadOnlyList<OfferId> GetAllProducts() => [.. Config.ShopProductSet.Select(product => product.OfferId)];
}
