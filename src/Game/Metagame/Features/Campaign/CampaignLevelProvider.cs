/*
 * Answers questions about levels from campaign and side mission progress fetched on each access,
 * and keeps no numbers itself.
 */
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ICampaignLevelProvider"/>
public sealed class CampaignLevelProvider(
    ICampaignProgressProvider campaignProgressProvider, ISideMissionProgressProvider sideMissionProgressProvider)
    : ICampaignLevelProvider
{
    private readonly ICampaignProgressProvider _campaignProgressProvider = AssertUtils.Required(campaignProgressProvider);
    private readonly ISideMissionProgressProvider _sideMissionProgressProvider = AssertUtils.Required(sideMissionProgressProvider);

    public int CurrentLevel => _campaignProgressProvider.Get().CurrentLevel;

    public int LevelsCompleted => _campaignProgressProvider.Get().LevelsCompleted;

    /// <summary>
    /// Adds the campaign level being played to the number of completed side missions: level 5 with
    /// 3 side missions gives 8.
    /// </summary>
    public int CurrentCampaignPlusSideLevel => CurrentLevel + _sideMissionProgressProvider.Get().CurrentLevel;
}
