using Skyline.Units;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a list of units.</summary>
public sealed class UnitListSharedVariable(List<AbstractUnit>? value = null) : GenericSharedVariable<List<AbstractUnit>?>(value)
{
    public static implicit operator UnitListSharedVariable(List<AbstractUnit> value) => new(value);
}
