using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>An offer as the cash shop shows it.</summary>
public sealed class ShopProductConfig
{
    public required OfferId OfferId { get; set; }

    /// <summary>Changes nothing.</summary>
    public required SpriteAssetId IconId { get; set; }

    public required SpriteAssetId ContentPreviewId { get; set; }
}

/// <summary>The products of the cash shop in their order.</summary>
public sealed class ShopProductSetConfig : ConfigurationAssetList<ShopProductConfig>;
