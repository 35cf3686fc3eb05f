using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The rewards of one round of days, in the order in which they are claimed.</summary>
public sealed class DailyRewardSetConfig
{
    public required string Id { get; set; }

    public required List<ContentItem> Rewards { get; set; }
}

/// <summary>The rounds of daily rewards, one of which is drawn each time.</summary>
public sealed class DailyRewardSetListConfig : ConfigurationAssetList<DailyRewardSetConfig>;
