/*
 * Gives read access to the districts: their ids, how each presents itself and the campaign level
 * that unlocks it.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>Reads the districts of the city.</summary>
public interface IDistrictConfiguration
{
    int GetCampaignLevelRequiredForUnlock(DistrictId districtId);

    IDistrictInfo GetDistrictInfo(DistrictId districtId);

    IReadOnlyList<DistrictId> GetAllDistrictIds();
}
