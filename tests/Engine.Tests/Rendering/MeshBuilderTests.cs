/*
 * Checks that the triangles of each shape the mesh builder offers are wound to match their
 * normals, since a triangle wound the other way would show its back. The theory runs once per
 * entry in the table of shapes, builds that shape under a transform and walks its index list in
 * threes.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Tests.Rendering;

public class MeshBuilderTests
{
    /// <summary>
    /// A shape added here is tested without further changes, because the names for the theory come
    /// from the keys.
    /// </summary>
    private static readonly Dictionary<string, Action<MeshBuilder>> Shapes = new()
    {
        ["box"] = static b => b.Box(new Vector3(1f, 2f, 3f), new Vector3(2f, 1f, 4f)),
        ["walls"] = static b => b.Walls(Vector3.Zero, Vector3.One),
        ["floor"] = static b => b.Floor(Vector3.Zero, 3f, 2f),
        ["column"] = static b => b.Cylinder(Vector3.Zero, 2f, 1f, 0.5f),
        ["cone"] = static b => b.Cylinder(Vector3.Zero, 2f, 1f, 0f, 7),
        ["ball"] = static b => b.Sphere(Vector3.UnitY, new Vector3(1f, 2f, 3f)),
        ["prism"] = static b => b.Prism((-2f, 0f, 1f), (-2f, 1f, 0.8f), (1f, 1.4f, 0.6f), (2f, 0f, 1f)),
        ["polygon"] = static b => b.Polygon(Vector3.Zero, Vector3.UnitY, Vector3.UnitX),
    };

    public static TheoryData<string> Names => [.. Shapes.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_triangle_faces_the_way_its_normals_point(string shape)
    {
        // Rotated and scaled, as parts of a larger mesh are.
        var builder =
            new MeshBuilder { Transform = Matrix4x4.CreateScale(1.5f) * Matrix4x4.CreateFromQuaternion(Maths.Euler(20f, 130f, 40f)) };
        Shapes[shape](builder);
        var mesh = builder.Build(shape);
        var area = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            // The cross product of two edges gives the side the winding shows, and its length is
            // twice the triangle's area. A triangle without area gives zero and passes.
            var face = Vector3.Cross(mesh.Positions[b] - mesh.Positions[a], mesh.Positions[c] - mesh.Positions[a]);
            var normal = mesh.Normals[a] + mesh.Normals[b] + mesh.Normals[c];
            Assert.True(Vector3.Dot(face, normal) >= -1e-5f, $"triangle {i / 3} shows its back");
            area += face.Length();
        }

        // Keeps an empty or collapsed mesh from passing, as the loop would find no fault with it.
        Assert.True(area > 1f);
    }
}
