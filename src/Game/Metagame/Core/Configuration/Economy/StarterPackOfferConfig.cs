using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The offer for new players.</summary>
public sealed class StarterPackOfferConfig
{
    public OfferId? Offer { get; set; }

    public int AvailableOnLevel { get; set; } = 1;

    public int AvailableDurationHours { get; set; } = 24;
}
