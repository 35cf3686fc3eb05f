using Skyline.Engine.Rendering;

namespace Skyline.Play.Tests;

/// <summary>Assertions on screenshots.</summary>
internal static class ScreenshotAssert
{
    public static void AssertIsFull(Texture seen)
    {
        var colors = new Dictionary<int, int>();
        for (var i = 0; i < seen.Pixels.Length; i += 4)
        {
            var color = seen.Pixels[i] >> 3 << 10 | seen.Pixels[i + 1] >> 3 << 5 | seen.Pixels[i + 2] >> 3;
            colors[color] = colors.GetValueOrDefault(color) + 1;
        }

        Assert.True(colors.Count > 1000, $"only {colors.Count} colours");
        Assert.True(colors.Values.Max() < seen.Pixels.Length / 4 / 4, "a quarter of the screenshot has one colour");
    }

    public static int Difference(Texture a, Texture b)
    {
        var count = 0;
        for (var i = 0; i < a.Pixels.Length; i += 4)
        {
            if (Math.Abs(a.Pixels[i] - b.Pixels[i]) + Math.Abs(a.Pixels[i + 1] - b.Pixels[i + 1])
                + Math.Abs(a.Pixels[i + 2] - b.Pixels[i + 2]) > 12)
            {
                count++;
            }
        }

        return count;
    }
}
