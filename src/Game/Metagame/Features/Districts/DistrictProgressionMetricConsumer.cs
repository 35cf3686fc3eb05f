using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Counts toward the progressions of the districts that are open.</summary>
public sealed class DistrictProgressionMetricConsumer(
    IGameStateStorage gameStateStorage, IDistrictProvider districtProvider, IDistrictProgressionProvider districtProgressionProvider)
    : IGameMetricConsumer
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IDistrictProvider _districtProvider = AssertUtils.Required(districtProvider);
    private readonly IDistrictProgressionProvider _districtProgressionProvider = AssertUtils.Required(districtProgressionProvider);

    public void ConsumeMetric(IGameMetric gameMetric)
    {
        foreach (var progression in _districtProgressionProvider.GetAllProgressions())
        {
            if (_districtProvider.GetDistrict(progression.DistrictId).IsUnlocked && progression.ConsumeMetric(gameMetric))
            {
                _gameStateStorage.Save(_gameStateStorage.Get());
            }
        }
    }
}
