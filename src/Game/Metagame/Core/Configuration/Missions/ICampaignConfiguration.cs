using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>Reads the campaign's levels and what comes after them.</summary>
public interface ICampaignConfiguration
{
    string LevelsDatabaseId { get; }

    ChestId GetChestReward(int campaignLevel, bool isBossLevel);

    IPrice GetChestRewardPrice(int campaignLevel, bool isBossLevel);

    IReadOnlyList<SkillId> GetSkillsForTrying(int campaignLevel);

    IReadOnlyList<OfferId> GetOneTimeOffers(int campaignLevel);

    /// <summary>New copies of what the cases hold; the showings of their game are counted from 1.</summary>
    IReadOnlyList<ContentItem> GetCaseReward(int campaignLevel, int metaGameShownCount, bool isBossLevel, IRandomService randomService);
}
