using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>How a set of enemy types scales with the campaign.</summary>
public sealed class EnemyConfig
{
    /// <summary>The kinds that share these numbers; a kind stands in one table only.</summary>
    public List<UnitId> Units { get; set; } = [];

    /// <summary>The steps in rising order of campaign level.</summary>
    public List<EnemyStatsConfig> StatSet { get; set; } = [];

    public EnemyStatsConfig GetEnemyStatsConfig(int campaignLevel) =>
        StatSet.GetLast(step => step.CampaignLevel <= campaignLevel, "for campaign level", campaignLevel);
}

/// <summary>The numbers of all enemies.</summary>
public sealed class EnemySetConfig : ConfigurationAssetList<EnemyConfig>;
