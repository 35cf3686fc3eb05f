using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <summary>A district of the city, which opens at a level of the campaign.</summary>
public sealed class District(
    DistrictState state, IDistrictConfiguration districtConfiguration, ICampaignLevelProvider campaignLevelProvider)
{
    private readonly DistrictState _state = AssertUtils.Required(state);
    private readonly IDistrictConfiguration _districtConfiguration = AssertUtils.Required(districtConfiguration);
    private readonly ICampaignLevelProvider _campaignLevelProvider = AssertUtils.Required(campaignLevelProvider);

    public DistrictId DistrictId => _state.DistrictId;

    public IDistrictInfo DistrictInfo => _districtConfiguration.GetDistrictInfo(DistrictId);

    public bool IsUnlocked => _campaignLevelProvider.CurrentLevel >= _districtConfiguration.GetCampaignLevelRequiredForUnlock(DistrictId);
}
