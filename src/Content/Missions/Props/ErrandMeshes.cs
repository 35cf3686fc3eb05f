using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of what deliveries and side missions are about; each is centred on its origin and faces +z.</summary>
internal static class ErrandMeshes
{
    private static readonly Color Dark = Color.Hex(0x2A2526);

    /// <summary>A box tied with string.</summary>
    public static Mesh Parcel()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC99A5B) }.Box(Vector3.Zero, new Vector3(0.34f, 0.36f, 0.2f));
        builder.Color = Color.Hex(0xD9513C);
        builder.Box(Vector3.Zero, new Vector3(0.04f, 0.37f, 0.21f));
        builder.Box(Vector3.Zero, new Vector3(0.35f, 0.04f, 0.21f));

        // This way up.
        builder.Color = Color.White;
        foreach (var (x, side) in new[] { (-0.095f, 1f), (0.095f, 1f), (-0.095f, -1f), (0.095f, -1f) })
        {
            var arrow = new Vector3(x, 0f, side * 0.108f);
            builder.Box(arrow - Maths.Up * 0.045f, new Vector3(0.04f, 0.17f, 0.006f));
            builder.DoubleSidedPolygon(
                arrow + new Vector3(-0.06f, 0.03f, 0f), arrow + new Vector3(0f, 0.14f, 0f), arrow + new Vector3(0.06f, 0.03f, 0f));
        }

        return builder.Build("Parcel");
    }

    /// <summary>One of the papers in which a parcel is wrapped, tied with a ribbon.</summary>
    public static Mesh Wrapper(Color paper, Vector3 size)
    {
        var builder = new MeshBuilder { Color = paper }.Box(Vector3.Zero, size);
        builder.Color = Color.White;
        builder.Box(Vector3.Zero, size with { X = 0.05f } + new Vector3(0f, 0.012f, 0.012f))
            .Box(Vector3.Zero, size with { Y = 0.05f } + new Vector3(0.012f, 0f, 0.012f));
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Bar(new(0f, size.Y * 0.5f, 0f), new(side * 0.1f, size.Y * 0.5f + 0.09f, 0f), 0.05f);
        }

        return builder.Build("Wrapper");
    }

    /// <summary>A stout ginger cat, sitting.</summary>
    public static Mesh Cat()
    {
        Color ginger = Color.Hex(0xE8923A), cream = Color.Hex(0xF6EAD2);
        var builder = new MeshBuilder { Color = ginger }
            .Sphere(new(0f, -0.07f, 0f), new(0.15f, 0.18f, 0.14f))
            .Sphere(new(0f, 0.16f, 0.03f), new(0.125f, 0.10f, 0.105f))
            .Bar(new(0f, -0.2f, -0.1f), new(0.17f, -0.19f, -0.14f), 0.05f)
            .Bar(new(0.16f, -0.2f, -0.14f), new(0.24f, 0.02f, -0.1f), 0.05f);
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = ginger * 0.8f;
            builder.Cylinder(new(side * 0.075f, 0.22f, 0.03f), 0.1f, 0.045f, 0.003f, 4);
            builder.Color = cream;
            builder.Sphere(new(side * 0.06f, -0.22f, 0.12f), new(0.045f, 0.03f, 0.055f), 4, 6);
            builder.Color = Color.Hex(0x9AD84A);
            builder.Sphere(new(side * 0.05f, 0.18f, 0.118f), new(0.026f, 0.017f, 0.012f), 4, 6);
            builder.Color = Dark;
            builder.Box(new(side * 0.05f, 0.18f, 0.13f), new(0.008f, 0.028f, 0.004f));
        }

        builder.Color = cream;
        builder.Sphere(new(0f, -0.04f, 0.07f), new(0.09f, 0.12f, 0.085f)).Sphere(new(0f, 0.125f, 0.11f), new(0.05f, 0.032f, 0.035f), 4, 6);
        builder.Color = Color.Hex(0xD9707C);
        return builder.Box(new(0f, 0.145f, 0.142f), new(0.022f, 0.014f, 0.01f)).Build("Cat");
    }

    /// <summary>A metre long, along x.</summary>
    public static Mesh Sandwich()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD99A4E) };
        builder.Sphere(Maths.Up * 0.035f, new(0.5f, 0.06f, 0.08f)).Sphere(Maths.Up * -0.035f, new(0.5f, 0.05f, 0.08f));
        builder.Color = Color.Hex(0x7CC24A);
        builder.Box(default, new(0.9f, 0.02f, 0.18f));
        builder.Color = Color.Hex(0xFFD24A);
        return builder.Box(Maths.Up * 0.015f, new(0.82f, 0.015f, 0.17f)).Build("Sandwich");
    }

    public static Mesh SoupPot()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD9513C) }.Cylinder(Maths.Up * -0.16f, 0.28f, 0.16f, 0.18f, 12);
        builder.Color = Color.Hex(0xF0EBE0);
        builder.Cylinder(Maths.Up * 0.12f, 0.05f, 0.19f, 0.08f, 12);
        builder.Color = Dark;
        return builder.Sphere(Maths.Up * 0.19f, new(0.03f), 4, 6).Box(Maths.Up * 0.06f, new(0.48f, 0.03f, 0.08f)).Build("Soup pot");
    }

    /// <summary>A ladle-sized one; its origin is where it is held.</summary>
    public static Mesh Spoon()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD9D4C8) }.Bar(new(0f, 0.1f, 0f), new(0f, -0.46f, 0f), 0.05f);
        return builder.Sphere(Maths.Up * -0.54f, new(0.12f, 0.15f, 0.05f), 6, 8).Build("Spoon");
    }

    /// <summary>A flask on ice.</summary>
    public static Mesh CoolBox()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x2F7FC4) }.Box(Maths.Up * -0.04f, new(0.44f, 0.24f, 0.26f));
        builder.Color = Color.Hex(0xF0EBE0);
        builder.Box(Maths.Up * 0.09f, new(0.48f, 0.05f, 0.3f)).Box(Maths.Up * -0.06f, new(0.45f, 0.05f, 0.27f));
        builder.Color = Color.Hex(0xBFE9FF);
        builder.Box(new(-0.13f, 0.13f, 0.04f), new(0.1f, 0.08f, 0.1f)).Box(new(0.14f, 0.13f, -0.04f), new(0.1f, 0.1f, 0.1f));
        builder.Color = Color.Hex(0x58C46A);
        builder.Sphere(Maths.Up * 0.18f, new(0.085f), 6, 10).Cylinder(Maths.Up * 0.24f, 0.1f, 0.03f, 0.035f);
        builder.Color = Dark;
        return builder.Cylinder(Maths.Up * 0.34f, 0.03f, 0.036f, 0.036f).Build("Cool box");
    }

    /// <summary>A ball of wool with the needles still in it.</summary>
    public static Mesh Wool()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xD9483B) }.Sphere(Vector3.Zero, new(0.27f), 8, 12);
        builder.Color = Color.Hex(0xB93428);
        for (var strand = 0; strand < 5; strand++)
        {
            builder.Transform = Matrix4x4.CreateFromYawPitchRoll(strand * 1.3f, strand * 0.9f, 0.4f);
            builder.Cylinder(Maths.Up * -0.02f, 0.04f, 0.276f, 0.276f, 14);
        }

        builder.Transform = Matrix4x4.Identity;
        builder.Color = Color.Hex(0xF0EBE0);
        return builder.Bar(new(-0.3f, 0.42f, 0.02f), new(0.2f, -0.2f, -0.06f), 0.03f)
            .Bar(new(0.3f, 0.42f, -0.02f), new(-0.2f, -0.2f, -0.06f), 0.03f)
            .Sphere(new(-0.3f, 0.42f, 0.02f), new(0.035f), 4, 6).Sphere(new(0.3f, 0.42f, -0.02f), new(0.035f), 4, 6).Build("Wool");
    }

    /// <summary>On an upturned tub, and unlike the others with its origin on the ground.</summary>
    public static Mesh Briefcase()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8C949E) }.Cylinder(Vector3.Zero, 0.9f, 0.45f, 0.4f);
        builder.Color = Color.Hex(0xA8482A);
        builder.Box(Maths.Up * 1.17f, new(0.76f, 0.54f, 0.2f));
        builder.Color = Color.Hex(0xF2C230);
        builder.Box(new(-0.22f, 1.36f, 0f), new(0.08f, 0.1f, 0.22f)).Box(new(0.22f, 1.36f, 0f), new(0.08f, 0.1f, 0.22f));
        builder.Color = Dark;
        return builder.Box(Maths.Up * 1.48f, new(0.26f, 0.08f, 0.05f)).Build("Briefcase");
    }
}
