using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing.Effects;

/// <summary>A corner of an effect's quad. Its colour is already multiplied by its opacity.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct EffectPoint(Vector3 position, Vector2 texel, Color color, float glow)
{
    public readonly Vector3 Position = position;
    public readonly Vector2 Texel = texel;

    /// <summary>A glow adds its light to what is behind it; the less opacity is left, the less it covers.</summary>
    public readonly Vector4 Color = new(color.R * color.A, color.G * color.A, color.B * color.A, color.A * (1f - glow));
}
