/*
 * Builds awnings, entrances and lamp banners face by face in local space, with the wall or pole at
 * z = 0 and awnings and entrances reaching out towards +z. Each method sets the builder's colour
 * before the faces that use it, since it holds until changed. Callers give the cloth colour and
 * place the finished mesh.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for props mounted on a wall or pole.</summary>
internal static class FrontMeshes
{
    private static readonly Color Linen = Color.Hex(0xEDE4D0);
    private static readonly Color Brass = Color.Hex(0xD9A648);

    /// <summary>A striped cloth roof of one metre's width.</summary>
    public static Mesh Awning(Color cloth)
    {
        // An odd count puts cloth on both outer stripes: four of cloth, three of linen.
        const int stripes = 7;
        var builder = new MeshBuilder();
        for (var i = 0; i < stripes; i++)
        {
            var (left, right) = ((float)i / stripes - 0.5f, (i + 1f) / stripes - 0.5f);
            builder.Color = i % 2 == 0 ? cloth : Linen;
            builder.Polygon(new(right, 0f, 0f), new(left, 0f, 0f), new(left, -0.6f, 1.2f), new(right, -0.6f, 1.2f));
            builder.Polygon(new(right, -0.6f, 1.2f), new(left, -0.6f, 1.2f), new(left, -0.85f, 1.2f), new(right, -0.85f, 1.2f));
        }

        builder.Color = cloth * 0.7f;
        // The underside stops at 1.19, just behind the hanging edge at 1.2, so that the two faces
        // don't coincide.
        builder.Polygon(new(-0.5f, 0f, 0f), new(0.5f, 0f, 0f), new(0.5f, -0.85f, 1.19f), new(-0.5f, -0.85f, 1.19f));
        builder.Color = cloth;
        // The two ends list their corners in mirrored order so that each faces outwards.
        builder.Polygon(new(0.5f, 0f, 0f), new(0.5f, -0.6f, 1.2f), new(0.5f, -0.85f, 1.2f), new(0.5f, -0.85f, 0f));
        builder.Polygon(new(-0.5f, 0f, 0f), new(-0.5f, -0.85f, 0f), new(-0.5f, -0.85f, 1.2f), new(-0.5f, -0.6f, 1.2f));
        return builder.Build("Awning");
    }

    /// <summary>
    /// One prism with nearly the awning's outline replaces the stripes by a blend, 35 percent
    /// linen.
    /// </summary>
    public static Mesh FarAwning(Color cloth) => new MeshBuilder { Color = Color.Lerp(cloth, Linen, 0.35f) }
        .Prism((0f, -0.85f, 0.5f), (0f, 0f, 0.5f), (1.2f, -0.6f, 0.5f), (1.2f, -0.85f, 0.5f)).Build("Far awning");

    /// <summary>Brass doors in a stone portal, under a canopy with two flags, and a carpet before them.</summary>
    public static Mesh Entrance(Color cloth)
    {
        var builder = new MeshBuilder { Color = Linen * 0.92f };
        builder.Relief(new Vector3(0f, 2.25f, 0.12f), new Vector3(5.6f, 4.5f, 0.3f));
        builder.Color = Brass;
        builder.Relief(new Vector3(0f, 1.6f, 0.15f), new Vector3(4.2f, 3.2f, 0.3f));
        builder.Relief(new Vector3(0f, 3.3f, 0.8f), new Vector3(5.1f, 0.1f, 1.5f));
        builder.Color = Color.Hex(0x2B4658);
        // Four panes start at -2, -1, 0 and 1, each 0.84 wide, which leaves 0.16 of brass between
        // them.
        for (var x = -2f; x < 2f; x++)
        {
            var (left, right) = (x + 0.08f, x + 0.92f);
            // Lies 0.02 before the brass front at 0.15 + 0.15 = 0.3, or the brass would hide it.
            builder.Polygon(new(left, 0.3f, 0.32f), new(right, 0.3f, 0.32f), new(right, 2.9f, 0.32f), new(left, 2.9f, 0.32f));
        }

        builder.Color = cloth;
        builder.Relief(new Vector3(0f, 3.6f, 0.78f), new Vector3(5f, 0.5f, 1.44f)).Floor(new Vector3(0f, 0.02f, 1.8f), 3f, 3f);
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, 2.4f])
        {
            builder.Color = Brass;
            builder.Bar(new Vector3(x, 7.2f, 0f), new Vector3(x, 8.4f, 2f), 0.07f);
            builder.Color = cloth;
            // The top edge follows the pole: at z = 0.4 the pole is at 7.44 and the cloth at 7.4.
            builder.DoubleSidedPolygon(new(x, 7.4f, 0.4f), new(x, 8.3f, 1.9f), new(x, 5.9f, 1.9f), new(x, 5.2f, 0.4f));
        }

        return builder.Build("Entrance");
    }

    /// <summary>Two pennants on a lamp's pole.</summary>
    public static Mesh Banners(Color cloth)
    {
        var builder = new MeshBuilder();
        foreach (var side in (ReadOnlySpan<float>)[-1f, 1f])
        {
            var (inner, outer) = (side * 0.12f, side * 0.72f);
            builder.Color = side > 0f ? cloth : Brass;
            builder.DoubleSidedPolygon(new(0f, 5.3f, inner), new(0f, 5.3f, outer), new(0f, 3.8f, outer), new(0f, 3.4f, inner));
        }

        return builder.Build("Banners");
    }
}
