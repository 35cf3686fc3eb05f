using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Economy;

namespace Skyline.Metagame.Features.Chests;

/// <summary>Opens chests: one chest for what it drops, which the player has yet to take.</summary>
public interface IChestModel
{
    ChestDropResult Open(Inventory inventory, ChestId chestId);

    bool CanOpen(Inventory inventory, ChestId chestId);
}
