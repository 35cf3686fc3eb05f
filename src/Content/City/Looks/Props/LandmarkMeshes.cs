/*
 * Builds the wheel, its lamps, the clock tower and the lighthouse, each as one mesh in local
 * space. Wheel and WheelLamps both take their rim points from At, so the lamps fit when both
 * meshes get the same transform. Sizes from FerrisWheel and PropCollider tie the shapes to the
 * planning code. Colour and transform set on a builder hold for the parts added after.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for landmarks.</summary>
internal static class LandmarkMeshes
{
    /// <summary>
    /// Must stay even for evenly spaced spokes, as Wheel gives one to every second piece: 14 on
    /// each side.
    /// </summary>
    private const int Pieces = 28;

    private static readonly Color White = Color.Hex(0xDDD8CE);
    private static readonly Color Red = Color.Hex(0xCF4A36);

    public static Mesh Wheel()
    {
        var builder = new MeshBuilder { Color = White };
        var hub = new Vector3(0f, FerrisWheel.HubHeight, 0f);
        foreach (var side in new[] { -1.1f, 1.1f })
        {
            for (var i = 0; i < Pieces; i++)
            {
                // At(28) falls on At(0) again, so the last bar closes the rim.
                builder.Bar(At(i, side), At(i + 1, side), 0.4f);
                if (i % 2 == 0)
                {
                    builder.Bar(hub + Vector3.UnitZ * side, At(i, side), 0.14f);
                }
            }
        }

        foreach (var (foot, head) in FerrisWheel.Legs)
        {
            builder.Bar(foot, head, FerrisWheel.LegThickness);
        }

        builder.Color = Red;
        builder.Bar(hub - Vector3.UnitZ * 2.4f, hub + Vector3.UnitZ * 2.4f, 2f);
        Color[] colors = [Red, Color.Hex(0xE9B23E), Color.Hex(0x2F8C86), Color.Hex(0x3E6EA6)];
        for (var i = 0; i < FerrisWheel.Cabins.Length; i++)
        {
            var size = FerrisWheel.CabinSize;
            builder.Color = colors[i % colors.Length];
            // A cabin's position is the middle of its floor: the lower half spans 0 to 0.5 of
            // size.Y, and the roof below ends exactly at size.Y.
            builder.Box(FerrisWheel.Cabins[i] + Vector3.UnitY * size.Y * 0.25f, size with { Y = size.Y * 0.5f });
            builder.Box(FerrisWheel.Cabins[i] + Vector3.UnitY * (size.Y - 0.12f), size with { Y = 0.24f });
            builder.Color = Color.Hex(0x33485A);
            // Spans 0.49 to 0.91 of the height, so the glass starts just inside the lower half,
            // and its 0.86 width sets it back from the walls.
            builder.Box(FerrisWheel.Cabins[i] + Vector3.UnitY * size.Y * 0.7f, new Vector3(size.X * 0.86f, size.Y * 0.42f, size.Z * 0.86f));
        }

        return builder.Build("Wheel");
    }

    /// <summary>The wheel's lamps, for the evening.</summary>
    public static Mesh WheelLamps()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < Pieces; i++)
        {
            builder.Box(At(i, -1.4f), new Vector3(0.95f)).Box(At(i, 1.4f), new Vector3(0.95f));
        }

        return builder.Build("Wheel lamps");
    }

    public static Mesh ClockTower()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xB87456) };
        builder.Box(new Vector3(0f, 13f, 0f), new Vector3(7f, 26f, 7f));
        builder.Color = White * 0.9f;
        foreach (var (x, z) in new[] { (-1f, -1f), (1f, -1f), (-1f, 1f), (1f, 1f) })
        {
            // Reaches 3.15 + 0.5 = 3.65, which is 0.15 beyond the wall at 3.5.
            builder.Box(new Vector3(x * 3.15f, 13f, z * 3.15f), new Vector3(1f, 26f, 1f));
        }

        builder.Box(new Vector3(0f, 0.8f, 0f), new Vector3(7.4f, 1.6f, 7.4f)).Box(new Vector3(0f, 17f, 0f), new Vector3(7.5f, 0.5f, 7.5f));
        builder.Box(new Vector3(0f, 26.3f, 0f), new Vector3(7.5f, 0.6f, 7.5f)).Box(new Vector3(0f, 26.8f, 0f), new Vector3(7.9f, 0.4f, 7.9f));
        builder.Color = Color.Hex(0x33485A);
        foreach (var (x, y) in new[] { (-1.2f, 6f), (1.2f, 6f), (-1.2f, 12.5f), (1.2f, 12.5f) })
        {
            // A depth of 7.1 pokes 0.05 out of two opposite walls, so one call makes both windows;
            // the second call swaps x and z for the other walls.
            builder.Walls(new Vector3(x, y, 0f), new Vector3(0.9f, 4.4f, 7.1f)).Walls(new Vector3(0f, y, x), new Vector3(7.1f, 4.4f, 0.9f));
        }

        builder.Color = Color.Hex(0xA6684C);
        builder.Box(new Vector3(0f, 29f, 0f), new Vector3(5f, 4f, 5f));
        builder.Color = Color.Hex(0x4C8577);
        builder.Cylinder(new Vector3(0f, 31f, 0f), 4f, 3.7f, 0.1f, 8);
        for (var side = 0; side < 4; side++)
        {
            // Tips the cylinder's axis from y to +z, moves the dial to the front wall and only
            // then turns it round the tower; turning before moving would leave all four at the
            // front.
            builder.Transform = Matrix4x4.CreateRotationX(MathF.PI / 2f) * Matrix4x4.CreateTranslation(0f, 21.5f, 3.5f)
                * Matrix4x4.CreateRotationY(side * MathF.PI / 2f);
            builder.Color = Color.Hex(0x3A3F46);
            builder.Cylinder(Vector3.Zero, 0.2f, 2.5f, 2.5f, 16);
            builder.Color = Color.Hex(0xFFF4DA);
            builder.Cylinder(Vector3.Zero, 0.25f, 2.2f, 2.2f, 16);
            builder.Color = Color.Hex(0x2B2D33);
            // The hands span 0.25 to 0.31, right on the dial's face. Local -z points up after the
            // tipping, so the long hand stands upright.
            builder.Box(new Vector3(0f, 0.28f, -0.75f), new Vector3(0.22f, 0.06f, 1.7f))
                .Box(new Vector3(0.5f, 0.28f, 0f), new Vector3(1.2f, 0.06f, 0.26f));
        }

        builder.Transform = Matrix4x4.Identity;
        return builder.Build("Clock tower");
    }

    public static Mesh Lighthouse()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xA9A195) };
        builder.Cylinder(Vector3.Zero, 1.5f, 3.4f, 3.2f, 12);
        for (var i = 0; i < 5; i++)
        {
            builder.Color = i % 2 == 0 ? White : Red;
            // Each band starts where the last one ends, in height and in radius; the fifth ends at
            // 1.5 + 5 * 4.1 = 22, the gallery's foot.
            builder.Cylinder(new Vector3(0f, 1.5f + i * 4.1f, 0f), 4.1f, 3.1f - i * 0.06f, 3.04f - i * 0.06f, 12);
        }

        builder.Color = Color.Hex(0x3A3F46);
        builder.Cylinder(new Vector3(0f, 22f, 0f), 0.6f, PropCollider.LighthouseWidth * 0.5f, PropCollider.LighthouseWidth * 0.5f, 12);
        builder.Color = Color.Hex(0xFFE9A8);
        builder.Cylinder(new Vector3(0f, 22.6f, 0f), 2.4f, 1.3f, 1.3f, 8);
        builder.Color = Red;
        return builder.Cylinder(new Vector3(0f, 25f, 0f), 1.6f, 1.9f, 0.1f, 12).Build("Lighthouse");
    }

    private static Vector3 At(int piece, float side)
    {
        // Piece 0 is the top, and piece 7 lies a quarter turn on at +x, level with the hub.
        var (sin, cos) = MathF.SinCos(piece * MathF.Tau / Pieces);
        return new Vector3(sin * FerrisWheel.Radius, FerrisWheel.HubHeight + cos * FerrisWheel.Radius, side);
    }
}
