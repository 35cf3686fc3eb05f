using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>A skill granted temporarily for a campaign level.</summary>
public sealed class TrySkillConfig
{
    public int CampaignLevel { get; set; }

    public required SkillId SkillId { get; set; }
}

/// <summary>All skills that are lent, several a level where wanted.</summary>
public sealed class TrySkillSetConfig : ConfigurationAssetList<TrySkillConfig>;
