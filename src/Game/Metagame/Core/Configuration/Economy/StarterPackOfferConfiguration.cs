using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IStarterPackOfferConfiguration"/>
public sealed class StarterPackOfferConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IStarterPackOfferConfiguration
{
    public OfferId? OfferId => Config.StarterPackOffer.Offer;

    public int AvailableDurationHours => Config.StarterPackOffer.AvailableDurationHours;

    public int AvailableOnLevel => Config.StarterPackOffer.AvailableOnLevel;
}
