/*
 * Keeps dropped items in the saved state until they are taken, either one by one or a whole chest
 * at a time. Results are added at the end of the list, so its order decides which chest of a kind
 * comes first. Nothing is saved here; callers must store the state.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Chests;

/// <summary>What opened chests have dropped and the player has yet to take.</summary>
public sealed class NotConsumedContent(NotConsumedContentState state)
{
    private readonly NotConsumedContentState _state = AssertUtils.Required(state);

    /// <summary>
    /// Hands out the state's list itself, so later changes show through it.
    /// </summary>
    public IReadOnlyList<ChestDropResult> GetAllChestDropResults => _state.ChestDropResults;

    public IReadOnlyList<ChestDropResult> GetChestDropResults(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId, nameof(chestId));
        // FindAll keeps the list order, on which TakeAllChestDropItems relies.
        return _state.ChestDropResults.FindAll(result => result.ChestId == chestId);
    }

    public bool CanTakeChestDropItem(ChestId chestId, Guid itemId) => FindChestDropResult(chestId, itemId) is not null;

    /// <summary>
    /// Several chests of one kind can wait at once, so the item's id decides which one is meant.
    /// </summary>
    public ChestDropResult? FindChestDropResult(ChestId chestId, Guid itemId) =>
        GetChestDropResults(chestId).FirstOrDefault(result => result.DropItems.Any(item => item.Id == itemId));

    public void AddChestDropResult(ChestDropResult chestDropResult) =>
        _state.ChestDropResults.Add(AssertUtils.Required(chestDropResult));

    public ChestDropItem TakeChestDropItem(ChestId chestId, Guid itemId)
    {
        var result = FindChestDropResult(chestId, itemId)
            ?? throw new InvalidOperationException($"Can't take chest drop item {itemId} from chest {chestId}");

        // Can't be null, as the result was found by this very item id.
        var item = result.TakeDropItem(itemId)!;
        if (result.IsEmpty)
        {
            // An emptied result is dropped, or the player would seem to have a chest left to
            // empty.
            _state.ChestDropResults.Remove(result);
        }

        return item;
    }

    /// <summary>Takes what the chest of this kind that was opened first has dropped.</summary>
    public IReadOnlyList<ChestDropItem> TakeAllChestDropItems(ChestId chestId)
    {
        // With two chests of this kind waiting, one call empties the first and leaves the second.
        if (GetChestDropResults(chestId) is not [var first, ..])
        {
            return [];
        }

        _state.ChestDropResults.Remove(first);
        return first.TakeAllDropItems();
    }
}
