/*
 * Answers what the campaign offers after a level: chests, skills to try, one-time offers and the
 * contents of cases. Chests, skills and offers are looked up in the configuration by campaign
 * level. Case contents have two sources, and a feature switch decides at each call whether the
 * dynamic rewards or the configured sets supply them.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <inheritdoc cref="ICampaignConfiguration"/>
public sealed class CampaignConfiguration : ConfigurationView, ICampaignConfiguration
{
    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration;
    private readonly IDynamicRewardConfiguration _dynamicRewardConfiguration;

    public CampaignConfiguration(
        IGameConfigProvider gameConfigProvider,
        IGameFeaturesConfiguration gameFeaturesConfiguration,
        IDynamicRewardConfiguration dynamicRewardConfiguration)
        : base(gameConfigProvider)
    {
        AssertUtils.NotNull(gameFeaturesConfiguration, nameof(gameFeaturesConfiguration));
        AssertUtils.NotNull(dynamicRewardConfiguration, nameof(dynamicRewardConfiguration));
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
        _dynamicRewardConfiguration = dynamicRewardConfiguration;
    }

    public string LevelsDatabaseId => Config.Campaign.LevelsDatabaseId;

    public ChestId GetChestReward(int campaignLevel, bool isBossLevel) =>
        Config.Campaign.GetChestRewardConfig(campaignLevel, isBossLevel).ChestId;

    /// <summary>
    /// Uses the same lookup as GetChestReward, so equal arguments give the price of that very
    /// chest.
    /// </summary>
    public IPrice GetChestRewardPrice(int campaignLevel, bool isBossLevel) =>
        Config.Campaign.GetChestRewardConfig(campaignLevel, isBossLevel).Price;

    public IReadOnlyList<SkillId> GetSkillsForTrying(int campaignLevel) =>
        [.. Config.GetTrySkillConfigs(campaignLevel).Select(skill => skill.SkillId)];

    public IReadOnlyList<OfferId> GetOneTimeOffers(int campaignLevel) =>
        [.. Config.GetOneTimeOfferConfigs(campaignLevel).Select(offer => offer.OfferId)];

    /// <summary>
    /// The level matters only to dynamic rewards; the configured sets go by how often the minigame
    /// was shown.
    /// </summary>
    public IReadOnlyList<ContentItem> GetCaseReward(
        int campaignLevel, int metaGameShownCount, bool isBossLevel, IRandomService randomService)
    {
        // The count starts at 1 and includes the current showing; 0 would become index -1 in the
        // configured sets.
        AssertUtils.IsValidArg(metaGameShownCount > 0, nameof(metaGameShownCount));

        if (_gameFeaturesConfiguration.IsDynamicCasesRewardEnabled)
        {
            return _dynamicRewardConfiguration.GetCasesReward(campaignLevel, isBossLevel, randomService);
        }

        var campaign = Config.Campaign;
        // With three configured rounds, showing 3 gets the third entry and showing 4 a random one.
        // The items are clones, so the caller may change them.
        return (isBossLevel ? campaign.BossCaseRewardSet : campaign.CaseRewardSet).GetRewards(metaGameShownCount, randomService);
    }
}
