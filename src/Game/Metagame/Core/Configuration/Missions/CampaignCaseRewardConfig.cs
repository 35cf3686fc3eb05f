using Skyline.Metagame.Core.Contents;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>The case contents for one round of the case minigame.</summary>
public sealed class CampaignCaseRewardConfig
{
    public required List<ContentItem> Rewards { get; set; }
}

/// <summary>Case contents by round; after the last entry they are random.</summary>
public sealed class CampaignCaseRewardSetConfig : ConfigurationAssetList<CampaignCaseRewardConfig>
{
    /// <summary>New copies of what the cases hold on a showing, counted from 1.</summary>
    public IReadOnlyList<ContentItem> GetRewards(int shownCount, IRandomService randomService)
    {
        var cases = shownCount <= Count ? this[shownCount - 1] : this.SelectRandom(randomService)!;
        return [.. cases.Rewards.Select(reward => reward.Clone())];
    }
}
