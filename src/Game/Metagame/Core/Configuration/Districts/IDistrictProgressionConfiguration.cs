using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>Answers what the numbers of a district's progression mean, and how its screen looks.</summary>
public interface IDistrictProgressionConfiguration : IProgressionConfiguration
{
    IProgressionUnitStandInfo GetUnitStandInfo(DistrictId districtId);

    IDistrictProgressionViewInfo GetViewInfo(DistrictId districtId);
}
