using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the offer for new players.</summary>
public interface IStarterPackOfferConfiguration
{
    OfferId? OfferId { get; }

    int AvailableDurationHours { get; }

    int AvailableOnLevel { get; }
}
