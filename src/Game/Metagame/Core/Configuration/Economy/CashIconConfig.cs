using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The icon of cash from an amount on.</summary>
public sealed class CashIconConfig
{
    public int MinAmount { get; set; }

    public required SpriteAssetId IconId { get; set; }
}

/// <summary>The icons of cash in rising order of amount.</summary>
public sealed class CashIconSetConfig : ConfigurationAssetList<CashIconConfig>;
