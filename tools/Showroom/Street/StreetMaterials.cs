/*
 * Paints the ground textures in code and hands them out as matte materials. Each material is made
 * on first use and then kept by its instance, so a texture that nobody asks for is not painted.
 * The random generators have fixed seeds, which makes the pictures the same on each run as long as
 * the order of draws stays the same.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Showroom.Street;

/// <summary>Street and pavement materials; each texture tile covers eight by eight metres.</summary>
public sealed class StreetMaterials
{
    /// <summary>
    /// Callers divide a surface's size by this to get its texture repeats. At 1024 pixels a tile,
    /// one metre is 128 pixels.
    /// </summary>
    public const float Tile = 8f;

    private readonly Lazy<Material> _asphalt = new(static () => Make("Asphalt", Asphalt()));
    private readonly Lazy<Material> _slabs = new(static () => Make("Slabs", Slabs()));
    private readonly Lazy<Material> _paint = new(static () => new Material("Road paint", ShaderKind.Matte));

    public Material Road => _asphalt.Value;

    public Material Pavement => _slabs.Value;

    /// <summary>Lines and other plain surfaces.</summary>
    public Material Plain => _paint.Value;

    private static Material Make(string name, Texture picture) => new Material(name, ShaderKind.Matte).With("Picture", picture);

    /// <summary>Grains, worn tracks, mended patches with tar around them, and cracks.</summary>
    private static Texture Asphalt()
    {
        const int size = 1024;
        var random = new Random(2);
        var painter = new TexturePainter(new Texture("Asphalt", size, size)).Fill(new Color(0.93f, 0.93f, 0.95f));
        for (var track = 0; track < 4; track++)
        {
            painter.Rectangle(track * 256 + 70, 0, 90, size, new Color(0.88f, 0.88f, 0.91f));
        }

        // The larger, darker rectangle goes first, so that 7 pixels of it remain as a rim around
        // the patch.
        foreach (var (x, y, width, height) in new[] { (90f, 640f, 300f, 170f), (610f, 120f, 210f, 330f), (560f, 720f, 330f, 110f) })
        {
            painter.Rectangle(x - 7f, y - 7f, width + 14f, height + 14f, new Color(0.70f, 0.70f, 0.75f));
            painter.Rectangle(x, y, width, height, new Color(0.82f, 0.82f, 0.86f));
        }

        // Grains scale the shade already on the spot by 0.90 to 1.06, so tracks and patches must
        // be painted before them to show through.
        for (var i = 0; i < 16_000; i++)
        {
            var (x, y) = (random.Next(size), random.Next(size));
            var shade = painter.Texture[x, y].R * (0.90f + random.NextSingle() * 0.16f);
            painter.Rectangle(x, y, 2 + random.Next(4), 2 + random.Next(2), new Color(shade, shade, shade * 1.02f));
        }

        for (var crack = 0; crack < 7; crack++)
        {
            var place = new Vector2(random.Next(size), random.Next(size));
            var heading = random.NextSingle() * MathF.Tau;
            for (var piece = 0; piece < 9; piece++)
            {
                // The heading turns by at most 0.7 radians a piece, so a crack wanders without
                // doubling back sharply, while its width shrinks from 3.4 to 1.4.
                heading += random.NextSingle() * 1.4f - 0.7f;
                var next = place + new Vector2(MathF.Cos(heading), MathF.Sin(heading)) * (16f + random.NextSingle() * 26f);
                painter.Line(place, next, 3.4f - piece * 0.25f, new Color(0.60f, 0.60f, 0.66f));
                place = next;
            }
        }

        return painter.Texture;
    }

    private static Texture Slabs()
    {
        var random = new Random(4);
        var painter = new TexturePainter(new Texture("Slabs", 1024, 1024));
        for (var y = 0; y < 8; y++)
        {
            for (var x = 0; x < 8; x++)
            {
                var shade = 0.93f + random.NextSingle() * 0.07f;
                // The joint colour fills the whole cell and the slab leaves 2 pixels free on each
                // side, so neighbours are 4 pixels apart.
                painter.Rectangle(x * 128, y * 128, 128, 128, new Color(0.70f, 0.69f, 0.70f));
                painter.Rectangle(x * 128 + 2, y * 128 + 2, 124, 124, new Color(shade, shade, shade));
                painter.Rectangle(x * 128 + 2, y * 128 + 2, 124, 3, new Color(1f, 1f, 1f));
            }
        }

        return painter.Texture;
    }
}
