using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>
/// Vertex and index data, shared between renderers and immutable once rendered. Triangles are wound so that Cross(b - a, c - a) points
/// outward.
/// </summary>
public sealed class Mesh
{
    /// <summary>Indices have 16 bits.</summary>
    public const int MaxVertices = 65_536;

    public Mesh(string name, Vector3[] positions, Vector3[] normals, ushort[] indices)
    {
        Name = name;
        Positions = positions;
        Normals = CheckLength(normals, nameof(Normals));
        Indices = indices;
        Bounds = Bounds.FromPoints(positions);
        if (positions.Length > MaxVertices)
        {
            throw new ArgumentException($"The mesh '{name}' has {positions.Length} points; {MaxVertices} fit.");
        }
    }

    public string Name { get; }

    public Vector3[] Positions { get; }

    public Vector3[] Normals { get; }

    /// <summary>Three for each triangle.</summary>
    public ushort[] Indices { get; }

    /// <summary>Vertex colours; null means white.</summary>
    public Color[]? Colors { get; init => field = CheckLength(value, nameof(Colors)); }

    public Vector2[]? TextureCoordinates { get; init => field = CheckLength(value, nameof(TextureCoordinates)); }

    /// <summary>Per-vertex bone weights; null unless the mesh is skinned.</summary>
    public BoneWeights[]? Weights { get; init => field = CheckLength(value, nameof(Weights)); }

    public Bounds Bounds { get; init; }

    public override string ToString() => Name;

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(values))]
    private T[]? CheckLength<T>(T[]? values, string what) => values is null || values.Length == Positions.Length
        ? values
        : throw new ArgumentException($"The mesh '{Name}' has {Positions.Length} points but {values.Length} {what}.");
}
