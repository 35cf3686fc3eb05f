using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>All products of the platform's store.</summary>
public sealed class InAppPurchaseSetConfig : ConfigurationAssetList<InAppPurchase>;
