/*
 * Keeps the count in the CampaignStats of the saved game, not in memory: each increment loads the
 * state, raises the number by one and saves before it returns.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ICampaignStatsProvider"/>
public sealed class CampaignStatsProvider(IGameStateStorage gameStateStorage) : ICampaignStatsProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    public int GetLevelInSession() => _gameStateStorage.Get().CampaignStats.LevelInSession;

    public void IncrementLevelInSession()
    {
        var gameState = _gameStateStorage.Get();
        gameState.CampaignStats.LevelInSession++;
        _gameStateStorage.Save(gameState);
    }
}
