namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds any object.</summary>
public sealed class ObjectSharedVariable(object? value = null) : GenericSharedVariable<object?>(value);
