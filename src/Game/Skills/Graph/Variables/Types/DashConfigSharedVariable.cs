/*
 * Lets a dash stand in for a variable and back; assigning a plain dash makes a new variable
 * without name or link.
 */
namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a dash.</summary>
public sealed class DashConfigSharedVariable(DashConfig? value = null) : GenericSharedVariable<DashConfig?>(value)
{
    public static implicit operator DashConfigSharedVariable(DashConfig value) => new(value);

    public static implicit operator DashConfig?(DashConfigSharedVariable variable) => variable.Value;
}
