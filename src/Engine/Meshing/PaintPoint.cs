using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A surface point in the rest pose during texture baking. Texel is the texel size in metres, for antialiasing.</summary>
public readonly record struct PaintPoint(Vector3 Position, Vector3 Normal, float Texel)
{
    /// <summary>Antialiased coverage, 0..1, from a signed distance (negative inside).</summary>
    public float Coverage(float distance) => Math.Clamp(0.5f - distance / Texel, 0f, 1f);

    /// <summary>Lays a colour over another one where the distance is negative.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Color Over(Color under, Color color, float distance) => Color.Lerp(under, color, Coverage(distance) * color.A).WithAlpha(1f);
}
