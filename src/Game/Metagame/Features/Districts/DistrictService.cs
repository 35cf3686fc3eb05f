using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <inheritdoc cref="IDistrictService"/>
public sealed class DistrictService(
    IGameStateStorage gameStateStorage,
    IDistrictProgressionProvider districtProgressionProvider,
    IDistrictConfiguration districtConfiguration) : IDistrictService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IDistrictProgressionProvider _districtProgressionProvider = AssertUtils.Required(districtProgressionProvider);
    private readonly IDistrictConfiguration _districtConfiguration = AssertUtils.Required(districtConfiguration);

    public void RefreshDistricts()
    {
        var gameState = _gameStateStorage.Get();
        var districts = gameState.DistrictSet.Districts;
        foreach (var districtId in _districtConfiguration.GetAllDistrictIds())
        {
            if (!districts.Exists(district => district.DistrictId == districtId))
            {
                districts.Add(new DistrictState { DistrictId = districtId });
            }
        }

        _gameStateStorage.Save(gameState);
    }

    public void RefreshProgressions()
    {
        var gameState = _gameStateStorage.Get();
        var progressions = gameState.DistrictProgressionSet.Districts;
        foreach (var districtId in _districtConfiguration.GetAllDistrictIds())
        {
            if (!progressions.Exists(progression => progression.DistrictId == districtId))
            {
                progressions.Add(new DistrictProgressionState { DistrictId = districtId });
            }
        }

        _gameStateStorage.Save(gameState);
    }

    public void RefreshProgressionCounters()
    {
        foreach (var progression in _districtProgressionProvider.GetAllProgressions())
        {
            progression.RefreshCounters();
        }

        _gameStateStorage.Save(_gameStateStorage.Get());
    }
}
