using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Offers;

/// <inheritdoc cref="IStarterPackOfferService"/>
public sealed class StarterPackOfferService(
    IGameStateStorage gameStateStorage,
    IStarterPackOfferConfiguration starterPackOfferConfiguration,
    IOfferConfiguration offerConfiguration,
    IDateTimeProvider dateTimeProvider) : IStarterPackOfferService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IStarterPackOfferConfiguration _starterPackConfiguration = AssertUtils.Required(starterPackOfferConfiguration);

    private OfferSet Offers => new(_gameStateStorage.Get().OfferSet, offerConfiguration, dateTimeProvider);

    private OfferId OfferId => _starterPackConfiguration.OfferId!;

    public bool IsAvailable() => Offers.Find(OfferId) is { IsActive: true } && !Offers.IsAccepted(OfferId);

    public Offer Get() => Offers.Get(OfferId);

    public void TryActivate()
    {
        var gameState = _gameStateStorage.Get();
        if (gameState.CampaignProgress.CurrentLevel < _starterPackConfiguration.AvailableOnLevel || Offers.HasOffer(OfferId))
        {
            return;
        }

        var timer = new TimerState
        {
            StartTime = dateTimeProvider.UtcNow,
            Duration = TimeSpan.FromHours(_starterPackConfiguration.AvailableDurationHours),
        };
        Offers.Add(new Offer(new OfferState { Id = OfferId, Timer = timer }, offerConfiguration, dateTimeProvider));
        _gameStateStorage.Save(gameState);
    }

    public void SetOfferShown()
    {
        Get().MarkForciblyShown();
        _gameStateStorage.Save(_gameStateStorage.Get());
    }
}
