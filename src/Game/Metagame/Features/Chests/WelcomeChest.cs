/*
 * Joins the welcome chest's reward, chosen by the current campaign level, with the saved flag that
 * tells whether it was shown.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <summary>The chest that greets the player.</summary>
public sealed class WelcomeChest(GameState gameState, IChestConfiguration chestConfiguration)
{
    private readonly GameState _gameState = AssertUtils.Required(gameState);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.Required(chestConfiguration);

    public ChestSet Reward => new(_chestConfiguration.GetWelcome(_gameState.CampaignProgress.CurrentLevel), 1);

    /// <summary>
    /// Reads and writes the game state directly, so a change lasts only if the caller then saves
    /// that state.
    /// </summary>
    public bool IsShown
    {
        get => _gameState.IsWelcomeChestShown;
        set => _gameState.IsWelcomeChestShown = value;
    }
}
