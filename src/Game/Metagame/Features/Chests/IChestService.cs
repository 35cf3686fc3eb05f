using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Chests;

/// <summary>What the player can do with chests.</summary>
public interface IChestService
{
    bool CanOpen(ChestId chestId);

    ChestDropResult Open(ChestId chestId);

    bool HasNotConsumedDropItems();

    IReadOnlyList<ChestDropResult> GetNotConsumedDropItems();

    bool CanConsumeDropItem(ChestId chestId, Guid itemId);

    ChestDropItem ConsumeDropItem(ChestId chestId, Guid itemId);

    /// <summary>Takes all that is left of the chest of this kind that was opened first.</summary>
    IReadOnlyList<ChestDropItem> ConsumeAllDropItems(ChestId chestId);
}
