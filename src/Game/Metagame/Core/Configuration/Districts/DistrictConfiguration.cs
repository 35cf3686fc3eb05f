using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IDistrictConfiguration"/>
public sealed class DistrictConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IDistrictConfiguration
{
    public int GetCampaignLevelRequiredForUnlock(DistrictId districtId) => District(districtId).CampaignLevelRequiredForUnlock;

    public IDistrictInfo GetDistrictInfo(DistrictId districtId) => District(districtId);

    public IReadOnlyList<DistrictId> GetAllDistrictIds() => [.. Config.DistrictSet.Select(district => district.Id)];

    private DistrictConfig District(DistrictId districtId)
    {
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        return Config.GetDistrictConfig(districtId);
    }
}
