/*
 * Builds trees in three levels of detail from a list of leaf ellipsoids and a pair of colours.
 * BuildLods starts each level from a bark-coloured trunk, adds the leaves in white and then
 * recolours them by height and direction, which is why bark must keep its exact colour until the
 * end. The lists need at least four clusters, because the slices for boughs and middle level reach
 * that far.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Tree meshes made of leaf clusters. Crowns start above the camera height of a hero on foot.</summary>
internal static class TreeMeshes
{
    private static readonly Color Bark = Color.Hex(0x7A563E);

    /// <summary>The first four clusters give the silhouette; the rest appear only in the near LOD.</summary>
    private static readonly (Vector3 Position, Vector3 Radii)[] Round =
    [
        (new(0.1f, 6f, -0.1f), new(1.5f, 1.25f, 1.5f)), (new(1.2f, 4.9f, 0.4f), new(1.35f, 1.05f, 1.35f)),
        (new(-1f, 5.1f, -0.9f), new(1.4f, 1.1f, 1.4f)), (new(-0.6f, 4.7f, 1.15f), new(1.25f, 0.95f, 1.25f)),
        (new(0.9f, 4.6f, -1.3f), new(0.95f, 0.75f, 0.95f)), (new(-1f, 5.9f, 0.6f), new(0.9f, 0.75f, 0.9f)),
        (new(0.9f, 5.8f, 0.9f), new(0.8f, 0.7f, 0.8f)),
    ];

    /// <summary>
    /// With just four clusters, the near and middle levels show the same heaps, with different
    /// detail and trunks.
    /// </summary>
    private static readonly (Vector3 Position, Vector3 Radii)[] Slender =
    [
        (new(0f, 5.4f, 0f), new(1.25f, 2.5f, 1.25f)), (new(0.1f, 8f, 0f), new(0.85f, 2.4f, 0.85f)),
        (new(0.5f, 4.6f, 0.4f), new(0.9f, 1.5f, 0.9f)), (new(-0.5f, 6.2f, -0.3f), new(0.8f, 1.6f, 0.8f)),
    ];

    public static MeshLods Linden() => BuildLods(Round, Color.Hex(0x37703F), Color.Hex(0x94BC48));

    public static MeshLods Maple() => BuildLods(Round, Color.Hex(0xB0582E), Color.Hex(0xE9B23E));

    public static MeshLods Cherry() => BuildLods(Round, Color.Hex(0xD0748A), Color.Hex(0xEDB8BC));

    public static MeshLods Poplar() => BuildLods(Slender, Color.Hex(0x25583F), Color.Hex(0x5E9A4C));

    private static MeshLods BuildLods((Vector3 Position, Vector3 Radii)[] heaps, Color below, Color above)
    {
        // The box spans all clusters, even those shown only nearby, so the colours run over the
        // same heights in each level. For Round that is 3.75 to 7.25.
        var crown = Bounds.FromPoints([.. heaps.SelectMany(static h => new[] { h.Position - h.Radii, h.Position + h.Radii })]);
        return new MeshLods(
            (Build(Boughs(heaps), heaps, 4, 7), 40f), (Build(Trunk(), heaps[..4], 3, 6), 110f),
            (Build(Trunk(), [(crown.Center, crown.Size * 0.5f)], 3, 5), 520f));

        Mesh Build(MeshBuilder builder, (Vector3 Position, Vector3 Radii)[] shown, int rings, int corners)
        {
            builder.Color = Color.White;
            for (var i = 0; i < shown.Length; i++)
            {
                // Different turns keep the coarse facets of neighbouring clusters from lining up.
                // Index 0 gets no turn, so the single far ellipsoid stays fitted to the crown's
                // box.
                builder.Transform =
                    Matrix4x4.CreateFromYawPitchRoll(i * 1.3f, i % 2 * 0.15f, 0f) * Matrix4x4.CreateTranslation(shown[i].Position);
                builder.Sphere(Vector3.Zero, shown[i].Radii, rings, corners);
            }

            // Leaves pointing up at the very top get a weight of 1.1, those pointing down at the
            // bottom -0.1, and sideways ones at half height 0.5.
            return builder.Build("Tree").WithVertexColors((position, normal, color) => color == Bark
                ? color
                : Color.Lerp(below, above, (position.Y - crown.Min.Y) / crown.Size.Y * 0.7f + normal.Y * 0.25f + 0.15f));
        }
    }

    private static MeshBuilder Trunk() => new MeshBuilder { Color = Bark }.Walls(new Vector3(0f, 2.3f, 0f), new Vector3(0.3f, 4.6f, 0.3f));

    private static MeshBuilder Boughs((Vector3 Position, Vector3 Radii)[] heaps)
    {
        var builder = new MeshBuilder { Color = Bark }.Cylinder(Vector3.Zero, 4.8f, 0.22f, 0.1f, 6);
        foreach (var (position, _) in heaps[1..4])
        {
            // The boughs end at the centres of clusters 1 to 3, hidden in the leaves; cluster 0
            // gets none.
            builder.Bar(new Vector3(0f, 2.6f, 0f), position, 0.12f);
        }

        return builder;
    }
}
