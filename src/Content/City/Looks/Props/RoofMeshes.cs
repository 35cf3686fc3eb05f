using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for props on roofs and building sites.</summary>
internal static class RoofMeshes
{
    private static readonly Color Steel = Color.Hex(0x4A505A);
    private static readonly Color Concrete = Color.Hex(0xD2C4AC);

    public static Mesh StairHouse()
    {
        var builder = new MeshBuilder { Color = Concrete };
        builder.Box(new Vector3(0f, 1.4f, 0f), new Vector3(4f, 2.8f, 5f));
        builder.Color = Color.Hex(0xA8705A);
        builder.Box(new Vector3(0f, 2.9f, 0f), new Vector3(4.4f, 0.2f, 5.4f));
        builder.Color = Color.Hex(0x3F6E78);
        return builder.Box(new Vector3(0f, 1.05f, 2.5f), new Vector3(1.1f, 2.1f, 0.08f)).Build("Stair house");
    }

    public static Mesh Skylight()
    {
        var builder = new MeshBuilder { Color = Concrete };
        builder.Box(new Vector3(0f, 0.2f, 0f), new Vector3(3f, 0.4f, 5f));
        builder.Color = Color.Hex(0x7FA9BC);
        builder.Polygon(new(-1.4f, 0.4f, -2.4f), new(-1.4f, 0.4f, 2.4f), new(0f, 1f, 2.4f), new(0f, 1f, -2.4f));
        builder.Polygon(new(0f, 1f, -2.4f), new(0f, 1f, 2.4f), new(1.4f, 0.4f, 2.4f), new(1.4f, 0.4f, -2.4f));
        builder.Color = Steel;
        builder.Polygon(new(-1.4f, 0.4f, 2.4f), new(1.4f, 0.4f, 2.4f), new(0f, 1f, 2.4f));
        return builder.Polygon(new(1.4f, 0.4f, -2.4f), new(-1.4f, 0.4f, -2.4f), new(0f, 1f, -2.4f)).Build("Skylight");
    }

    /// <summary>A helipad of unit width, so low that shadows, cracks and warnings on the ground lie above it.</summary>
    public static Mesh Helipad()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE8B83E) }.Round(new Vector3(0f, 0.01f, 0f), 0.5f, 20);
        builder.Color = Color.Hex(0x3D6F70);
        builder.Round(new Vector3(0f, 0.02f, 0f), 0.45f, 20);
        builder.Color = Color.Hex(0xEDE8DC);
        return builder.Floor(new Vector3(-0.13f, 0.03f, 0f), 0.07f, 0.44f).Floor(new Vector3(0.13f, 0.03f, 0f), 0.07f, 0.44f)
            .Floor(new Vector3(0f, 0.03f, 0f), 0.19f, 0.07f).Build("Helipad");
    }

    /// <summary>A broken border of 23 metres, with an arrow at each side that points to the helipad.</summary>
    public static Mesh Markings()
    {
        var builder = new MeshBuilder();
        for (var side = 0; side < 4; side++)
        {
            builder.Transform = Matrix4x4.CreateRotationY(side * MathF.PI / 2f);
            builder.Color = Color.Hex(0xEDE8DC);
            for (var x = -9.8f; x < 10f; x += 3.92f)
            {
                builder.Floor(new Vector3(x, 0.03f, 11.4f), 2.6f, 0.24f);
            }

            builder.Color = Color.Hex(0xE8B83E);
            builder.Polygon(new(-0.8f, 0.03f, 10.6f), new(0.8f, 0.03f, 10.6f), new(0f, 0.03f, 9.4f));
        }

        return builder.Build("Roof markings");
    }

    /// <summary>A ventilation duct of eleven metres that bends down into the roof at one end.</summary>
    public static Mesh Duct()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xB9C4CE) };
        builder.Box(new Vector3(0f, 0.72f, -0.4f), new Vector3(0.9f, 0.7f, 10.2f))
            .Box(new Vector3(0f, 0.5f, 5f), new Vector3(1.2f, 1f, 1f));
        builder.Color = Color.Hex(0xDF7A3A);
        builder.Box(new Vector3(0f, 0.55f, -5.1f), new Vector3(1.3f, 1.1f, 0.8f));
        builder.Color = Steel;
        for (var z = -3.6f; z < 4f; z += 2.4f)
        {
            builder.Box(new Vector3(0f, 0.55f, z), new Vector3(1f, 1.1f, 0.14f));
        }

        return builder.Build("Duct");
    }

    /// <summary>A basin in a wooden deck, with towels beside it.</summary>
    public static Mesh Pool()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC49460) }.Box(new Vector3(0f, 0.15f, 0f), new Vector3(12f, 0.3f, 8f));
        builder.Color = Color.Hex(0xEDE8DC);
        builder.Floor(new Vector3(0f, 0.33f, -1f), 10.6f, 5f);
        builder.Color = Color.Hex(0x35B4CE);
        builder.Floor(new Vector3(0f, 0.36f, -1f), 10f, 4.4f);
        for (var i = 0; i < 5; i++)
        {
            builder.Color = Color.Hex(i % 2 == 0 ? 0xE2603Au : 0xF0D060u);
            builder.Floor(new Vector3(-4f + i * 2f, 0.34f, 2.75f), 0.8f, 1.9f);
        }

        return builder.Build("Pool");
    }

    public static Mesh SolarPanels()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x35599A) };
        for (var z = -2.4f; z < 2f; z += 1.7f)
        {
            builder.Prism((z, 0f, 2.7f), (z + 1.3f, 0.5f, 2.7f), (z + 1.4f, 0f, 2.7f));
        }

        return builder.Build("Solar panels").WithVertexColors(static (_, normal, color) => normal.Y > 0.5f ? color : Concrete);
    }

    /// <summary>Steps of copper and gold that end in a needle, on a foot of one metre's width.</summary>
    public static Mesh Spire()
    {
        var builder = new MeshBuilder();
        foreach (var (foot, size, _) in PropCollider.SpireSteps)
        {
            builder.Color = Color.Hex(0x58A694);
            builder.Walls(foot + Vector3.UnitY * size.Y * 0.45f, size with { Y = size.Y * 0.9f });
            builder.Color = Color.Hex(0x2C5A5C);
            foreach (var across in (ReadOnlySpan<float>)[-0.28f, 0f, 0.28f])
            {
                var (middle, slit) = (foot + Vector3.UnitY * size.Y * 0.45f, size * new Vector3(0.11f, 0.6f, 1.01f));
                builder.Walls(middle + Vector3.UnitX * across * size.X, slit)
                    .Walls(middle + Vector3.UnitZ * across * size.X, new Vector3(slit.Z, slit.Y, slit.X));
            }

            builder.Color = Color.Hex(0xDDB258);
            builder.Box(foot + Vector3.UnitY * size.Y * 0.95f, size * new Vector3(1.04f, 0.1f, 1.04f));
        }

        return builder.Cylinder(Vector3.UnitY * PropCollider.SpireHeight, 1.1f, 0.045f, 0f, 5).Build("Spire");
    }

    /// <summary>A mast of one metre, to be stretched.</summary>
    public static Mesh Mast()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC9CDD2) };
        builder.Cylinder(Vector3.Zero, 0.55f, 0.7f, 0.45f, 6).Cylinder(new Vector3(0f, 0.55f, 0f), 0.45f, 0.22f, 0.05f, 5);
        builder.Color = Color.Hex(0xD8503C);
        return builder.Cylinder(new Vector3(0f, 0.52f, 0f), 0.03f, 0.8f, 0.8f, 6).Cylinder(new Vector3(0f, 0.76f, 0f), 0.02f, 0.4f, 0.4f, 6)
            .Build("Mast");
    }

    public static Mesh Garden()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8A6547) };
        builder.Box(new Vector3(0f, 0.2f, 0f), new Vector3(6f, 0.4f, 4f));
        builder.Color = Color.Hex(0x77A552);
        builder.Floor(new Vector3(0f, 0.42f, 0f), 5.7f, 3.7f);
        foreach (var (x, z, size) in new[] { (-2.1f, -1f, 0.75f), (-0.6f, 1f, 0.6f), (1f, -0.8f, 0.85f), (2.2f, 0.9f, 0.65f) })
        {
            builder.Color = Color.Lerp(Color.Hex(0x4F8A3E), Color.Hex(0x93B84E), size - 0.2f);
            builder.Sphere(new Vector3(x, 0.4f + size * 0.6f, z), new Vector3(size, size * 0.8f, size), 3, 6);
        }

        return builder.Build("Roof garden");
    }

    /// <summary>A wall of unit length under a coping.</summary>
    public static Mesh Parapet()
    {
        const float coping = 0.12f;
        var (height, width) = (PropCollider.ParapetHeight, PropCollider.ParapetWidth);
        var builder = new MeshBuilder { Color = Color.Hex(0xB4A892) };
        builder.Box(new Vector3(0f, (height - coping) * 0.5f, 0f), new Vector3(1f, height - coping, width * 0.8f));
        builder.Color = Color.Hex(0xD8CFBC);
        return builder.Box(new Vector3(0f, height - coping * 0.5f, 0f), new Vector3(1f, coping, width)).Build("Parapet");
    }

    /// <summary>The legs and rim of a billboard of unit width; its faces are a separate mesh.</summary>
    public static Mesh BillboardFrame()
    {
        var builder = new MeshBuilder { Color = Steel };
        foreach (var x in new[] { -0.4f, 0f, 0.4f })
        {
            builder.Box(new Vector3(x, 1f, -0.3f), new Vector3(0.02f, 2f, 0.25f));
        }

        return builder.Box(new Vector3(0f, 3.9f, -0.15f), new Vector3(1f, 4.2f, 0.24f)).Build("Billboard frame");
    }

    /// <summary>A billboard's faces, front and back; their UVs select one of four vertically stacked images.</summary>
    public static Mesh BillboardFace()
    {
        var builder = new MeshBuilder { Transform = Matrix4x4.CreateTranslation(0f, 3.9f, 0f) };
        return builder.Box(new Vector3(0f, 0f, -0.135f), new Vector3(0.98f, 4f, 0.33f)).Build("Billboard");
    }

    public static Mesh Crane(float height)
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE8A427) };
        const float half = 0.85f;
        foreach (var (x, z) in new[] { (-half, -half), (half, -half), (-half, half), (half, half) })
        {
            builder.Box(new Vector3(x, height * 0.5f, z), new Vector3(0.2f, height, 0.2f));
        }

        for (var y = 2f; y < height; y += 4f)
        {
            builder.Box(new Vector3(0f, y, -half), new Vector3(1.7f, 0.12f, 0.1f))
                .Box(new Vector3(0f, y, half), new Vector3(1.7f, 0.12f, 0.1f));
            builder.Box(new Vector3(-half, y + 1f, 0f), new Vector3(0.1f, 0.12f, 1.7f))
                .Box(new Vector3(half, y + 1f, 0f), new Vector3(0.1f, 0.12f, 1.7f));
        }

        builder.Box(new Vector3(0f, height + 0.6f, -3.75f), new Vector3(1.3f, 1f, 2.5f))
            .Box(new Vector3(0f, height + 0.6f, 19.75f), new Vector3(1.3f, 1f, 34.5f))
            .Box(new Vector3(-0.55f, height + 0.6f, 0f), new Vector3(0.2f, 1f, 5f))
            .Box(new Vector3(0.55f, height + 0.6f, 0f), new Vector3(0.2f, 1f, 5f))
            .Box(new Vector3(0f, height + 1.07f, 0f), new Vector3(1.3f, 0.06f, 5f))
            .Box(new Vector3(0f, height + 4f, 0f), new Vector3(0.5f, 7f, 0.5f));
        builder.Color = Color.Hex(0x6A6E75);
        builder.Box(new Vector3(0f, height - 0.4f, -7f), new Vector3(2.2f, 2.6f, 3f))
            .Box(new Vector3(0f, height - 8f, 28f), new Vector3(0.08f, 16f, 0.08f));
        builder.Bar(new(0f, height - 17.2f, 28f), new(0f, height - 18.4f, 28f), 0.24f)
            .Bar(new(0f, height - 18.4f, 28f), new(0.8f, height - 18.8f, 28f), 0.28f)
            .Bar(new(0.8f, height - 18.8f, 28f), new(1.2f, height - 18f, 28f), 0.22f);
        builder.Color = Color.Hex(0xD9483B);
        builder.Box(new Vector3(0f, height - 16.6f, 28f), new Vector3(1.5f, 1.4f, 0.9f));
        builder.Color = Color.Hex(0xF2F0EA);
        return builder.Box(new Vector3(1.2f, height - 0.6f, 1f), new Vector3(1.4f, 2f, 2f)).Build("Crane");
    }
}
