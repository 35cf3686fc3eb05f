using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;

namespace Skyline.World.LootBoxes;

/// <summary>The box that the player stands at. Type, price and reward go on describing the last box until another is selected.</summary>
public interface ILootBoxService
{
    LootBoxType? CurrentLootBoxType { get; }

    bool IsCurrentLootBoxFree { get; }

    Cash CurrentLootBoxReward { get; }

    IReadOnlyReactiveProperty<bool> HasCurrentLootBox { get; }

    /// <summary>Saves and plays the opening; the caller pays the reward.</summary>
    void OpenCurrentLootBox();

    /// <summary>Ignored while another box is current.</summary>
    void SetCurrentLootBox(BaseLootBoxObject lootBox);

    void RemoveCurrentLootBox();
}
