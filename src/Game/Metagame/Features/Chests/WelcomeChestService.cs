/*
 * Adds the welcome chest to the inventory and records that it was shown. These are two separate
 * calls, and neither checks or triggers the other, so the caller decides when each happens.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <inheritdoc cref="IWelcomeChestService"/>
public sealed class WelcomeChestService(
    IGameStateStorage gameStateStorage, IResourceModel resourceModel, IChestConfiguration chestConfiguration) : IWelcomeChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.Required(chestConfiguration);

    public WelcomeChest GetWelcomeChest() => new(_gameStateStorage.Get(), _chestConfiguration);

    public void AddWelcomeChest()
    {
        var gameState = _gameStateStorage.Get();
        // The chest is added unopened, at the level the campaign has now.
        _resourceModel.AddResource(new Inventory(gameState.Inventory), GetWelcomeChest().Reward);
        _gameStateStorage.Save(gameState);
    }

    public void SetWelcomeChestShown()
    {
        // The wrapper is new, but its setter writes to the state from the storage, which the next
        // line saves.
        GetWelcomeChest().IsShown = true;
        _gameStateStorage.Save(_gameStateStorage.Get());
    }
}
