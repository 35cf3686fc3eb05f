/*
 * Holds the drops of one chest in a private list that shrinks as items are taken, singly by Guid
 * or all together, until IsEmpty turns true.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>What one opened chest has dropped and the player has not taken yet.</summary>
public sealed class ChestDropResult
{
    private List<ChestDropItem> _dropItems = [];

    public ChestDropResult(ChestId chestId, IEnumerable<ChestDropItem> dropItems)
    {
        AssertUtils.NotEmpty(chestId, nameof(chestId));
        ChestId = chestId;
        DropItems = dropItems;
    }

    private ChestDropResult() => ChestId = null!;

    public ChestId ChestId { get; private set; }

    public IEnumerable<ChestDropItem> DropItems
    {
        get => _dropItems;
        private set
        {
            AssertUtils.NotNull(value, "dropItems");
            // Copies the sequence, so later changes to the caller's collection don't reach this
            // result.
            _dropItems = [.. value];
        }
    }

    public bool IsEmpty => _dropItems.Count == 0;

    public ChestDropItem? TakeDropItem(Guid itemId)
    {
        var item = _dropItems.Find(candidate => candidate.Id == itemId);
        if (item is not null)
        {
            _dropItems.Remove(item);
        }

        // Null means that the id is unknown or was already taken.
        return item;
    }

    public IReadOnlyList<ChestDropItem> TakeAllDropItems()
    {
        var taken = _dropItems;
        // A new list, not Clear, because the old one now belongs to the caller.
        _dropItems = [];
        return taken;
    }
}
