using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shapes of unit size around the origin that more than one thing is made of.</summary>
internal static class Shapes
{
    /// <summary>The part of a roof's width that lies inside its rim.</summary>
    public const float RoofInside = 0.94f;

    /// <summary>A band around a house, dark below.</summary>
    public static Mesh Ledge() => new MeshBuilder().Box(Vector3.Zero, Vector3.One).Build("Ledge").Shaded(static (_, normal) =>
        normal.Y < 0f ? 0.6f : 0.96f);

    /// <summary>The piers between the bays of a wall of unit size that stands on the origin; each takes a share of a bay.</summary>
    public static Mesh Piers(int bays, float share)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i <= bays; i++)
        {
            var (left, right) = (MathF.Max(0f, (i - share * 0.5f) / bays) - 0.5f, MathF.Min(1f, (i + share * 0.5f) / bays) - 0.5f);
            Face(new Vector3(left, 0f, 0f), new Vector3(left, 0f, 1f), 0.7f);
            Face(new Vector3(left, 0f, 1f), new Vector3(right, 0f, 1f), 0.92f);
            Face(new Vector3(right, 0f, 1f), new Vector3(right, 0f, 0f), 0.7f);
        }

        return builder.Build("Piers");

        void Face(Vector3 from, Vector3 to, float tone)
        {
            builder.Color = Color.White * tone;
            builder.Polygon(from, to, to + Vector3.UnitY, from + Vector3.UnitY);
        }
    }

    /// <summary>Makes each point of a mesh lighter or darker, by its place and the way it faces.</summary>
    public static Mesh Shaded(this Mesh mesh, Func<Vector3, Vector3, float> tone)
    {
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            mesh.Colors![i] *= tone(mesh.Positions[i], mesh.Normals[i]);
        }

        return mesh;
    }

    /// <summary>The rim of a flat roof, open in its middle.</summary>
    public static Mesh Roof()
    {
        const float rim = RoofInside * 0.5f;
        var builder = new MeshBuilder().Walls(Vector3.Zero, Vector3.One);
        builder.Color = new Color(0.6f, 0.6f, 0.6f);
        builder.Polygon(new(-0.5f, -0.5f, -0.5f), new(0.5f, -0.5f, -0.5f), new(0.5f, -0.5f, 0.5f), new(-0.5f, -0.5f, 0.5f));
        builder.Color = Color.White;
        Vector3[] corners = [new(-1f, 0f, -1f), new(-1f, 0f, 1f), new(1f, 0f, 1f), new(1f, 0f, -1f)];
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            builder.Polygon(Up(from * 0.5f), Up(to * 0.5f), Up(to * rim), Up(from * rim));
        }

        return builder.Build("Roof");

        static Vector3 Up(Vector3 point) => point with { Y = 0.5f };
    }
}
