namespace Skyline.World.LootBoxes;

/// <summary>Where a scene's storages announce themselves; the first of a kind counts.</summary>
public interface ILootBoxStorageRegister
{
    void RegisterLootBoxStorage(ILootBoxStorage storage);

    void UnregisterLootBoxStorage(ILootBoxStorage storage);
}
