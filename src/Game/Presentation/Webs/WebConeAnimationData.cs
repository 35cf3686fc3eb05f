using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Presentation.Webs;

/// <summary>How a cone grows from one size to another.</summary>
public sealed record WebConeAnimationData(Vector3 From, Vector3 To, Curve Curve)
{
    public Vector3 At(float share) => Vector3.Lerp(From, To, Math.Clamp(Curve.Evaluate(share), 0f, 1f));
}
