using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>A point of a resting body that is being painted. The texel is its breadth in metres, which softens borders.</summary>
public readonly record struct PaintPoint(Vector3 Position, Vector3 Normal, float Texel)
{
    /// <summary>How much of the texel lies inside a border, 0..1, from the distance to it (negative inside).</summary>
    public float Inside(float distance) => Math.Clamp(0.5f - distance / Texel, 0f, 1f);

    /// <summary>Lays a colour over another one where the distance is negative.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Color Over(Color under, Color color, float distance) => Color.Lerp(under, color, Inside(distance) * color.A).WithAlpha(1f);
}
