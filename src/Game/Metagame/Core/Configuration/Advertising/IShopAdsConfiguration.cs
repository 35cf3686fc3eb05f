using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Reads the cash shop's case for watching an advertisement.</summary>
public interface IShopAdsConfiguration
{
    OfferId? OfferId { get; }

    int CooldownMinutes { get; }
}
