using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Offers;

/// <inheritdoc cref="IOfferService"/>
public sealed class OfferService(
    IGameStateStorage gameStateStorage,
    IOfferConfiguration offerConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    IPriceModel priceModel,
    IResourceModel resourceModel,
    IContentModel contentModel,
    IDateTimeProvider dateTimeProvider) : IOfferService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.Required(offerConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.Required(contentPackConfiguration);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.Required(dateTimeProvider);

    private OfferSet Offers => new(_gameStateStorage.Get().OfferSet, _offerConfiguration, _dateTimeProvider);

    public bool CanBuy(OfferId offerId) =>
        Offers.Find(offerId) is { } offer && _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), offer.Price);

    public void Buy(OfferId offerId)
    {
        var price = Offers.Get(offerId).Price;
        var items = GetContent(offerId);
        var game = new Game(_gameStateStorage.Get());

        _priceModel.PayPrice(game.Inventory, price);
        GrantOrRefund(game, items, price);
        Offers.Accept(offerId);
        _gameStateStorage.Save(game.State);
    }

    public IReadOnlyList<ContentItem> GetContent(OfferId offerId)
    {
        var packId = _offerConfiguration.GetContentPack(offerId);
        return new ContentPack(packId, _contentPackConfiguration, RandomServiceProvider.GetDefault()).DropContent();
    }

    private void GrantOrRefund(Game game, IReadOnlyList<ContentItem> items, IPrice price)
    {
        try
        {
            _contentModel.ApplyContent(game, items.Select(item => item.Content));
        }
        catch
        {
            foreach (var resource in ((ResourcePrice)price).Resources)
            {
                _resourceModel.AddResource(game.Inventory, resource);
            }

            throw;
        }
    }
}
