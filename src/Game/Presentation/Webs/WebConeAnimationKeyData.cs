using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Webs;

/// <summary>The size and the colour of a cone at one moment.</summary>
public readonly record struct WebConeAnimationKeyData(Vector3 Scale, Color Color)
{
    public WebConeAnimationKeyData LerpTo(WebConeAnimationKeyData next, float share)
    {
        share = Math.Clamp(share, 0f, 1f);
        return new WebConeAnimationKeyData(Vector3.Lerp(Scale, next.Scale, share), Color.Lerp(Color, next.Color, share));
    }
}
