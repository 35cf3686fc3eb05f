using System.Numerics;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a 2D vector.</summary>
public sealed class Vector2SharedVariable(Vector2 value = default) : GenericSharedVariable<Vector2>(value)
{
    public static implicit operator Vector2SharedVariable(Vector2 value) => new(value);
}
