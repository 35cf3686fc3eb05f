using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of what bars the way; each has its origin on the ground and faces +z.</summary>
internal static class RoadblockMeshes
{
    /// <summary>The gap in each plank from the gate's middle outward: a man with his arms spread.</summary>
    private static readonly (float Low, float High)[] Hole =
        [(0.9f, 2.55f), (0f, 2.5f), (0f, 2.05f), (0.1f, 2f), (1.3f, 1.95f), (1.35f, 1.9f), (1.4f, 1.9f), (1.3f, 1.95f)];

    private static readonly Color Orange = Color.Hex(0xF08A24);
    private static readonly Color White = Color.Hex(0xF0EBE0);
    private static readonly Color Dark = Color.Hex(0x33373F);
    private static readonly Color Red = Color.Hex(0xD9513C);

    public static Mesh Barrier()
    {
        var builder = new MeshBuilder { Color = Dark };
        foreach (var x in new[] { -1f, 1f })
        {
            builder.Bar(new(x, 0f, -0.3f), new(x, 1.05f, 0f), 0.07f).Bar(new(x, 0f, 0.3f), new(x, 1.05f, 0f), 0.07f);
        }

        Stripes(builder, new Vector3(-1.2f, 0.9f, 0f), new Vector3(0.4f, 0.28f, 0.14f), 6, Orange);
        return builder.Build("Barrier");
    }

    /// <summary>A booth with its boom half raised to the right.</summary>
    public static Mesh TollBooth()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE8A93A) }.Box(Maths.Up * 1.25f, new Vector3(1.8f, 2.5f, 1.8f));
        builder.Color = Color.Hex(0x27394B);
        builder.Box(Maths.Up * 1.7f, new Vector3(1.84f, 0.8f, 1.4f)).Box(Maths.Up * 1.7f, new Vector3(1.4f, 0.8f, 1.84f));
        builder.Color = Red;
        builder.Box(Maths.Up * 2.6f, new Vector3(2.3f, 0.2f, 2.3f));
        builder.Transform = Matrix4x4.CreateRotationZ(0.9f) * Matrix4x4.CreateTranslation(1f, 1f, 0.5f);
        Stripes(builder, Vector3.Zero, new Vector3(0.6f, 0.16f, 0.12f), 7, Red);
        return builder.Build("Toll booth");
    }

    /// <summary>A closed plank gate along x, or what is left of it after a very large man has walked through.</summary>
    public static Mesh Gate(bool isBroken)
    {
        const float plank = 0.2f, height = 2.9f;
        const int planks = 16;
        var builder = new MeshBuilder();
        for (var i = 0; i < planks; i++)
        {
            builder.Color = Color.Hex(i % 3 == 0 ? 0xB98850u : 0xC99A5Bu);
            var (low, high) = isBroken && i < Hole.Length ? Hole[i] : (height, height);
            foreach (var side in new[] { -1f, 1f })
            {
                var x = side * (i + 0.5f) * plank;
                Plank(x, 0f, low);
                Plank(x, high, height);
            }
        }

        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Dark;
            builder.Box(new(side * 3.35f, 1.7f, 0f), new(0.3f, 3.4f, 0.3f));
            NoEntry(builder, new Vector3(side * 2.35f, 1.75f, 0.09f));
        }

        Stripes(builder, new Vector3(-3.5f, 3.2f, 0f), new Vector3(0.7f, 0.3f, 0.2f), 10, Orange);
        return builder.Build("Gate");

        void Plank(float x, float from, float to) =>
            _ = to > from ? builder.Box(new(x, (from + to) * 0.5f, 0f), new(plank - 0.02f, to - from, 0.09f)) : builder;
    }

    private static void Stripes(MeshBuilder builder, Vector3 start, Vector3 size, int count, Color color)
    {
        for (var i = 0; i < count; i++)
        {
            builder.Color = i % 2 == 0 ? color : White;
            builder.Box(start + Maths.Right * (size.X * (i + 0.5f)), size);
        }
    }

    private static void NoEntry(MeshBuilder builder, Vector3 center)
    {
        builder.Color = Red;
        builder.Transform = Matrix4x4.CreateRotationX(MathF.PI / 2f) * Matrix4x4.CreateTranslation(center);
        builder.Cylinder(default, 0.05f, 0.55f, 0.55f, 20);
        builder.Transform = Matrix4x4.Identity;
        builder.Color = White;
        builder.Box(center + new Vector3(0f, 0f, 0.06f), new(0.76f, 0.18f, 0.03f));
    }
}
