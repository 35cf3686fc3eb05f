using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.World.LootBoxes;

/// <summary>A scene's chests; the first few that the player opens are always free.</summary>
public sealed class ChestLootBoxStorage : LootBoxStorage
{
    public override LootBoxType LootBoxType => LootBoxType.Chest;

    protected override bool IsLootBoxesFree => Progress.Count < Configuration.FreeLootBoxesCount;

    protected override string OpenedEventName => "LocationLootboxOpened";

    protected override Dictionary<string, List<int>> OpenedIn(LootBoxProgressState state) => state.OpenedChest;

    protected override IReadOnlyList<LootBoxObjectConfig> BoxesOf(LootBoxStorageConfig scene) => scene.Chests;
}
