using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Finds the districts of the city.</summary>
public interface IDistrictProvider
{
    IReadOnlyList<District> GetAllDistricts();

    District GetDistrict(DistrictId districtId);
}
