using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>
/// Vertex and index data, shared between renderers and immutable once rendered. Triangles are wound so that Cross(b - a, c - a) points
/// outward.
/// </summary>
public sealed class Mesh
{
    /// <summary>Indices have 16 bits.</summary>
    public const int MaxPoints = 65_536;

    public Mesh(string name, Vector3[] positions, Vector3[] normals, ushort[] indices)
    {
        Name = name;
        Positions = positions;
        Normals = Fits(normals, nameof(Normals));
        Indices = indices;
        Bounds = Bounds.Around(positions);
        if (positions.Length > MaxPoints)
        {
            throw new ArgumentException($"The mesh '{name}' has {positions.Length} points; {MaxPoints} fit.");
        }
    }

    public string Name { get; }

    public Vector3[] Positions { get; }

    public Vector3[] Normals { get; }

    /// <summary>Three for each triangle.</summary>
    public ushort[] Indices { get; }

    /// <summary>Vertex colours; null means white.</summary>
    public Color[]? Colors { get; init => field = Fits(value, nameof(Colors)); }

    public Vector2[]? TextureCoordinates { get; init => field = Fits(value, nameof(TextureCoordinates)); }

    /// <summary>Per-vertex bone weights; null unless the mesh is skinned.</summary>
    public BoneWeights[]? Weights { get; init => field = Fits(value, nameof(Weights)); }

    public Bounds Bounds { get; init; }

    public override string ToString() => Name;

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(values))]
    private T[]? Fits<T>(T[]? values, string what) => values is null || values.Length == Positions.Length
        ? values
        : throw new ArgumentException($"The mesh '{Name}' has {Positions.Length} points but {values.Length} {what}.");
}
