using Skyline.Metagame.Core.Contents;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>What the cases hold on one showing of their game.</summary>
public sealed class CampaignCaseRewardConfig
{
    public required List<ContentItem> Rewards { get; set; }
}

/// <summary>The cases by how often their game was shown; after the last one they come at random.</summary>
public sealed class CampaignCaseRewardSetConfig : ConfigurationAssetList<CampaignCaseRewardConfig>
{
    /// <summary>New copies of what the cases hold on a showing, counted from 1.</summary>
    public IReadOnlyList<ContentItem> GetRewards(int shownCount, IRandomService randomService)
    {
        var cases = shownCount <= Count ? this[shownCount - 1] : this.SelectRandom(randomService)!;
        return [.. cases.Rewards.Select(reward => reward.Clone())];
    }
}
