namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds an integer.</summary>
public sealed class IntSharedVariable(int value = default) : GenericSharedVariable<int>(value)
{
    public static implicit operator IntSharedVariable(int value) => new(value);
}
