/*
 * Applies one operation with a fixed operand to the value passed in and remembers no result:
 * Multiplie with 1.5 turns 10 into 15. An undefined operation returns the value unchanged.
 */
namespace Skyline.Units.Stats;

/// <inheritdoc cref="IStatOperationModel"/>
public sealed class StatOperationModel(string statName, float statValue, StatOperation operation) : IStatOperationModel
{
    public string StatName { get; } = statName;

    public StatOperation Operation => operation;

    public float DoOperation(float innerValue) => operation switch
    {
        StatOperation.Plus => innerValue + statValue,
        StatOperation.Minus => innerValue - statValue,
        StatOperation.Multiplie => innerValue * statValue,
        _ => innerValue,
    };
}
