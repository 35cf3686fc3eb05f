namespace Skyline.Skills.Graph.Variables;

/// <summary>A value in a skill graph: a constant of one node, or, when shared, a view of the graph's variable of the same name.</summary>
public abstract class SharedVariable
{
    public bool IsShared { get; set; }

    public string Name { get; set; } = "";

    public abstract object? GetValue();

    /// <exception cref="InvalidCastException">The value has another type.</exception>
    public abstract void SetValue(object? obj);

    /// <summary>Sets the own value to its type's default; a link stays.</summary>
    public abstract void Reset();

    /// <summary>Forwards all reads and writes of a shared variable to another one.</summary>
    public abstract void Link(SharedVariable? variable);

    /// <summary>An unlinked copy with the own value.</summary>
    public abstract SharedVariable Clone();
}
