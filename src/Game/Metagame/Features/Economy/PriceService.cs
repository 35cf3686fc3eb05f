using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IPriceService"/>
public sealed class PriceService(IGameStateStorage gameStateStorage, IPriceModel priceModel) : IPriceService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);

    public bool CanPay(IPrice price) => _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), price);
}
