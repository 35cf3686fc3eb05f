using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Offers;

/// <inheritdoc cref="IShopService"/>
public sealed class ShopService(
    IGameStateStorage gameStateStorage,
    IShopConfiguration shopConfiguration,
    IShopProductConfiguration shopProductConfiguration,
    IOfferConfiguration offerConfiguration,
    IDateTimeProvider dateTimeProvider) : IShopService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IShopConfiguration _shopConfiguration = AssertUtils.Required(shopConfiguration);
    private readonly IShopProductConfiguration _shopProductConfiguration = AssertUtils.Required(shopProductConfiguration);

    public IReadOnlyList<ShopProduct> GetProducts()
    {
        var offers = new OfferSet(_gameStateStorage.Get().OfferSet, offerConfiguration, dateTimeProvider);
        return [.. _shopConfiguration.GetAllProducts().Select(offerId => new ShopProduct(offers.Get(offerId), _shopProductConfiguration))];
    }
}
