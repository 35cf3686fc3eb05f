/*
 * Builds a new CampaignProgress around the saved state on each call. The wrapper keeps no progress
 * of its own: what is set through it lands in the state object that the storage returned.
 */
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ICampaignProgressProvider"/>
public sealed class CampaignProgressProvider(IGameStateStorage gameStateStorage, ICampaignConfiguration campaignConfiguration)
    : ICampaignProgressProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICampaignConfiguration _campaignConfiguration = AssertUtils.Required(campaignConfiguration);

    public CampaignProgress Get() => new(_gameStateStorage.Get().CampaignProgress, _campaignConfiguration);
}
