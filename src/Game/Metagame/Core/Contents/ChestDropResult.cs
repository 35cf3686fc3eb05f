using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>What one opened chest has dropped and the player has not taken yet.</summary>
public sealed class ChestDropResult
{
    private List<ChestDropItem> dropItems = [];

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
        get => dropItems;
        private set
        {
            AssertUtils.NotNull(value, nameof(dropItems));
            dropItems = [.. value];
        }
    }

    public bool IsEmpty => dropItems.Count == 0;

    public ChestDropItem? TakeDropItem(Guid itemId)
    {
        var item = dropItems.Find(candidate => candidate.Id == itemId);
        if (item is not null)
            dropItems.Remove(item);

        return item;
    }

    public IReadOnlyList<ChestDropItem> TakeAllDropItems()
    {
        var taken = dropItems;
        dropItems = [];
        return taken;
    }
}
