using Skyline.Units;
using Skyline.Utilities;

namespace Skyline.Ai;

/// <inheritdoc cref="IBotTargetsStorage"/>
public sealed class BotTargetsStorage : IBotTargetsStorage
{
    private readonly List<IUnit> _targets = [];

    public event Action<IUnit>? OnTargetRemove;

    public event Action<IUnit>? OnTargetAdd;

    public IReadOnlyList<IUnit> Targets => _targets;

    public void Add(IUnit unit)
    {
        AssertUtils.NotNull(unit, nameof(unit));
        if (!_targets.Contains(unit))
        {
            _targets.Add(unit);
        }

        OnTargetAdd?.Invoke(unit);
    }

    public void Remove(IUnit unit)
    {
        AssertUtils.NotNull(unit, nameof(unit));
        _targets.Remove(unit);
        OnTargetRemove?.Invoke(unit);
    }

    public void Clear() => _targets.Clear();
}
