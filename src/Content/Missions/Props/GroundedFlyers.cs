using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of what isn't allowed to fly: each wears a yellow wheel clamp and has its origin on the ground.</summary>
internal static class GroundedFlyers
{
    private static readonly Color Clamp = Color.Hex(0xFFC531);
    private static readonly Color White = Color.Hex(0xF0EBE0);
    private static readonly Color Wood = Color.Hex(0x9A6A42);
    private static readonly Color Dark = Color.Hex(0x33373F);

    /// <summary>A hot-air balloon that strains at its rope.</summary>
    public static Mesh Balloon(Color color)
    {
        const int gores = 12;
        const int rings = 8;
        const float radius = 4.6f;
        var (basket, middle) = (new Vector3(0.7f, 2.4f, 0f), new Vector3(1.8f, 10.6f, 0f));
        var builder = new MeshBuilder { Color = Dark }.Bar(Vector3.Zero, basket, 0.1f).Box(Maths.Up * 0.15f, new(1f, 0.3f, 1f));
        for (var gore = 0; gore < gores; gore++)
        {
            builder.Color = gore % 2 == 0 ? color : White;
            for (var ring = 0; ring < rings; ring++)
            {
                builder.Polygon(On(gore, ring), On(gore, ring + 1), On(gore + 1, ring + 1), On(gore + 1, ring));
            }
        }

        builder.Color = Wood;
        builder.Box(basket + Maths.Up * 0.6f, new(1.7f, 1.2f, 1.7f));
        for (var corner = 0; corner < 4; corner++)
        {
            var side = CityShapes.Outward((corner + 0.5f) * MathF.PI * 0.5f);
            builder.Color = Dark;
            builder.Bar(basket + side * 1.1f + Maths.Up, middle + side * 2f - Maths.Up * 4.6f, 0.07f);
        }

        AddClamp(builder, basket + new Vector3(0f, 0.5f, -0.95f), 0.8f);
        return builder.Build("Balloon");

        // Narrower toward its mouth.
        Vector3 On(int gore, int ring)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.02f + 0.92f * ring / rings));
            var width = radius * sin * (cos < 0f ? 1f + 0.22f * cos : 1f);
            return middle + CityShapes.Outward(gore * MathF.Tau / gores) * width + Maths.Up * (cos * radius * 1.15f);
        }
    }

    /// <summary>A small biplane.</summary>
    public static Mesh Plane()
    {
        var red = Color.Hex(0xD9483B);
        var builder = new MeshBuilder { Color = red };
        builder.Prism((-2.6f, 1.2f, 0.12f), (-2.6f, 1.5f, 0.12f), (1.4f, 1.75f, 0.42f), (1.9f, 1.3f, 0.4f), (1.4f, 0.8f, 0.4f));
        builder.Box(new(0f, 1.7f, -2.4f), new(0.1f, 0.9f, 0.6f)).Box(new(0f, 1.4f, -2.4f), new(1.9f, 0.08f, 0.6f));
        builder.Color = White;
        builder.Box(new(0f, 0.95f, 0.7f), new(5f, 0.1f, 1f)).Box(new(0f, 2.3f, 0.7f), new(5.4f, 0.1f, 1.1f));
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Wood;
            builder.Bar(new(side * 1.8f, 0.95f, 0.7f), new(side * 1.9f, 2.3f, 0.7f), 0.08f)
                .Bar(new(side * 0.3f, 1.6f, 0.7f), new(side * 0.5f, 2.3f, 0.7f), 0.07f);
            builder.Color = Dark;
            builder.Cylinder(new(side * 0.75f, 0f, 0.9f), 0.6f, 0.3f, 0.3f).Bar(new(side * 0.7f, 0.3f, 0.9f), new(0f, 0.9f, 0.9f), 0.08f);
        }

        builder.Color = Wood;
        builder.Box(new(0f, 1.3f, 2.05f), new(0.18f, 2f, 0.08f));
        AddClamp(builder, new(0.75f, 0.5f, 1.3f), 0.75f);
        return builder.Build("Plane");
    }

    /// <summary>A disc with a padlock.</summary>
    private static void AddClamp(MeshBuilder builder, Vector3 center, float radius)
    {
        builder.Transform = Matrix4x4.CreateRotationX(MathF.PI * 0.5f) * Matrix4x4.CreateTranslation(center);
        builder.Color = Clamp;
        builder.Cylinder(Maths.Up * -0.1f, 0.2f, radius, radius, 12).Round(Maths.Up * 0.1f, radius, 12);
        builder.Transform = Matrix4x4.CreateRotationX(-MathF.PI * 0.5f) * Matrix4x4.CreateTranslation(center);
        builder.Round(Maths.Up * 0.1f, radius, 12);
        builder.Color = Dark;
        builder.Box(Vector3.Zero, new(radius * 0.5f, 0.34f, radius * 0.5f));
        builder.Transform = Matrix4x4.Identity;
    }
}
