using System.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>
/// A UV island of a <see cref="PieceMesh"/>. <see cref="Sources"/> are its vertex indices in the mesh, <see cref="Flat"/> their 2D
/// positions in metres from zero; triangle indices are local to the chart.
/// </summary>
internal sealed class UvChart(PieceMesh mesh, int[] sources, Vector2[] flat, int[] triangles)
{
    /// <summary>Cosine of the angle beyond which a chart border is a hard edge.</summary>
    private const float Edge = 0.78f;

    public PieceMesh Mesh => mesh;

    public int[] Sources => sources;

    public Vector2[] Flat => flat;

    public int[] Triangles => triangles;

    /// <summary>Vertex normals: smooth across chart borders, except at hard edges such as hems and rims.</summary>
    public Vector3[] Normals { get; } = EdgedNormals(mesh, sources, triangles);

    public Vector2 Size { get; } = flat.Aggregate(Vector2.Max);

    /// <summary>Relative texture resolution: important areas get more, covered ones hardly any.</summary>
    public float TexelDensity { get; } = MathF.Pow(sources.Average(s => mesh.Importance[s]), 0.4f);

    private static Vector3[] EdgedNormals(PieceMesh mesh, int[] sources, int[] triangles)
    {
        var normals = new Vector3[sources.Length];
        for (var t = 0; t < triangles.Length; t += 3)
        {
            var cross = Triangle.Cross(
                mesh.Positions[sources[triangles[t]]],
                mesh.Positions[sources[triangles[t + 1]]],
                mesh.Positions[sources[triangles[t + 2]]]);
            for (var i = 0; i < 3; i++)
            {
                normals[triangles[t + i]] += cross;
            }
        }

        for (var i = 0; i < normals.Length; i++)
        {
            var smooth = mesh.Normals[sources[i]];
            var own = normals[i] == Vector3.Zero ? smooth : Vector3.Normalize(normals[i]);
            normals[i] = mesh.HasHardEdges && Vector3.Dot(smooth, own) < Edge ? own : smooth;
        }

        return normals;
    }
}
