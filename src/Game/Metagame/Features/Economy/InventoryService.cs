using Skyline.Metagame.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IInventoryService"/>
public sealed class InventoryService(IGameStateStorage gameStateStorage, IResourceModel resourceModel) : IInventoryService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);

    private Inventory Inventory => new(_gameStateStorage.Get().Inventory);

    public Cash GetCash() => Inventory.Cash;

    public void AddCash(Cash cash) => Add(AssertUtils.Required(cash));

    public void AddAdTokens(AdToken adTokens) => Add(AssertUtils.Required(adTokens));

    public HeroToken GetHeroTokens() => Inventory.HeroTokens;

    public CharacterShards GetCharacterShards(CharacterId characterId) => Inventory.GetCharacterShards(characterId);

    public CharacterParts GetCharacterParts(CharacterId characterId) => Inventory.GetCharacterParts(characterId);

    public void AddCharacterParts(CharacterParts characterParts) => Add(AssertUtils.Required(characterParts));

    public IReadOnlyList<ChestSet> GetChests() => Inventory.Chests;

    public int GetResourceAmount(IMatchable<IResource> resourceIdentity) =>
        _resourceModel.GetResourceAmount(Inventory, resourceIdentity);

    private void Add(IResource resource)
    {
        var gameState = _gameStateStorage.Get();
        _resourceModel.AddResource(new Inventory(gameState.Inventory), resource);
        _gameStateStorage.Save(gameState);
    }
}
