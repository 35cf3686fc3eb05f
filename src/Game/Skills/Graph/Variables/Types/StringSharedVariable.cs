/*
 * Turns a text into an unshared constant, and a variable into its current text, which may be null.
 */
namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a text.</summary>
public sealed class StringSharedVariable(string? value = null) : GenericSharedVariable<string?>(value)
{
    public static implicit operator StringSharedVariable(string value) => new(value);

    public static implicit operator string?(StringSharedVariable variable) => variable.Value;
}
