using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts.Counters;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Districts;

/// <inheritdoc cref="IDistrictProgressionProvider"/>
public sealed class DistrictProgressionProvider(
    IGameStateStorage gameStateStorage,
    IDistrictProgressionCounterFactory districtProgressionCounterFactory,
    ICampaignLevelProvider campaignLevelProvider,
    IDistrictProgressionConfiguration districtProgressionConfiguration,
    IDistrictConfiguration districtConfiguration,
    IDistrictProgressionConfigProvider districtProgressionConfigProvider,
    ISignalObserver signalObserver) : IDistrictProgressionProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    private List<DistrictProgressionState> States => _gameStateStorage.Get().DistrictProgressionSet.Districts;

    public IReadOnlyList<DistrictProgression> GetAllProgressions() => [.. States.Select(ProgressionOf)];

    public DistrictProgression GetProgression(DistrictId districtId)
    {
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        return ProgressionOf(States.Find(progression => progression.DistrictId == districtId)
            ?? throw new InvalidOperationException($"Can't get district progression for district {districtId}"));
    }

    private DistrictProgression ProgressionOf(DistrictProgressionState state) => new(
        state,
        districtProgressionConfiguration,
        campaignLevelProvider,
        districtProgressionCounterFactory,
        districtConfiguration,
        districtProgressionConfigProvider,
        signalObserver);
}
