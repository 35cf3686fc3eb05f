using Skyline.Units.Stats;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>A set of stat operations that is applied and removed as one: additions act first, multiplications last.</summary>
internal sealed class StatModifiers(IReadOnlyList<StatOperationModel> operations)
{
    private readonly UpdateStatsDecorator[] _incrementedDecorators = Build(operations, isMultiplication: false);
    private readonly UpdateStatsDecorator[] _multiplicatedDecorators = Build(operations, isMultiplication: true);

    public void AddTo(IStatsStorageOperations stats)
    {
        Array.ForEach(_incrementedDecorators, stats.AddFirstModificator);
        Array.ForEach(_multiplicatedDecorators, stats.AddLastModificator);
    }

    public void RemoveFrom(IStatsStorageOperations stats)
    {
        Array.ForEach(_incrementedDecorators, stats.RemoveModificator);
        Array.ForEach(_multiplicatedDecorators, stats.RemoveModificator);
    }

    private static UpdateStatsDecorator[] Build(IReadOnlyList<StatOperationModel> operations, bool isMultiplication) =>
    [
        .. operations
            .Where(operation => operation.Operation == StatOperation.Multiplie == isMultiplication)
            .Select(static operation => new UpdateStatsDecorator(operation)),
    ];
}
