namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The numbers from which the rewards of campaign levels are computed.</summary>
public sealed class DynamicRewardConfig
{
    /// <summary>The cash of level 1.</summary>
    public int BaseRevenue { get; set; }

    /// <summary>How much the reward grows each time the level's number doubles.</summary>
    public float BaseRevenueMultiplier { get; set; }

    /// <summary>What the small case holds beyond the level's reward.</summary>
    public int CaseBaseRevenue { get; set; }

    public int BossCaseBaseRevenue { get; set; }

    /// <summary>The weights of the small, the double and the triple case.</summary>
    public required int[] BaseCaseDropChance { get; set; }

    /// <summary>The weights of the small and the triple case after a boss.</summary>
    public required int[] BossCaseDropChance { get; set; }
}
