using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;

namespace Skyline.World.LootBoxes;

/// <inheritdoc cref="ILootBoxService"/>
public sealed class LootBoxService : ILootBoxService, ILootBoxStorageRegister
{
    private readonly Dictionary<LootBoxType, ILootBoxStorage> _lootBoxStorages = [];
    private readonly ReactiveProperty<bool> _hasCurrentLootBox = new();
    private ILootBoxStorage? _currentStorage;

    public LootBoxType? CurrentLootBoxType => _currentStorage?.LootBoxType;

    public bool IsCurrentLootBoxFree => _currentStorage?.IsCurrentLootBoxFree ?? false;

    public Cash CurrentLootBoxReward => _currentStorage?.CurrentLootBoxReward ?? new Cash();

    public IReadOnlyReactiveProperty<bool> HasCurrentLootBox => _hasCurrentLootBox;

    public void RegisterLootBoxStorage(ILootBoxStorage storage) => _lootBoxStorages.TryAdd(storage.LootBoxType, storage);

    public void UnregisterLootBoxStorage(ILootBoxStorage storage) => _lootBoxStorages.Remove(storage.LootBoxType);

    public void OpenCurrentLootBox()
    {
        if (_hasCurrentLootBox.Value)
        {
            _hasCurrentLootBox.Value = false;
            _currentStorage!.OpenCurrentLootBox();
        }
    }

    public void SetCurrentLootBox(BaseLootBoxObject lootBox)
    {
        if (_hasCurrentLootBox.Value)
        {
            return;
        }

        _currentStorage = _lootBoxStorages.GetValueOrDefault(lootBox.LootBoxType)
            ?? throw new InvalidOperationException($"LootBoxStorage of type {lootBox.LootBoxType} does not exist");
        _currentStorage.SetCurrentLootBox(lootBox);
        _hasCurrentLootBox.Value = true;
    }

    public void RemoveCurrentLootBox() => _hasCurrentLootBox.Value = false;
}
