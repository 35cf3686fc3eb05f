using Skyline.Engine.Core.Reactive;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IInventoryDecorator"/>
public sealed class InventoryDecorator(IInventoryService inventoryService) : IInventoryDecorator, INeedInitialize, IDisposable
{
    private readonly IInventoryService _inventoryService = AssertUtils.Required(inventoryService);
    private readonly ReactiveProperty<int> _cash = new(0);
    private readonly DisposableGroup _subscriptions = new();

    public IReadOnlyReactiveProperty<int> Cash => _cash;

    public void Initialize()
    {
        _inventoryService.GetCash().Subscribe(amount => _cash.Value = Math.Min(_cash.Value, amount)).AddTo(_subscriptions);
        Reset();
    }

    public void AddCash(int amount) => _cash.Value += amount;

    public void Reset() => _cash.Value = _inventoryService.GetCash().Amount;

    public void Dispose() => _subscriptions.Dispose();
}
