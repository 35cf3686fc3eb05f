using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A kind of chest and the pack it gives.</summary>
public sealed class ChestConfig
{
    public required ChestId Id { get; set; }

    public required ContentPackId ContentPackId { get; set; }
}

/// <summary>All kinds of chests.</summary>
public sealed class ChestSetConfig : ConfigurationAssetList<ChestConfig>;
