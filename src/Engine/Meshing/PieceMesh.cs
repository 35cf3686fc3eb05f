using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>One LOD of a body piece, with ambient occlusion (0..1) and importance per vertex.</summary>
internal sealed record PieceMesh(
    Vector3[] Positions, Vector3[] Normals, BoneWeights[] Weights, float[] Shades, float[] Importance, int[] Triangles)
{
    /// <summary>Whether normals are split at hard edges.</summary>
    public bool HasHardEdges { get; init; } = true;
}
