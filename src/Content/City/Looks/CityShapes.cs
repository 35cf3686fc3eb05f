using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Shared unit-size meshes and mesh builder helpers.</summary>
internal static class CityShapes
{
    /// <summary>The part of a roof's width that lies inside its rim.</summary>
    public const float RoofInside = 0.94f;

    /// <summary>A band around a house, dark below and open in its middle, where the camera may stand.</summary>
    public static Mesh Ledge() => new MeshBuilder().Walls(Vector3.Zero, Vector3.One).Rim(0.95f, isTop: true).Rim(0.95f, isTop: false)
        .Build("Ledge").WithVertexColors(static (_, normal, color) => color * (normal.Y < 0f ? 0.6f : 0.88f));

    /// <summary>The piers between the bays of a wall of unit size that stands on the origin; each takes a share of a bay.</summary>
    public static Mesh Piers(int bays, float share)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i <= bays; i++)
        {
            var (left, right) = (MathF.Max(0f, (i - share * 0.5f) / bays) - 0.5f, MathF.Min(1f, (i + share * 0.5f) / bays) - 0.5f);
            Face(new Vector3(left, 0f, 0f), new Vector3(left, 0f, 1f), 0.62f);
            Face(new Vector3(left, 0f, 1f), new Vector3(right, 0f, 1f), 0.83f);
            Face(new Vector3(right, 0f, 1f), new Vector3(right, 0f, 0f), 0.62f);
        }

        return builder.Build("Piers");

        void Face(Vector3 from, Vector3 to, float tone)
        {
            builder.Color = Color.White * tone;
            builder.Polygon(from, to, to + Vector3.UnitY, from + Vector3.UnitY);
        }
    }

    /// <summary>A box with its sides darker than its top.</summary>
    public static Mesh Kerb() => MeshBuilder.UnitBox().WithVertexColors(static (_, normal, color) => normal.Y > 0f ? color : color * 0.68f);

    /// <summary>Recolours each vertex of a new mesh from its position, normal and previous colour.</summary>
    public static Mesh WithVertexColors(this Mesh mesh, Func<Vector3, Vector3, Color, Color> paint)
    {
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            mesh.Colors![i] = paint(mesh.Positions[i], mesh.Normals[i], mesh.Colors[i]);
        }

        return mesh;
    }

    /// <summary>A square beam from one point to another.</summary>
    public static MeshBuilder Bar(this MeshBuilder builder, Vector3 from, Vector3 to, float thickness)
    {
        var (offset, before) = (to - from, builder.Transform);
        builder.Transform = Matrix4x4.CreateScale(thickness, thickness, offset.Length())
            * Matrix4x4.CreateFromQuaternion(Maths.LookRotation(offset)) * Matrix4x4.CreateTranslation((from + to) * 0.5f) * before;
        builder.Box(Vector3.Zero, Vector3.One).Transform = before;
        return builder;
    }

    /// <summary>A double-sided flat polygon.</summary>
    public static MeshBuilder DoubleSidedPolygon(this MeshBuilder builder, params Vector3[] corners) =>
        builder.Polygon(corners).Polygon([.. Enumerable.Reverse(corners)]);

    /// <summary>A disc that faces up.</summary>
    public static MeshBuilder Round(this MeshBuilder builder, Vector3 center, float radius, int corners) => builder.Polygon(
        [.. Enumerable.Range(0, corners).Select(i => center + Outward(i * MathF.Tau / corners) * radius)]);

    /// <summary>The horizontal direction at an angle from z toward x, in radians.</summary>
    public static Vector3 Outward(float angle) => new(MathF.Sin(angle), 0f, MathF.Cos(angle));

    /// <summary>The rim of a flat roof, dark below and open in its middle.</summary>
    public static Mesh Roof()
    {
        var builder = new MeshBuilder { Color = new Color(0.6f, 0.6f, 0.6f) }.Rim(RoofInside, isTop: false);
        builder.Color = Color.White;
        return builder.Walls(Vector3.Zero, Vector3.One).Rim(RoofInside, isTop: true).Build("Roof");
    }

    /// <summary>The top or bottom of a unit box, without its inner part.</summary>
    private static MeshBuilder Rim(this MeshBuilder builder, float inside, bool isTop)
    {
        var height = isTop ? 0.5f : -0.5f;
        Vector3[] corners = [new(-0.5f, height, -0.5f), new(-0.5f, height, 0.5f), new(0.5f, height, 0.5f), new(0.5f, height, -0.5f)];
        var inner = new Vector3(inside, 1f, inside);
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = isTop ? (corners[i], corners[(i + 1) % 4]) : (corners[(i + 1) % 4], corners[i]);
            builder.Polygon(from, to, to * inner, from * inner);
        }

        return builder;
    }
}
