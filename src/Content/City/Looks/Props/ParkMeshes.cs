using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Shapes for lawns.</summary>
internal static class ParkMeshes
{
    private const int PondCorners = 24;

    private static readonly Color Leaves = Color.Hex(0x45803F);

    /// <summary>Water of about a metre's radius, no deeper than an ankle.</summary>
    public static Mesh Pond() =>
        new MeshBuilder().Polygon([.. Enumerable.Range(0, PondCorners).Select(static i => Bank(i, 1f, 0.08f))]).Build("Pond");

    /// <summary>The stones around that water, and the lilies on it.</summary>
    public static Mesh PondRim()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < PondCorners; i++)
        {
            builder.Color = Color.Hex(0xC6B8A2) * (1f - 0.12f * Noise.At(i, 0));
            builder.Polygon(Bank(i, 1.06f, 0.2f), Bank(i + 1, 1.06f, 0.2f), Bank(i + 1, 1f, 0.2f), Bank(i, 1f, 0.2f));
            builder.Color *= 0.7f;
            builder.Polygon(Bank(i, 1f, 0.2f), Bank(i + 1, 1f, 0.2f), Bank(i + 1, 1f, 0f), Bank(i, 1f, 0f));
            builder.Polygon(Bank(i, 1.06f, 0f), Bank(i + 1, 1.06f, 0f), Bank(i + 1, 1.06f, 0.2f), Bank(i, 1.06f, 0.2f));
            builder.Color = Color.Hex(0x7FB452);
            builder.Round(Bank(i * 5 % 9, 0.55f + Noise.At(i, 1) * 0.38f, 0.11f), 0.02f + Noise.At(i, 2) * 0.02f, 6);
        }

        return builder.Build("Pond rim");
    }

    /// <summary>A round bed of low bushes, so many of them in bloom.</summary>
    public static Mesh Flowers(Color bloom, int bushes)
    {
        var builder = new MeshBuilder { Color = Leaves }.Column(Vector3.Zero, 0.22f, 2.2f, 1.9f, 8);
        builder.Color = bloom;
        builder.Ball(new Vector3(0f, 0.25f, 0f), new Vector3(1.1f, 0.45f, 1.1f), 3, 6);
        for (var i = 0; i < bushes; i++)
        {
            builder.Color = i % 2 == 0 ? Color.Lerp(bloom, Color.White, 0.5f) : Leaves * 1.25f;
            builder.Ball(Shapes.Outward(i * MathF.Tau / bushes) * 1.45f + Vector3.UnitY * 0.25f, new Vector3(0.6f, 0.3f, 0.6f), 3, 5);
        }

        return builder.Build("Flowers");
    }

    private static Vector3 Bank(int corner, float share, float height)
    {
        var angle = corner * MathF.Tau / PondCorners;
        return Shapes.Outward(angle) * share * (0.82f + 0.12f * MathF.Sin(angle * 2f) + 0.06f * MathF.Cos(angle * 3f))
            + Vector3.UnitY * height;
    }
}
