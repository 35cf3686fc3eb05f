namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a flag.</summary>
public sealed class BoolSharedVariable(bool value = default) : GenericSharedVariable<bool>(value)
{
    public static implicit operator BoolSharedVariable(bool value) => new(value);
}
