using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>One district of the city.</summary>
public sealed class DistrictConfig : IDistrictInfo
{
    public required DistrictId Id { get; set; }

    public int CampaignLevelRequiredForUnlock { get; set; }

    public Color FontColor { get; set; }

    public required LocalizationId LocalizedNameKey { get; set; }

    public required SpriteAssetId ActiveIconId { get; set; }

    public required SpriteAssetId DisableIconId { get; set; }

    public required SpriteAssetId GlowIconId { get; set; }
}

/// <summary>All districts.</summary>
public sealed class DistrictSetConfig : ConfigurationAssetList<DistrictConfig>;
