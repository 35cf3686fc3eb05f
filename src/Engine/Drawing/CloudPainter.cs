using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>Paints a ring of heaped clouds around the horizon, in two tones, lit from above.</summary>
public static class CloudPainter
{
    private const int Width = 3072;
    private const int Height = 512;

    private static readonly Color Light = new(1f, 1f, 1f);
    private static readonly Color Shade = new(0.80f, 0.86f, 0.95f);

    /// <summary>The same seed gives the same sky; more clouds fill it.</summary>
    public static Picture Paint(int seed = 7, int clouds = 22)
    {
        var random = new Random(seed);
        var painter = new Painter(new Picture("Clouds", Width, Height)).Fill(Color.White.WithAlpha(0f));
        for (var i = 0; i < clouds; i++)
        {
            // The lower ones are farther away: smaller and flatter.
            var height = MathF.Pow(random.NextSingle(), 1.4f);
            var size = 26f + height * 44f + random.NextSingle() * 14f;
            var (x, y) = ((i + random.NextSingle() * 0.7f) / clouds * Width, Height * (0.86f - height * 0.62f));
            Heap(painter, random, x, y, size);
        }

        return painter.Picture;
    }

    private static void Heap(Painter painter, Random random, float x, float y, float size)
    {
        var lobes = new (float X, float Y, float Radius)[7 + random.Next(5)];
        for (var i = 0; i < lobes.Length; i++)
        {
            var along = (i + 0.5f) / lobes.Length * 2f - 1f;
            var radius = size * (0.42f + (1f - along * along) * 0.42f + random.NextSingle() * 0.2f);
            lobes[i] = (x + along * size * 2.3f, y - radius * 0.35f - random.NextSingle() * size * 0.2f * (1f - along * along), radius);
        }

        foreach (var (lobeX, lobeY, radius) in lobes)
        {
            Lobe(painter, lobeX, lobeY, radius, Shade);
        }

        foreach (var (lobeX, lobeY, radius) in lobes)
        {
            Lobe(painter, lobeX - radius * 0.1f, lobeY - radius * 0.16f, radius * 0.84f, Light);
        }
    }

    /// <summary>What leaves the picture on one side comes back on the other.</summary>
    private static void Lobe(Painter painter, float x, float y, float radius, Color color)
    {
        foreach (var turn in (ReadOnlySpan<float>)[-Width, 0f, Width])
        {
            if (x + turn + radius > 0f && x + turn - radius < Width)
            {
                painter.Ellipse(x + turn, y, radius, radius * 0.72f, color);
            }
        }
    }
}
