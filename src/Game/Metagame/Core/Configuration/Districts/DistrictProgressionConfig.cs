using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>The progression of a district and the appearance of its screen.</summary>
public sealed class DistrictProgressionConfig : ProgressionConfig
{
    public required ProgressionUnitStandConfig UnitStandConfig { get; set; }

    public required DistrictProgressionViewConfig ViewConfig { get; set; }

    public required DistrictId DistrictId { get; set; }
}

/// <summary>The progressions, one a district.</summary>
public sealed class DistrictProgressionSetConfig : ConfigurationAssetList<DistrictProgressionConfig>;
