using Skyline.Units;

namespace Skyline.Ai;

/// <summary>The targets that enemies may attack.</summary>
public interface IBotTargetsStorage
{
    event Action<IUnit>? OnTargetRemove;

    event Action<IUnit>? OnTargetAdd;

    IReadOnlyList<IUnit> Targets { get; }

    void Add(IUnit unit);

    void Remove(IUnit unit);

    void Clear();
}
