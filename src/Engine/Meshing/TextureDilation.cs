using System.Runtime.CompilerServices;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>Fills unused texels with nearby colours, so that mipmaps show no dark seams.</summary>
internal static class TextureDilation
{
    public static void Fill(Texture texture) => Fill(texture.Pixels, texture.Width, texture.Height);

    /// <summary>Push-pull: empty texels take their colour from the recursively filled half-size level.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Fill(byte[] pixels, int width, int height)
    {
        if (width < 2 || height < 2)
        {
            return;
        }

        var half = new byte[width / 2 * (height / 2) * 4];
        for (var y = 0; y < height / 2; y++)
        {
            for (var x = 0; x < width / 2; x++)
            {
                Average(pixels, width, x * 2, y * 2, half.AsSpan((y * (width / 2) + x) * 4, 4));
            }
        }

        Fill(half, width / 2, height / 2);
        for (var i = 0; i < width * height; i++)
        {
            if (pixels[i * 4 + 3] == 0)
            {
                var (x, y) = (Math.Min(i % width / 2, width / 2 - 1), Math.Min(i / width / 2, height / 2 - 1));
                var source = (y * (width / 2) + x) * 4;
                half.AsSpan(source, 4).CopyTo(pixels.AsSpan(i * 4, 4));
            }
        }
    }

    /// <summary>The mean of the filled texels in a 2×2 block.</summary>
    private static void Average(byte[] pixels, int width, int x, int y, Span<byte> mean)
    {
        int red = 0, green = 0, blue = 0, count = 0;
        for (var i = 0; i < 4; i++)
        {
            var at = ((y + (i >> 1)) * width + x + (i & 1)) * 4;
            if (pixels[at + 3] != 0)
            {
                red += pixels[at];
                green += pixels[at + 1];
                blue += pixels[at + 2];
                count++;
            }
        }

        if (count > 0)
        {
            mean[0] = (byte)(red / count);
            mean[1] = (byte)(green / count);
            mean[2] = (byte)(blue / count);
            mean[3] = 255;
        }
    }
}
