using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <inheritdoc cref="IDistrictProvider"/>
public sealed class DistrictProvider(
    IGameStateStorage gameStateStorage, ICampaignLevelProvider campaignLevelProvider, IDistrictConfiguration districtConfiguration)
    : IDistrictProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICampaignLevelProvider _campaignLevelProvider = AssertUtils.Required(campaignLevelProvider);
    private readonly IDistrictConfiguration _districtConfiguration = AssertUtils.Required(districtConfiguration);

    public IReadOnlyList<District> GetAllDistricts() => [.. _gameStateStorage.Get().DistrictSet.Districts.Select(DistrictOf)];

    public District GetDistrict(DistrictId districtId)
    {
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        var state = _gameStateStorage.Get().DistrictSet.Districts.Find(district => district.DistrictId == districtId)
            ?? throw new InvalidOperationException($"Can't get district with id {districtId}");
        return DistrictOf(state);
    }

    private District DistrictOf(DistrictState state) => new(state, _districtConfiguration, _campaignLevelProvider);
}
