using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;

namespace Skyline.World.LootBoxes;

/// <summary>A scene's boxes of one kind.</summary>
public interface ILootBoxStorage
{
    LootBoxType LootBoxType { get; }

    bool IsCurrentLootBoxFree { get; }

    Cash CurrentLootBoxReward { get; }

    void SetCurrentLootBox(BaseLootBoxObject lootBox);

    void OpenCurrentLootBox();
}
