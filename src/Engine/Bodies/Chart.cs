using System.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>
/// A piece of a <see cref="PartMesh"/> laid flat for painting. <see cref="Sources"/> are the points of the mesh, <see cref="Flat"/>
/// their places in metres, starting at zero; the triangles count within the chart.
/// </summary>
internal sealed class Chart(PartMesh mesh, int[] sources, Vector2[] flat, int[] triangles)
{
    public PartMesh Mesh => mesh;

    public int[] Sources => sources;

    public Vector2[] Flat => flat;

    public int[] Triangles => triangles;

    public Vector2 Size { get; } = flat.Aggregate(Vector2.Max);

    /// <summary>How finely it has to be painted: what matters more gets more room, what is covered hardly any.</summary>
    public float Sharpness { get; } = MathF.Pow(sources.Average(s => mesh.Worths[s]), 0.4f);
}
