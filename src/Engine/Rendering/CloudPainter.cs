using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>Paints the panorama texture of two-tone cumulus clouds around the horizon.</summary>
public static class CloudPainter
{
    private const int Width = 3072;
    private const int Height = 512;

    private static readonly Color Light = new(1f, 1f, 1f);
    private static readonly Color Shade = new(0.80f, 0.86f, 0.95f);

    /// <summary>The same seed gives the same sky.</summary>
    public static Texture Paint(int seed = 7, int clouds = 22)
    {
        var random = new Random(seed);
        var painter = new TexturePainter(new Texture("Clouds", Width, Height)).Fill(Color.White.WithAlpha(0f));
        for (var i = 0; i < clouds; i++)
        {
            // The lower ones are farther away: smaller and flatter.
            var height = MathF.Pow(random.NextSingle(), 1.4f);
            var size = 26f + height * 44f + random.NextSingle() * 14f;
            var (x, y) = ((i + random.NextSingle() * 0.7f) / clouds * Width, Height * (0.86f - height * 0.62f));
            PaintCloud(painter, random, x, y, size);
        }

        return painter.Texture;
    }

    private static void PaintCloud(TexturePainter painter, Random random, float x, float y, float size)
    {
        var lobes = new List<(float X, float Y, float Radius)>();
        AddRow(5 + random.Next(4), 2.1f, 0f, 0.62f);
        AddRow(3 + random.Next(2), 1.1f, 0.5f, 0.66f);
        AddRow(1 + random.Next(2), 0.45f, 0.95f, 0.6f);

        foreach (var (lobeX, lobeY, radius) in lobes)
        {
            PaintLobe(painter, lobeX, lobeY, radius, Shade);
        }

        foreach (var (lobeX, lobeY, radius) in lobes)
        {
            PaintLobe(painter, lobeX - radius * 0.08f, lobeY - radius * 0.13f, radius * 0.87f, Light);
        }

        // Rows grow shorter toward the top, and each is lower at its ends.
        void AddRow(int count, float reach, float height, float radius)
        {
            for (var i = 0; i < count; i++)
            {
                var along = (i + 0.3f + random.NextSingle() * 0.4f) / count * 2f - 1f;
                var own = size * radius * (0.72f + (1f - along * along) * 0.3f + random.NextSingle() * 0.22f);
                lobes.Add((x + along * size * reach, y - size * height - own * 0.3f, own));
            }
        }
    }

    /// <summary>Wraps around horizontally, so that the texture tiles.</summary>
    private static void PaintLobe(TexturePainter painter, float x, float y, float radius, Color color)
    {
        foreach (var shift in (ReadOnlySpan<float>)[-Width, 0f, Width])
        {
            if (x + shift + radius > 0f && x + shift - radius < Width)
            {
                painter.Ellipse(x + shift, y, radius, radius * 0.86f, color);
            }
        }
    }
}
