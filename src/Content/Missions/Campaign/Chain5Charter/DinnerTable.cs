using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>The mesh of a table under lanterns, laid for eight, with its long side along x.</summary>
internal static class DinnerTable
{
    private static readonly Color Wood = Color.Hex(0x8A5C38);
    private static readonly Color Linen = Color.Hex(0xF4EEDC);
    private static readonly Color Red = Color.Hex(0xD9483B);
    private static readonly Color Yellow = Color.Hex(0xFFC531);
    private static readonly Color Green = Color.Hex(0x6FAE4E);
    private static readonly Color China = Color.Hex(0xC4D8EE);

    public static Mesh Build()
    {
        var builder = new MeshBuilder { Color = Linen }.Box(new(0f, 0.66f, 0f), new(6f, 0.26f, 1.3f));
        builder.Color = Red;
        builder.Box(new(0f, 0.79f, 0f), new(6.02f, 0.01f, 0.4f));
        builder.Color = Color.Hex(0x4E8CA8);
        builder.Sphere(new(0f, 0.93f, 0f), new(0.3f, 0.17f, 0.3f)).Sphere(new(0f, 1.11f, 0f), new(0.04f));
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Wood;
            builder.Box(new(side * 2.7f, 0.27f, 0f), new(0.14f, 0.54f, 1f)).Cylinder(new(side * 4.2f, 0f, 1.6f), 4.2f, 0.06f, 0.05f, 6);
            builder.Color = Color.Hex(0xE0AE48);
            builder.Sphere(new(side * 1.4f, 0.87f, 0f), new(0.26f, 0.09f, 0.13f));
            for (var i = 0; i < 4; i++)
            {
                LayFor(builder, new Vector3(-2.25f + i * 1.5f, 0.79f, side * 0.42f));
            }
        }

        AddDishes(builder);
        for (var i = -4; i <= 4; i++)
        {
            builder.Color = i % 2 == 0 ? Red : Yellow;
            builder.Sphere(Lantern(i) - Maths.Up * 0.18f, new(0.16f, 0.19f, 0.16f));
            builder.Color = Wood;
            builder.Bar(Lantern(i - 0.5f), Lantern(i + 0.5f), 0.02f);
        }

        return builder.Build("Table");

        static Vector3 Lantern(float number) => new(number * 0.93f, 3.6f + number * number * 0.028f, 1.6f);
    }

    private static void LayFor(MeshBuilder builder, Vector3 place)
    {
        builder.Color = China;
        builder.Cylinder(place, 0.03f, 0.12f, 0.18f);
        builder.Color = Yellow;
        builder.Cylinder(place + new Vector3(0.27f, 0f, 0f), 0.15f, 0.04f, 0.055f, 8);
    }

    /// <summary>Two towers of steamers, two bowls of greens, and a melon that has been cut.</summary>
    private static void AddDishes(MeshBuilder builder)
    {
        foreach (var side in new[] { -1f, 1f })
        {
            for (var tier = 0; tier < 3; tier++)
            {
                builder.Color = tier % 2 == 0 ? Color.Hex(0xD9A765) : Wood;
                builder.Cylinder(new(side * 0.72f, 0.79f + tier * 0.13f, 0f), 0.13f, 0.21f, 0.21f, 12);
            }

            builder.Color = China;
            builder.Cylinder(new(side * 2.1f, 0.79f, 0f), 0.13f, 0.14f, 0.25f, 12);
            builder.Color = Green;
            builder.Sphere(new(side * 2.1f, 0.93f, 0f), new(0.21f, 0.1f, 0.21f));
        }

        builder.Color = Green;
        builder.Sphere(new(2.72f, 0.93f, 0f), new(0.17f));
        builder.Color = Red;
        builder.Sphere(new(-2.72f, 0.9f, 0f), new(0.15f, 0.1f, 0.15f));
    }
}
