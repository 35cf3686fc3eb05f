using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Accepts a list of units as a whole, or none of them.</summary>
public abstract class AbstractUnitSelectorCondition
{
    public IReadOnlyList<IUnit> SelectAvailable(IReadOnlyList<IUnit>? units) => units is { Count: > 0 } ? OnCheckCondition(units) : [];

    protected abstract IReadOnlyList<IUnit> OnCheckCondition(IReadOnlyList<IUnit> units);
}
