/*
 * Opens chests and grants their drops in two separate steps. Open stores the drops as not consumed
 * content, and the consume methods later take them out and pass them to Grant, which applies and
 * saves them. Each changing method works on one Game from start to end, so the state it saves is
 * the one it changed.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <inheritdoc cref="IChestService"/>
public sealed class ChestService(IGameStateStorage gameStateStorage, IChestModel chestModel, IContentModel contentModel) : IChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IChestModel _chestModel = AssertUtils.Required(chestModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);

    /// <summary>
    /// Builds a new Game on each read, so methods that change something keep it in a local.
    /// </summary>
    private Game Game => new(_gameStateStorage.Get());

    public bool CanOpen(ChestId chestId) => _chestModel.CanOpen(Game.Inventory, chestId);

    public ChestDropResult Open(ChestId chestId)
    {
        var game = Game;
        var result = _chestModel.Open(game.Inventory, chestId);
        // Added before the save, so the spent chest and its drops are stored together.
        game.NotConsumedContent.AddChestDropResult(result);
        _gameStateStorage.Save(game.State);
        return result;
    }

    public bool HasNotConsumedDropItems() => GetNotConsumedDropItems().Count > 0;

    public IReadOnlyList<ChestDropResult> GetNotConsumedDropItems() => Game.NotConsumedContent.GetAllChestDropResults;

    public bool CanConsumeDropItem(ChestId chestId, Guid itemId) => Game.NotConsumedContent.CanTakeChestDropItem(chestId, itemId);

    public ChestDropItem ConsumeDropItem(ChestId chestId, Guid itemId)
    {
        var game = Game;
        // Throws if no chest of this kind holds the item, before anything is granted.
        var item = game.NotConsumedContent.TakeChestDropItem(chestId, itemId);
        Grant(game, chestId, [item]);
        return item;
    }

    public IReadOnlyList<ChestDropItem> ConsumeAllDropItems(ChestId chestId)
    {
        var game = Game;
        // Gives an empty list if no such chest is waiting; Grant then applies nothing but still
        // saves.
        var items = game.NotConsumedContent.TakeAllChestDropItems(chestId);
        Grant(game, chestId, items);
        return items;
    }

    private void Grant(Game game, ChestId chestId, IReadOnlyList<ChestDropItem> items)
    {
        // Counts only items whose grant has returned. If the second of three throws, this is 1,
        // and Skip(1) puts the second and third back.
        var granted = 0;
        try
        {
            foreach (var item in items)
            {
                _contentModel.ApplyContent(game, item.ContentItem.Content);
                granted++;
            }
        }
        catch
        {
            // What can't be granted waits in the chest.
            game.NotConsumedContent.AddChestDropResult(new ChestDropResult(chestId, items.Skip(granted)));
            // Rethrown, so the save below isn't reached and the caller learns of the failure.
            throw;
        }

        _gameStateStorage.Save(game.State);
    }
}
