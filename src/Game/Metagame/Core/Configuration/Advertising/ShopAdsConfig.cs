using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>The cash shop's case for watching an advertisement.</summary>
public sealed class ShopAdsConfig
{
    /// <summary>Changes nothing: the shop takes the case from its products.</summary>
    public OfferId? Offer { get; set; }

    public int CooldownMinutes { get; set; } = 5;
}
