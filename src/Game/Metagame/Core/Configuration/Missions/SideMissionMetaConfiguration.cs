/*
 * Answers questions about side missions from the side mission section, which is read through
 * Config at each call.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <inheritdoc cref="ISideMissionMetaConfiguration"/>
public sealed class SideMissionMetaConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ISideMissionMetaConfiguration
{
    public int ShowInterstitialFromCampaignLevel => Config.SideMissionMetaConfig.ShowInterstitialFromCampaignLevel;

    /// <summary>
    /// The caller passes no random service, unlike with the campaign's GetCaseReward, so the
    /// default one is handed on to GetRewards.
    /// </summary>
    public IReadOnlyList<ContentItem> GetCaseReward(int metaGameShownCount) =>
        Config.SideMissionMetaConfig.CaseRewardSet.GetRewards(metaGameShownCount, RandomServiceProvider.GetDefault());
}
