using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a damage attribute.</summary>
public sealed class DamageAttributeSharedVariable(DamageAttribute? value = null) : GenericSharedVariable<DamageAttribute?>(value)
{
    public static implicit operator DamageAttributeSharedVariable(DamageAttribute value) => new(value);
}
