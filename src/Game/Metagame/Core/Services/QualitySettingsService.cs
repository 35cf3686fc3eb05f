/*
 * Settles the graphics quality in a fixed order: a level saved by SetQualityLevel wins, then
 * Medium if quality control is off, then Low on a device short of memory, and last the
 * configuration's choice for the performance score.
 */
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Services;

/// <inheritdoc cref="IQualitySettingsService"/>
public sealed class QualitySettingsService(
    IGameStateStorage gameStateStorage, IQualitySettingsConfiguration qualitySettingsConfiguration) : IQualitySettingsService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IQualitySettingsConfiguration _configuration = AssertUtils.Required(qualitySettingsConfiguration);

    public QualityLevel GetQualityLevel(float performanceScore, int systemMemorySize)
    {
        // Checking for a state first lets the quality be asked for before there is a saved game.
        if (_gameStateStorage.IsStateExists && _gameStateStorage.Get().QualityLevel is { } chosen)
        {
            return chosen;
        }

        if (!_configuration.IsQualityLevelControlEnabled)
        {
            return QualityLevel.Medium;
        }

        // The comparison is strict: a device with exactly the threshold amount is not forced to
        // Low.
        var isShortOfMemory = _configuration.IsForceLowQualityForRAMThresholdEnabled
            && systemMemorySize < _configuration.ForceLowQualityForRamThreshold;
        return isShortOfMemory ? QualityLevel.Low : _configuration.GetQualityLevel(performanceScore);
    }

    public void SetQualityLevel(QualityLevel qualityLevel)
    {
        var gameState = _gameStateStorage.Get();
        gameState.QualityLevel = qualityLevel;
        _gameStateStorage.Save(gameState);
    }
}
