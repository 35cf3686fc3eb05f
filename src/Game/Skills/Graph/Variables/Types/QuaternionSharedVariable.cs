using System.Numerics;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a rotation.</summary>
public sealed class QuaternionSharedVariable(Quaternion value = default) : GenericSharedVariable<Quaternion>(value)
{
    public static implicit operator QuaternionSharedVariable(Quaternion value) => new(value);
}
