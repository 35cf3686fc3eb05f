using System.Numerics;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a point or a direction.</summary>
public sealed class Vector3SharedVariable(Vector3 value = default) : GenericSharedVariable<Vector3>(value)
{
    public static implicit operator Vector3SharedVariable(Vector3 value) => new(value);
}
