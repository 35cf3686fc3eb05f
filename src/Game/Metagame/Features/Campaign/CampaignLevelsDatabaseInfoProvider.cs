/*
 * Reads the id of the campaign's level collection from the saved game on each access; null means
 * that the state holds none.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ICampaignLevelsDatabaseInfoProvider"/>
public sealed class CampaignLevelsDatabaseInfoProvider(IGameStateStorage gameStateStorage) : ICampaignLevelsDatabaseInfoProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    public string? DatabaseId => _gameStateStorage.Get().LevelsDatabaseId;
}
