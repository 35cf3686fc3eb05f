using System.Numerics;
using Skyline.Content.City.Looks.Walls;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for the old town.</summary>
internal static class OldTownMeshes
{
    /// <summary>Roof tile colours.</summary>
    public static readonly Color[] Glazes = [Color.Hex(0x3A8572), Color.Hex(0xC2583A), Color.Hex(0x4A6A8E), Color.Hex(0xD99A3A)];

    private static readonly Color Red = Color.Hex(0xC4321F);
    private static readonly Color Gold = Color.Hex(0xE9B44A);
    private static readonly Color Tiles = Glazes[0];

    /// <summary>A sagging string of lanterns, so many metres wide.</summary>
    public static Mesh Lanterns(float width, int corners)
    {
        var builder = new MeshBuilder();
        var count = Math.Max(2, (int)(width / 3.2f));
        var last = new Vector3(-width * 0.5f, 0f, 0f);
        for (var i = 1; i <= count + 1; i++)
        {
            var share = (float)i / (count + 1);
            var next = new Vector3((share - 0.5f) * width, -4f * share * (1f - share) * MathF.Min(width * 0.07f, 1.4f), 0f);
            builder.Color = Color.Hex(0x35292A);
            builder.Polygon(last, next, next + Vector3.UnitY * 0.05f, last + Vector3.UnitY * 0.05f);
            builder.Polygon(next, last, last + Vector3.UnitY * 0.05f, next + Vector3.UnitY * 0.05f);
            if (i <= count)
            {
                builder.Color = Red;
                builder.Sphere(next - Vector3.UnitY * 0.42f, new Vector3(0.36f, 0.3f, 0.36f), corners / 2, corners);
                builder.Color = Gold;
                builder.Box(next - Vector3.UnitY * 0.11f, new Vector3(0.2f, 0.08f, 0.2f))
                    .Box(next - Vector3.UnitY * 0.82f, new Vector3(0.07f, 0.26f, 0.07f));
            }

            last = next;
        }

        return builder.Build("Lanterns");
    }

    /// <summary>A post of one metre, to be stretched.</summary>
    public static Mesh LanternPost()
    {
        var builder = new MeshBuilder { Color = Red }.Walls(new Vector3(0f, 0.5f, 0f), new Vector3(0.16f, 1f, 0.16f));
        builder.Color = Gold;
        return builder.Box(new Vector3(0f, 1f, 0f), new Vector3(0.28f, 0.04f, 0.28f)).Build("Lantern post");
    }

    /// <summary>A mast with a pennant, and a chain of lanterns on an arm that points ahead.</summary>
    public static Mesh LanternMast(int corners)
    {
        const float top = PropCollider.LanternMastHeight, arm = 1.5f;
        var builder = new MeshBuilder { Color = Color.Hex(0x5A2A22) };
        builder.Cylinder(Vector3.Zero, top - 0.3f, 0.22f, 0.12f, corners)
            .Walls(new Vector3(0f, top - 0.9f, arm * 0.5f), new Vector3(0.12f, 0.14f, arm + 0.4f));
        builder.Color = Red;
        for (var i = 0; i < 3; i++)
        {
            builder.Sphere(new Vector3(0f, top - 1.5f - i * 1.05f, arm), new Vector3(0.62f, 0.54f, 0.62f), corners / 2, corners);
        }

        builder.Color = Gold;
        builder.Box(new Vector3(0f, top - 0.15f, 0f), new Vector3(0.7f, 0.3f, 0.7f))
            .DoubleSidedPolygon(new(0f, top - 0.5f, 0f), new(0f, top - 1.9f, 0f), new(1.2f, top - 1.5f, -3f));
        return builder.Build("Lantern mast");
    }

    /// <summary>A gate over a street: two posts and three tiled roofs.</summary>
    public static Mesh Gate()
    {
        var builder = new MeshBuilder();
        foreach (var x in new[] { -8.3f, 8.3f })
        {
            builder.Color = Color.Hex(0xC9C0B0);
            builder.Box(new Vector3(x, 0.6f, 0f), new Vector3(1.5f, 1.2f, 1.7f));
            builder.Color = Red;
            builder.Cylinder(new Vector3(x, 1.2f, 0f), 8f, 0.48f, 0.44f, 10);
        }

        builder.Color = Red;
        builder.Box(new Vector3(0f, 7.6f, 0f), new Vector3(17.6f, 0.8f, 0.7f)).Box(new Vector3(0f, 9f, 0f), new Vector3(18.6f, 0.5f, 0.8f));
        builder.Color = Color.Hex(0x1F5E73);
        builder.Box(new Vector3(0f, 8.35f, 0f), new Vector3(16.4f, 0.75f, 0.4f))
            .Box(new Vector3(0f, 10.1f, 0f), new Vector3(7f, 1.9f, 0.6f));
        builder.Color = Gold;
        for (var i = -5; i <= 5; i++)
        {
            builder.Walls(new Vector3(i * 1.45f, 8.38f, 0f), new Vector3(0.8f, 0.36f, 0.5f));
        }

        Inscribe(builder, 0f);
        Inscribe(builder, 180f);
        Roof(builder, new Vector3(-6.7f, 9.3f, 0f), 5.8f, 3f, 1.3f);
        Roof(builder, new Vector3(6.7f, 9.3f, 0f), 5.8f, 3f, 1.3f);
        Roof(builder, new Vector3(0f, 11f, 0f), 9.6f, 3.8f, 1.7f);
        return builder.Build("Gate");
    }

    /// <summary>Tiled eaves around a house of unit size: its foot hangs below the roof's edge, its corners turn up.</summary>
    public static Mesh Eaves(float overhang, Color tiles) => AddEaves(new MeshBuilder(), 0.5f + overhang, 0.48f, tiles).Build("Eaves");

    /// <summary>A red pavilion of unit length; only the near LOD has windows and upturned corners.</summary>
    public static Mesh Pavilion(Color tiles, bool isNear)
    {
        const float depth = PropCollider.PavilionDepth;
        const float top = PropCollider.PavilionHeight;
        var builder = new MeshBuilder { Color = Red * 0.9f }.Walls(new Vector3(0f, 1.4f, 0f), new Vector3(1f, 2.8f, depth));
        var (x, z, y) =
            isNear ? (0.48f, depth * 0.48f, top - 0.1f) : (PropCollider.PavilionEaves, depth * PropCollider.PavilionEaves, 2.6f);
        Vector3[] low = [new(-x, y, -z), new(-x, y, z), new(x, y, z), new(x, y, -z)];
        var (left, right) = (new Vector3(-0.3f, top + 0.2f, 0f), new Vector3(0.3f, top + 0.2f, 0f));
        builder.Color = tiles;
        builder.Polygon(low[1], low[2], right, left).Polygon(low[3], low[0], left, right);
        builder.Color = tiles * 0.82f;
        builder.Polygon(low[0], low[1], left).Polygon(low[2], low[3], right);
        if (isNear)
        {
            builder.Color = Gold;
            builder.Box((left + right) * 0.5f, new Vector3(0.66f, 0.16f, 0.025f));
            for (var i = -1; i <= 1; i++)
            {
                // Paper behind laths, as on the shops below.
                builder.Color = Color.Hex(0xF0D9A4);
                builder.Walls(new Vector3(i * 0.3f, 1.45f, 0f), new Vector3(0.2f, 1.3f, depth + 0.01f));
                builder.Color = Color.Hex(0x5A2A22);
                builder.Walls(new Vector3(i * 0.3f, 1.45f, 0f), new Vector3(0.2f, 0.07f, depth + 0.014f));
                for (var lath = -1; lath <= 1; lath++)
                {
                    builder.Walls(new Vector3(i * 0.3f + lath * 0.05f, 1.45f, 0f), new Vector3(0.006f, 1.3f, depth + 0.014f));
                }
            }

            builder.Transform = Matrix4x4.CreateScale(1f, y - 2.3f, depth) * Matrix4x4.CreateTranslation(0f, 2.3f, 0f);
            AddEaves(builder, PropCollider.PavilionEaves, 0.48f, tiles * 0.9f);
        }

        return builder.Build("Pavilion");
    }

    public static Mesh Stall(Color cloth)
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x9A6A42) };
        builder.Box(new Vector3(0f, 0.5f, 0f), new Vector3(2.6f, 1f, 1.3f));
        foreach (var x in new[] { -1.25f, 1.25f })
        {
            builder.Box(new Vector3(x, 1.2f, -0.6f), new Vector3(0.08f, 2.4f, 0.08f))
                .Box(new Vector3(x, 1.1f, 0.6f), new Vector3(0.08f, 2.2f, 0.08f));
        }

        Color[] goods = [Color.Hex(0xE8893A), Color.Hex(0x7FAE4A), Color.Hex(0xD9453A), Color.Hex(0xF0D060)];
        for (var i = 0; i < 4; i++)
        {
            builder.Color = goods[i];
            builder.Box(new Vector3(-0.95f + i * 0.63f, 1.08f, 0.05f), new Vector3(0.5f, 0.2f, 0.9f));
        }

        builder.Color = cloth;
        builder.Polygon(new(-1.5f, 2.5f, -0.8f), new(-1.5f, 2.15f, 1f), new(1.5f, 2.15f, 1f), new(1.5f, 2.5f, -0.8f));
        builder.Polygon(new(1.5f, 2.49f, -0.8f), new(1.5f, 2.14f, 1f), new(-1.5f, 2.14f, 1f), new(-1.5f, 2.49f, -0.8f));
        return builder.Polygon(new(-1.5f, 1.85f, 1f), new(1.5f, 1.85f, 1f), new(1.5f, 2.15f, 1f), new(-1.5f, 2.15f, 1f)).Build("Stall");
    }

    /// <summary>An upright board that stands out from the wall behind it.</summary>
    public static Mesh WallSign() => new MeshBuilder().Box(new Vector3(0f, 0f, 0.72f), new Vector3(0.14f, 3.2f, 0.85f)).Build("Wall sign");

    /// <summary>Iron landings and steps in front of a wall, so many metres high.</summary>
    public static Mesh FireStairs(float height)
    {
        const float storey = 3.3f;
        var builder = new MeshBuilder { Color = Color.Hex(0x2B2E35) };
        for (var y = 0f; y < height - storey * 0.6f; y += storey)
        {
            builder.Box(new Vector3(0f, y + 0.1f, 0.22f), new Vector3(5f, 0.07f, 0.44f))
                .Box(new Vector3(0f, y + 1.05f, 0.43f), new Vector3(5f, 0.05f, 0.04f));
            builder.Box(new Vector3(0f, y + 0.6f, 0.43f), new Vector3(5f, 0.03f, 0.03f));
            builder.Polygon(new(-2f, y + 0.1f, 0.3f), new(-1.6f, y + 0.1f, 0.3f), new(1.9f, y + storey, 0.3f), new(1.5f, y + storey, 0.3f));
            builder.Polygon(new(-1.6f, y + 0.1f, 0.3f), new(-2f, y + 0.1f, 0.3f), new(1.5f, y + storey, 0.3f), new(1.9f, y + storey, 0.3f));
        }

        return builder.Build("Fire stairs");
    }

    private static MeshBuilder AddEaves(MeshBuilder builder, float outer, float inner, Color tiles)
    {
        Vector2[] corners = [new(-1f, -1f), new(-1f, 1f), new(1f, 1f), new(1f, -1f)];
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % 4]);
            var middle = (a + b) * 0.5f;
            Slope(a, middle, 0.45f, 0f);
            Slope(middle, b, 0f, 0.45f);
        }

        return builder;

        // The far ends of both edges, each lifted as much as its corner turns up.
        void Slope(Vector2 from, Vector2 to, float fromLift, float toLift)
        {
            var (lowFrom, lowTo) = (Point(from, outer, fromLift), Point(to, outer, toLift));
            var (highFrom, highTo) = (Point(from, inner, 1f), Point(to, inner, 1f));
            builder.Color = tiles;
            builder.Polygon(lowFrom, lowTo, highTo, highFrom);
            builder.Color = Color.Hex(0x7E2E22);
            builder.Polygon(lowTo, lowFrom, Point(from, inner, 0f), Point(to, inner, 0f));
            builder.Color = Gold;
            builder.Polygon(lowFrom - Vector3.UnitY * 0.12f, lowTo - Vector3.UnitY * 0.12f, lowTo, lowFrom);
        }

        static Vector3 Point(Vector2 corner, float reach, float height) => new(corner.X * reach, height, corner.Y * reach);
    }

    private static void Roof(MeshBuilder builder, Vector3 foot, float width, float depth, float height)
    {
        builder.Transform = Matrix4x4.CreateScale(width, height, depth) * Matrix4x4.CreateTranslation(foot);
        AddEaves(builder, 0.56f, 0.3f, Tiles);
        builder.Color = Red;
        builder.Box(new Vector3(0f, 0.02f, 0f), new Vector3(1f, 0.04f, 1f));
        builder.Color = Gold;
        builder.Box(new Vector3(0f, 0.96f, 0f), new Vector3(0.63f, 0.08f, 0.63f));
        builder.Transform = Matrix4x4.Identity;
    }

    /// <summary>The quarter's name on one face of the gate's board, so that it reads from left to right on both.</summary>
    private static void Inscribe(MeshBuilder builder, float heading)
    {
        const float size = 1.35f;
        builder.Transform = Matrix4x4.CreateFromQuaternion(Maths.Euler(0f, heading, 0f));
        foreach (var (from, to) in Glyphs.Segments(Glyphs.Chinatown, new Vector2(1.45f, 0f)))
        {
            var along = Vector2.Normalize(to - from) * Glyphs.StrokeWidth * 0.5f;
            var across = new Vector2(-along.Y, along.X);
            var (start, end) = (from - along * 0.7f, to + along * 0.7f);
            builder.Polygon(OnBoard(start - across), OnBoard(end - across), OnBoard(end + across), OnBoard(start + across));
        }

        builder.Transform = Matrix4x4.Identity;

        static Vector3 OnBoard(Vector2 point) => new(point.X * size, 10f - point.Y * size, -0.34f);
    }
}
