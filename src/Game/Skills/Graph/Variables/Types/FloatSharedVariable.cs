/*
 * Lets numbers and variables mix in expressions: a number becomes an unshared constant, and a
 * variable yields its current value.
 */
namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a number.</summary>
public sealed class FloatSharedVariable(float value = default) : GenericSharedVariable<float>(value)
{
    public static implicit operator FloatSharedVariable(float value) => new(value);

    public static implicit operator float(FloatSharedVariable variable) => variable.Value;
}
