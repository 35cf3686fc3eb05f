using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for parks.</summary>
internal static class ParkMeshes
{
    public const float PondDepth = 0.08f;

    private const int PondCorners = 24;

    private static readonly Color Leaves = Color.Hex(0x45803F);

    /// <summary>Water of about a metre's radius, no deeper than an ankle.</summary>
    public static Mesh Pond() => new MeshBuilder().Polygon(PondOutline(PondDepth)).Build("Pond");

    public static Vector3[] PondOutline(float height) => [.. Enumerable.Range(0, PondCorners).Select(i => Bank(i, 1f, height))];

    /// <summary>The stones around that water, and the lilies on it.</summary>
    public static Mesh PondRim()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < PondCorners; i++)
        {
            builder.Color = Color.Hex(0xC6B8A2) * (1f - 0.12f * HashNoise.At(i, 0));
            builder.Polygon(Bank(i, 1.06f, 0.2f), Bank(i + 1, 1.06f, 0.2f), Bank(i + 1, 1f, 0.2f), Bank(i, 1f, 0.2f));
            builder.Color *= 0.7f;
            builder.Polygon(Bank(i, 1f, 0.2f), Bank(i + 1, 1f, 0.2f), Bank(i + 1, 1f, 0f), Bank(i, 1f, 0f));
            builder.Polygon(Bank(i, 1.06f, 0f), Bank(i + 1, 1.06f, 0f), Bank(i + 1, 1.06f, 0.2f), Bank(i, 1.06f, 0.2f));
            builder.Color = Color.Hex(0x7FB452);
            builder.Round(Bank(i * 5 % 9, 0.55f + HashNoise.At(i, 1) * 0.38f, 0.11f), 0.02f + HashNoise.At(i, 2) * 0.02f, 6);
        }

        return builder.Build("Pond rim");
    }

    /// <summary>A round shrub with blossoms; with none, the whole shrub takes their colour.</summary>
    public static Mesh Flowers(Color bloom, int blossoms)
    {
        const float goldenAngle = 2.4f;
        var builder = new MeshBuilder { Color = Leaves }.Cylinder(Vector3.Zero, 0.25f, 1.9f, 1.6f, 8);
        builder.Color = blossoms > 0 ? Leaves * 1.15f : Color.Lerp(Leaves, bloom, 0.65f);
        builder.Cylinder(Vector3.UnitY * 0.25f, 0.25f, 1.6f, 0f, 8);
        for (var i = 0; i < blossoms; i++)
        {
            var reach = MathF.Sqrt((i + 0.5f) / blossoms);
            builder.Color = Color.Lerp(bloom, Color.White, HashNoise.At(i, 0) * 0.45f);
            builder.Sphere(
                CityShapes.Outward(i * goldenAngle) * reach * 1.6f + Vector3.UnitY * (0.6f - reach * 0.26f), new Vector3(0.16f), 2, 3);
        }

        return builder.Build("Flowers");
    }

    private static Vector3 Bank(int corner, float share, float height)
    {
        var angle = corner * MathF.Tau / PondCorners;
        return CityShapes.Outward(angle) * share * (0.82f + 0.12f * MathF.Sin(angle * 2f) + 0.06f * MathF.Cos(angle * 3f))
            + Vector3.UnitY * height;
    }
}
