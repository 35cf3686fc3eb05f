namespace Skyline.Engine.Debugging;

/// <summary>Puts a property or a method without parameters on the debug panel.</summary>
/// <param name="label">Made from the member's name when null.</param>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
public sealed class DebugOptionAttribute(string? label = null, int order = 0) : Attribute
{
    public string? Label { get; } = label;

    public int Order { get; } = order;

    /// <inheritdoc cref="DebugOption.Minimum"/>
    public int Minimum { get; init; } = int.MinValue;

    /// <inheritdoc cref="DebugOption.Step"/>
    public int Step { get; init; } = 1;
}
