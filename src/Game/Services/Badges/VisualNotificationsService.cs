using Skyline.Engine.Core.Reactive;

namespace Skyline.Services.Badges;

/// <inheritdoc cref="IVisualNotificationsService"/>
public sealed class VisualNotificationsService : IVisualNotificationsService
{
    private readonly Dictionary<string, ReactiveProperty<int>> _amounts = [];

    public IReadOnlyReactiveProperty<int> GetAmount(string type) => AmountOf(type);

    public void SetAmount(string type, int value) => AmountOf(type).Value = value;

    private ReactiveProperty<int> AmountOf(string type)
    {
        if (!_amounts.TryGetValue(type, out var amount))
        {
            _amounts.Add(type, amount = new ReactiveProperty<int>(0));
        }

        return amount;
    }
}
