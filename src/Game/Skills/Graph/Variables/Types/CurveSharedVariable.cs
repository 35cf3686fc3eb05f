using Skyline.Engine.Core.Numerics;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a curve.</summary>
public sealed class CurveSharedVariable(Curve? value = null) : GenericSharedVariable<Curve?>(value)
{
    public static implicit operator CurveSharedVariable(Curve value) => new(value);
}
