namespace Skyline.Engine.Debugging;

/// <summary>The group in which the debug panel shows an option. On a class, it holds for every member that names none.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Property | AttributeTargets.Method)]
public sealed class DebugCategoryAttribute(string title, int order = 0) : Attribute
{
    public DebugCategory Category { get; } = new(title, order);
}
