/*
 * Gives access to purchases by the game's own id, InAppPurchaseId, which is distinct from the
 * store's InAppProductId.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the products of the platform's store.</summary>
public interface IInAppPurchaseConfiguration
{
    /// <summary>
    /// Translates the game's id into the store's.
    /// </summary>
    InAppProductId GetProductId(InAppPurchaseId inAppPurchaseId);

    InAppPurchase GetPurchase(InAppPurchaseId inAppPurchaseId);

    IReadOnlyList<InAppPurchase> GetAllPurchases();
}
