using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a unit attribute.</summary>
public sealed class UnitAttributeSharedVariable(UnitAttribute? value = null) : GenericSharedVariable<UnitAttribute?>(value)
{
    public static implicit operator UnitAttributeSharedVariable(UnitAttribute value) => new(value);
}
