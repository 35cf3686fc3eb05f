using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>What an enemy is like from a campaign level on.</summary>
public sealed class EnemyStatsConfig
{
    public int CampaignLevel { get; set; }

    public int EnemyLevel { get; set; }

    public List<Stat> Stats { get; set; } = [];
}
