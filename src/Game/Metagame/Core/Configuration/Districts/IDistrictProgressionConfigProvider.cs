using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>Finds the progression of a district.</summary>
public interface IDistrictProgressionConfigProvider
{
    DistrictProgressionConfig Get(DistrictId districtId);
}
