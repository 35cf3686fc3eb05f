/*
 * Groups the campaign's reward sets, split into regular and boss levels, and picks the chest that
 * applies to a level.
 */
namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>The campaign's levels and what comes after them.</summary>
public sealed class CampaignConfig
{
    public required CampaignChestRewardSetConfig ChestRewardSet { get; set; }

    public required CampaignChestRewardSetConfig BossChestRewardSet { get; set; }

    public required CampaignCaseRewardSetConfig CaseRewardSet { get; set; }

    public required CampaignCaseRewardSetConfig BossCaseRewardSet { get; set; }

    /// <summary>The name of the missions that the campaign plays.</summary>
    public required string LevelsDatabaseId { get; set; }

    /// <summary>
    /// Takes the last entry that starts at or below the level: with entries for 1, 5 and 10, level
    /// 7 gets the entry for 5. This relies on rising order and on a first entry low enough for the
    /// earliest level asked about.
    /// </summary>
    public CampaignChestRewardConfig GetChestRewardConfig(int campaignLevel, bool isBossLevel) =>
        (isBossLevel ? BossChestRewardSet : ChestRewardSet).GetLast(
            reward => reward.CampaignLevel <= campaignLevel,
            isBossLevel ? "for boss campaign level" : "for regular campaign level",
            campaignLevel);
}
