using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>One LOD of a body piece, with ambient occlusion (0..1) and importance per vertex.</summary>
internal sealed record PieceMesh(
    Vector3[] Positions, Vector3[] Normals, BoneWeights[] Weights, float[] Shades, float[] Worths, int[] Triangles)
{
    /// <summary>Whether normals are split at hard edges.</summary>
    public bool HasEdges { get; init; } = true;
}
