using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Webs;

/// <summary>How a cone goes from one look to another.</summary>
public sealed record WebConeAnimationData(WebConeAnimationKeyData Key1, WebConeAnimationKeyData Key2, Curve Curve)
{
    public WebConeAnimationKeyData GetCurrentKey(float share) => Key1.LerpTo(Key2, Curve.Evaluate(share));
}
