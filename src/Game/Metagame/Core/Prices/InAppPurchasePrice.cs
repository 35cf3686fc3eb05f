/*
 * Refers to a store purchase by its id; a price without an id is the zero price.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Prices;

/// <summary>A price paid with real money through the platform's store.</summary>
public sealed class InAppPurchasePrice : IPrice
{
    public static readonly InAppPurchasePrice Zero = new();

    public InAppPurchasePrice(InAppPurchaseId purchaseId)
    {
        AssertUtils.NotEmpty(purchaseId, nameof(purchaseId));
        PurchaseId = purchaseId;
    }

    /// <summary>
    /// Serves Zero and the serializer, which both need an instance before or without an id.
    /// </summary>
    private InAppPurchasePrice()
    {
    }

    public InAppPurchaseId? PurchaseId { get; private set; }

    public bool IsZero => PurchaseId == null;
}
