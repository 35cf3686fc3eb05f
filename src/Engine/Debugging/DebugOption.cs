namespace Skyline.Engine.Debugging;

/// <summary>One row of the debug panel: a button, a value to read, or a value to edit.</summary>
public sealed class DebugOption(string label, DebugCategory category, int order = 0)
{
    public string Label { get; } = label;

    public DebugCategory Category { get; } = category;

    public int Order { get; } = order;

    /// <summary>Makes the option a button.</summary>
    public Action? Press { get; init; }

    /// <summary>The type of the value picks the editor: toggle, number field or picker.</summary>
    public Func<object?>? Get { get; init; }

    /// <summary>Null for a value that is only shown.</summary>
    public Action<object>? Set { get; init; }

    /// <summary>What a picker offers; an enumeration needs none.</summary>
    public IReadOnlyList<object>? Choices { get; init; }

    /// <summary>The least whole number that can be entered.</summary>
    public int Minimum { get; init; } = int.MinValue;

    /// <summary>What the plus and minus buttons of a whole number add.</summary>
    public int Step { get; init; } = 1;
}
