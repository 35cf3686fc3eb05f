using Skyline.Combat.Damage;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a damage record.</summary>
public sealed class DamageSharedVariable(DamageObject? value = null) : GenericSharedVariable<DamageObject?>(value)
{
    public static implicit operator DamageSharedVariable(DamageObject value) => new(value);
}
