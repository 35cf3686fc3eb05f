/*
 * Builds the meshes of street furniture, a boat and the parts of a bridge from simple solids, in
 * metres and with y up. Each method fills its own MeshBuilder, where a colour or transform applies
 * to the shapes added after it, so the order of statements matters. Arch and ArchLamps both take
 * their points from OnArch, which keeps lamps and bow together as long as they get the same span.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Meshes for streets, squares and bridges.</summary>
internal static class StreetMeshes
{
    /// <summary>
    /// An even number puts a joint, and with it a rod and a lamp, right at the crown (piece 7).
    /// </summary>
    public const int ArchPieces = 14;

    private static readonly Color Stone = Color.Hex(0xC9C0B2);
    private static readonly Color Bronze = Color.Hex(0x4F7F72);

    public static Mesh Kiosk()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x2F6660) };
        builder.Box(new Vector3(0f, 1.25f, -0.1f), new Vector3(2.6f, 2.5f, 1.6f));
        builder.Color = Color.Hex(0xE9DDBE);
        builder.Box(new Vector3(0f, 1.55f, 0.72f), new Vector3(2.2f, 1.1f, 0.06f));
        Color[] papers = [Color.Hex(0xD9513C), Color.Hex(0x3C6EA8), Color.Hex(0xE8A93A), Color.Hex(0x6FA05A), Color.Hex(0x8C5A8A)];
        for (var i = 0; i < papers.Length; i++)
        {
            builder.Color = papers[i];
            // The papers start at z 0.75, just where the cream panel behind them ends, so they lie
            // on it instead of inside it.
            builder.Box(new Vector3(-0.86f + i * 0.43f, 1.45f, 0.77f), new Vector3(0.3f, 0.42f, 0.04f));
        }

        builder.Color = Color.Hex(0xD8472F);
        return builder.Box(new Vector3(0f, 2.65f, 0.1f), new Vector3(3f, 0.3f, 2.4f)).Build("Kiosk");
    }

    public static Mesh Planter(int rings, int corners)
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Box(new Vector3(0f, 0.3f, 0f), new Vector3(2.4f, 0.6f, 0.9f));
        for (var i = 0; i < 3; i++)
        {
            builder.Color = i == 1 ? Color.Hex(0xD9705A) : Color.Hex(0x6B9E48);
            // The centres sit 0.15 above the stone and the radius is 0.36, so each ball is sunk
            // into the box and shows no gap. The middle one is the flower colour.
            builder.Sphere(new Vector3(-0.75f + i * 0.75f, 0.75f, 0f), new Vector3(0.45f, 0.36f, 0.4f), rings, corners);
        }

        return builder.Build("Planter");
    }

    public static Mesh Cafe()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x3A3F46) };
        builder.Cylinder(Vector3.Zero, 2.3f, 0.05f, 0.04f, 5).Cylinder(new Vector3(0f, 0.72f, 0f), 0.05f, 0.45f, 0.45f, 8);
        foreach (var (x, z) in new[] { (0.75f, 0f), (-0.75f, 0.1f) })
        {
            builder.Box(new Vector3(x, 0.44f, z), new Vector3(0.4f, 0.05f, 0.4f))
                .Box(new Vector3(x * 1.24f, 0.65f, z), new Vector3(0.05f, 0.45f, 0.4f));
            builder.Box(new Vector3(x, 0.21f, z), new Vector3(0.3f, 0.42f, 0.3f));
        }

        // White leaves a colour that is multiplied onto the parasol unchanged.
        builder.Color = Color.White;
        return builder.Cylinder(new Vector3(0f, 2.15f, 0f), 0.5f, 1.35f, 0.05f, 8).Build("Cafe table");
    }

    public static Mesh Fountain()
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Cylinder(Vector3.Zero, 0.6f, 3.6f, 3.4f, 16);
        builder.Color = Color.Hex(0x5FB3C4);
        // The water lies as a thin disc on top of the closed basin, since a surface level with the
        // basin's top would flicker against it.
        builder.Cylinder(new Vector3(0f, 0.6f, 0f), 0.02f, 3f, 3f, 16);
        builder.Color = Stone;
        // The bowl starts at 2.1, a little below the column's end at 2.2, and the jet at 2.4
        // starts inside the bowl, so the parts join without gaps.
        builder.Cylinder(new Vector3(0f, 0.6f, 0f), 1.6f, 0.5f, 0.35f, 8).Cylinder(new Vector3(0f, 2.1f, 0f), 0.35f, 0.4f, 1.4f, 12);
        builder.Color = Color.Hex(0xBFE6EC);
        return builder.Cylinder(new Vector3(0f, 2.4f, 0f), 1.3f, 0.5f, 0.08f, 8).Build("Fountain");
    }

    /// <summary>A sailor of bronze who looks out for land.</summary>
    public static Mesh Statue()
    {
        var builder = new MeshBuilder { Color = Stone };
        builder.Box(new Vector3(0f, 0.1f, 0f), new Vector3(3.4f, 0.2f, 3.4f)).Box(new Vector3(0f, 1.5f, 0f), new Vector3(2f, 2.6f, 2f));
        builder.Box(new Vector3(0f, 2.9f, 0f), new Vector3(2.4f, 0.24f, 2.4f));
        builder.Color = Bronze;
        builder.Cylinder(new Vector3(-0.24f, 3f, 0f), 1.3f, 0.2f, 0.24f, 7).Cylinder(new Vector3(0.24f, 3f, 0.14f), 1.3f, 0.2f, 0.24f, 7);
        builder.Cylinder(new Vector3(0f, 4f, 0.05f), 1.5f, 0.62f, 0.42f, 8)
            .Sphere(new Vector3(0f, 5.85f, 0.08f), new Vector3(0.3f, 0.36f, 0.32f), 5, 8);
        builder.Cylinder(new Vector3(0f, 6.05f, 0.08f), 0.18f, 0.46f, 0.3f, 8);
        // The arm is built upright at the origin, tilted forward by 1.1 radians, then moved to the
        // shoulder. Its 1.2 metres reach about 0.54 up and 1.07 towards +z. It comes last because
        // the transform would also move shapes added later.
        builder.Transform = Matrix4x4.CreateRotationX(1.1f) * Matrix4x4.CreateTranslation(0.5f, 5.3f, 0.1f);
        return builder.Cylinder(Vector3.Zero, 1.2f, 0.15f, 0.1f, 6).Build("Statue");
    }

    /// <summary>A steel bow over a bridge, with the rods that carry the deck.</summary>
    public static Mesh Arch(float span)
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC2503A) };
        for (var i = 1; i <= ArchPieces; i++)
        {
            var (last, next) = (OnArch(i - 1, span), OnArch(i, span));
            // Each piece runs 4 percent past its joint into the next one, which closes the wedge
            // that would open where two straight bars meet at an angle.
            builder.Bar(last, Vector3.Lerp(last, next, 1.04f), 0.9f);
            if (i < ArchPieces)
            {
                // A rod is centred at half the height of its joint and is as tall as that joint,
                // so it runs from the deck to the bow's middle line. The last joint is left out
                // because its height is zero.
                builder.Walls(next with { Y = next.Y * 0.5f }, new Vector3(0.12f, next.Y, 0.12f));
            }
        }

        return builder.Build("Arch");
    }

    /// <summary>The bow's lamps, for the evening.</summary>
    public static Mesh ArchLamps(float span)
    {
        var builder = new MeshBuilder();
        for (var i = 1; i < ArchPieces; i++)
        {
            // A depth of 1.1 against the bow's 0.9 lets the lamps show on both sides. The loop
            // skips the two ends, where the bow meets the deck.
            builder.Walls(OnArch(i, span), new Vector3(0.5f, 0.5f, 1.1f));
        }

        return builder.Build("Arch lamps");
    }

    public static Mesh Boat()
    {
        var builder = new MeshBuilder();
        // Each point is z, height and half width, so the list is the hull's outline from the side,
        // narrowing from 1.5 to about 0.2 towards the bow at +z.
        builder.Prism((-5f, 0f, 1.2f), (-5.2f, 1.1f, 1.5f), (3.2f, 1.1f, 1.5f), (5.4f, 1.4f, 0.25f), (4.6f, 0f, 0.2f));
        builder.Color = Color.Hex(0xE9E2D2);
        builder.Box(new Vector3(0f, 1.85f, -1.6f), new Vector3(2.2f, 1.5f, 3.6f));
        builder.Color = Color.Hex(0x2C4257);
        // The window band is 0.06 wider than the cabin but shorter, so it shows on the long sides
        // only.
        builder.Box(new Vector3(0f, 2.05f, -1.6f), new Vector3(2.26f, 0.6f, 3f));
        builder.Color = Color.Hex(0x8E5B3C);
        return builder.Box(new Vector3(0f, 2.68f, -1.6f), new Vector3(2.6f, 0.14f, 4.2f))
            .Cylinder(new Vector3(0f, 2.7f, 0f), 2.4f, 0.07f, 0.04f, 5).Build("Boat");
    }

    /// <summary>A low wall with posts, so many metres long.</summary>
    public static Mesh Railing(float length)
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x4E7C78) };
        builder.Box(new Vector3(0f, 1f, 0f), new Vector3(length, 0.1f, 0.14f))
            .Box(new Vector3(0f, 0.55f, 0f), new Vector3(length, 0.06f, 0.06f));
        // Rounding down and then spreading the posts evenly puts one at either end. Ten metres
        // give a count of 3, so four posts stand at -5, -1.67, 1.67 and 5.
        var count = (int)(length / 3f);
        for (var i = 0; i <= count; i++)
        {
            builder.Box(new Vector3((float)i / count * length - length * 0.5f, 0.5f, 0f), new Vector3(0.16f, 1f, 0.16f));
        }

        return builder.Build("Railing");
    }

    /// <summary>A point of the bow's middle line, from the deck below its crown.</summary>
    public static Vector3 OnArch(float piece, float span)
    {
        var share = piece / ArchPieces;
        // The parabola 4s(1 - s) is 0 at both ends and 1 in the middle. With a span of 70, piece 1
        // lies at x -30 and about 0.27 of the crown's height. The 0.45 taken off is half the bow's
        // thickness, so its upper edge, not its middle line, comes up to ArchHeight.
        return new Vector3((share - 0.5f) * span, 4f * share * (1f - share) * (PropCollider.ArchHeight - 0.45f), 0f);
    }
}
