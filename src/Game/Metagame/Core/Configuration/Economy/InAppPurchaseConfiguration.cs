/*
 * Looks up store purchases in the game configuration by the game's own id. GetProductId goes
 * through GetPurchase, so both share its check for an empty id.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IInAppPurchaseConfiguration"/>
public sealed class InAppPurchaseConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IInAppPurchaseConfiguration
{
    public InAppProductId GetProductId(InAppPurchaseId inAppPurchaseId) => GetPurchase(inAppPurchaseId).ProductId;

    public InAppPurchase GetPurchase(InAppPurchaseId inAppPurchaseId)
    {
        AssertUtils.NotEmpty(inAppPurchaseId, nameof(inAppPurchaseId));
        return Config.GetInAppPurchaseConfig(inAppPurchaseId);
    }

    /// <summary>
    /// Builds a new list on each call, but its items are the configuration's own objects.
    /// </summary>
    public IReadOnlyList<InAppPurchase> GetAllPurchases() => [.. Config.InAppPurchaseSet];
}
