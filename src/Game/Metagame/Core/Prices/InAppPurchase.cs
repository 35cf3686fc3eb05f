using Newtonsoft.Json;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Prices;

/// <summary>One entry of the store catalogue.</summary>
public sealed class InAppPurchase
{
    public InAppPurchaseId? Id { get; private set; }

    public InAppPurchaseType Type { get; private set; }

    /// <summary>The price in US dollars, for display.</summary>
    public double PriceUSD { get; private set; }

    public double Discount { get; private set; }

    public InAppProductId ProductId => new(StoreBId);

    [JsonProperty("storeAId", Order = -3)]
    private string? StoreAId { get; set; }

    [JsonProperty("storeBId", Order = -2)]
    private string? StoreBId { get; set; }
}
