/*
 * Stores a typed value, or passes reads and writes on to the variable it is linked to. Value is
 * the one gate for this: GetValue and SetValue go through it, while Reset and Clone work on the
 * own field.
 */
namespace Skyline.Skills.Graph.Variables;

/// <summary>A <see cref="SharedVariable"/> of one type, read and written without boxing.</summary>
public abstract class GenericSharedVariable<T>(T initial) : SharedVariable
{
    private T _value = initial;
    private SharedVariable? _link;

    public T Value
    {
        get => _link switch
        {
            null => _value,
            GenericSharedVariable<T> typed => typed.Value,
            _ => (T)_link.GetValue()!,
        };
        set
        {
            switch (_link)
            {
                case null:
                    _value = value;
                    break;
                // Same type on both sides: the value goes straight through, and a chain of links
                // is followed step by step.
                case GenericSharedVariable<T> typed:
                    typed.Value = value;
                    break;
                default:
                    _link.SetValue(value);
                    break;
            }
        }
    }

    public override object? GetValue() => Value;

    public override void SetValue(object? obj) => Value = obj is null ? default! : (T)obj;

    /// <summary>
    /// Writes the field, not Value, so a linked variable keeps its content.
    /// </summary>
    public override void Reset() => _value = default!;

    public override void Link(SharedVariable? variable)
    {
        if (variable is not null && variable != this && IsShared)
        {
            _link = variable;
        }
    }

    public override SharedVariable Clone()
    {
        var clone = (GenericSharedVariable<T>)MemberwiseClone();
        // MemberwiseClone also copies the link; without this line the copy would still write into
        // the linked variable.
        clone._link = null;
        return clone;
    }

    public override string ToString() => Value?.ToString() ?? "(null)";
}
