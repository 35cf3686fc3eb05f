using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of what the night shift's fights are about; each has its origin on the ground and faces +z.</summary>
internal static class NightMeshes
{
    private static readonly Color Wood = Color.Hex(0xA9743F);
    private static readonly Color Steel = Color.Hex(0x56606E);
    private static readonly Color Gold = Color.Hex(0xFFC531);
    private static readonly Color Red = Color.Hex(0xD9513C);

    /// <summary>A striker's sign, which says on both sides that there is no money.</summary>
    public static Mesh Placard()
    {
        var builder = new MeshBuilder { Color = Wood }.Bar(Vector3.Zero, Maths.Up * 1.7f, 0.06f);
        builder.Color = Color.Hex(0xF7F2E4);
        builder.Box(Maths.Up * 1.85f, new(1.1f, 0.9f, 0.05f));
        builder.Color = Gold;
        builder.Sphere(Maths.Up * 1.85f, new(0.32f, 0.32f, 0.045f), 8, 14);
        builder.Color = Red;
        return builder.Bar(new(-0.38f, 1.5f, 0.05f), new(0.38f, 2.2f, 0.05f), 0.1f)
            .Bar(new(-0.38f, 2.2f, -0.05f), new(0.38f, 1.5f, -0.05f), 0.1f).Build("Placard");
    }

    /// <summary>A strongbox full of money, without its lid.</summary>
    public static Mesh Strongbox()
    {
        var builder = new MeshBuilder { Color = Steel }.Box(Maths.Up * 0.45f, new(1.7f, 0.9f, 1.1f));
        builder.Color = Gold;
        builder.Box(new(-0.62f, 0.45f, 0f), new(0.12f, 0.94f, 1.14f)).Box(new(0.62f, 0.45f, 0f), new(0.12f, 0.94f, 1.14f));
        return builder.Sphere(Maths.Up * 0.86f, new(0.72f, 0.24f, 0.44f)).Build("Strongbox");
    }

    /// <summary>Its origin is the hinge.</summary>
    public static Mesh StrongboxLid()
    {
        var builder = new MeshBuilder { Color = Steel }.Box(new(0f, 0.16f, 0.55f), new(1.74f, 0.32f, 1.14f));
        builder.Color = Gold;
        return builder.Box(new(-0.62f, 0.16f, 0.55f), new(0.12f, 0.36f, 1.18f)).Box(new(0.62f, 0.16f, 0.55f), new(0.12f, 0.36f, 1.18f))
            .Box(new(0f, 0.02f, 1.13f), new(0.26f, 0.3f, 0.06f)).Build("Strongbox lid");
    }

    /// <summary>A metre across, and centred on its origin.</summary>
    public static Mesh Moon()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xFFF6D0) }.Sphere(Vector3.Zero, new(0.5f), 16, 24);
        builder.Color = Color.Hex(0xE6D9A4);
        foreach (var (x, y, size) in new[] { (-0.2f, 0.2f, 0.1f), (0.26f, -0.08f, 0.07f), (-0.1f, -0.26f, 0.12f), (-0.34f, -0.04f, 0.06f) })
        {
            builder.Sphere(new(x, y, MathF.Sqrt(0.235f - x * x - y * y)), new(size, size, 0.03f), 6, 12);
        }

        return builder.Build("Moon");
    }

    /// <summary>Two crossed strips, for the face of a <see cref="Moon"/>.</summary>
    public static Mesh Plaster()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE79A6B) };
        builder.Bar(new(-0.16f, -0.12f, 0f), new(0.16f, 0.12f, 0f), 0.085f).Bar(new(-0.16f, 0.12f, 0f), new(0.16f, -0.12f, 0f), 0.085f);
        builder.Color = Color.Hex(0xF6D3B4);
        return builder.Box(Vector3.Zero, new(0.09f, 0.09f, 0.1f)).Build("Plaster");
    }
}
