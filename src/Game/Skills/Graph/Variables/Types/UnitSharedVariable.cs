using Skyline.Units;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a unit.</summary>
public sealed class UnitSharedVariable(AbstractUnit? value = null) : GenericSharedVariable<AbstractUnit?>(value)
{
    public static implicit operator UnitSharedVariable(AbstractUnit value) => new(value);
}
