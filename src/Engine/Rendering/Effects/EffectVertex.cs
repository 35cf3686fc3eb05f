using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A vertex of an effect's quad, with premultiplied alpha.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct EffectVertex(Vector3 position, Vector2 texel, Color color, float glow)
{
    public readonly Vector3 Position = position;
    public readonly Vector2 Uv = texel;

    /// <summary>With premultiplied alpha, lowering only the alpha makes the blending additive.</summary>
    public readonly Vector4 Color = new(color.R * color.A, color.G * color.A, color.B * color.A, color.A * (1f - glow));
}
