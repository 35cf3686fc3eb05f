/*
 * Exchanges hero tokens for one golden chest. GetGoldenChest ties the current campaign progress to
 * the configuration, and CanClaimReward and ClaimReward both take the price from it. The chest
 * goes unopened into the inventory.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <inheritdoc cref="IGoldenChestService"/>
public sealed class GoldenChestService(
    IGameStateStorage gameStateStorage, IResourceModel resourceModel, IGoldenChestConfiguration goldenChestConfiguration)
    : IGoldenChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly IGoldenChestConfiguration _goldenChestConfiguration = AssertUtils.Required(goldenChestConfiguration);

    public GoldenChest GetGoldenChest() => new(_gameStateStorage.Get().CampaignProgress, _goldenChestConfiguration);

    public bool CanClaimReward() =>
        _resourceModel.CanTakeResource(new Inventory(_gameStateStorage.Get().Inventory), GetGoldenChest().OpenPrice);

    public void ClaimReward()
    {
        var gameState = _gameStateStorage.Get();
        // Wraps the inventory of the state saved below, so both changes end up in that save.
        var inventory = new Inventory(gameState.Inventory);
        var chest = GetGoldenChest();
        // The price is taken first, so if this throws, no chest is added and nothing is saved.
        _resourceModel.TakeResource(inventory, chest.OpenPrice);
        _resourceModel.AddResource(inventory, chest.Reward);
        _gameStateStorage.Save(gameState);
    }
}
