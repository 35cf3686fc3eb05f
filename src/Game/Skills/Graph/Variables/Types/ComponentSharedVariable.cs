/*
 * Converts a component into a new unshared variable, and a variable back into its current value,
 * read through any link.
 */
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a component.</summary>
public sealed class ComponentSharedVariable(Component? value = null) : GenericSharedVariable<Component?>(value)
{
    public static implicit operator ComponentSharedVariable(Component value) => new(value);

    public static implicit operator Component?(ComponentSharedVariable variable) => variable.Value;
}
