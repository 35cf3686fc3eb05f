using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>
/// One piece of a body at one level of detail. The shade is how much light its surroundings take from a point, 0..1;
/// the worth is how much it matters that the point is seen well.
/// </summary>
internal sealed record PieceMesh(
    Vector3[] Positions, Vector3[] Normals, BoneWeights[] Weights, float[] Shades, float[] Worths, int[] Triangles)
{
    /// <summary>Whether light breaks at its hard edges.</summary>
    public bool HasEdges { get; init; } = true;
}
